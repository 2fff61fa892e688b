/** The parts of a colour written as six hexadecimal digits; null for any other text. */
export function hexToRgb(color: string): { r: number; g: number; b: number } | null {
  const [, r, g, b] = /^#?([\da-f]{2})([\da-f]{2})([\da-f]{2})$/i.exec(color) ?? [];
  return r && g && b ? { r: parseInt(r, 16), g: parseInt(g, 16), b: parseInt(b, 16) } : null;
}
