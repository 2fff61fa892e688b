import Svg, { Path } from 'react-native-svg';

/** On a square of 24. */
const lines = {
  plus: 'M12 4v16M4 12h16',
  check: 'M5 12.5l4.5 4.5L19 7.5',
  down: 'M6 9l6 6 6-6',
  up: 'M6 15l6-6 6 6',
  trash: 'M4 7h16M9 7V4h6v3M6.5 7l1 13h9l1-13M10 11v5M14 11v5',
  square: 'M6 6h12v12H6z',
};
const areas = {
  more: 'M10 5a2 2 0 104 0 2 2 0 10-4 0M10 12a2 2 0 104 0 2 2 0 10-4 0M10 19a2 2 0 104 0 2 2 0 10-4 0',
  play: 'M8 4l13 8-13 8z',
  pause: 'M6 4h4v16H6zM14 4h4v16h-4z',
  backward: 'M12 5v14L2 12zM22 5v14l-10-7z',
  forward: 'M2 5v14l10-7zM12 5v14l10-7z',
  downward: 'M4 2h16l-8 10zM4 12h16l-8 10z',
};
const paths = { ...lines, ...areas };

export type GlyphName = keyof typeof paths;

export function Glyph({ name, color, size = 24 }: { name: GlyphName; color: string; size?: number }) {
  const paint = name in lines ? { fill: 'none', stroke: color } : { fill: color };
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24">
      <Path d={paths[name]} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" {...paint} />
    </Svg>
  );
}
