import { Palette } from '#/ui/theme';

/** A strong colour for text and lines, and the pale ground that goes with it. */
export const tones = {
  blue: { color: Palette.deepSkyBlue, ground: '#e5f2ff' },
  red: { color: '#ff3a00', ground: '#ffe9e3' },
  green: { color: Palette.seaweed, ground: '#14d7621f' },
} as const;

export type Tone = keyof typeof tones;
