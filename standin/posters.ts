/** Pictures with a few words on them, for the played blog and banners. */
import { FileReply } from './endpoint';

const colours = [
  ['#007dff', '#00c3c1'],
  ['#7b5cff', '#d977ff'],
  ['#ff7a45', '#ffb434'],
  ['#0fa958', '#00c3c1'],
] as const;

/** The lines are the stand-in's own words, never a caller's. */
export function poster(number: number, lines: readonly string[]): FileReply {
  const [from, to] = colours[number % colours.length]!;
  const texts = lines.map((line, index) => `<text x="375" y="${220 + index * 68}">${line}</text>`);
  return new FileReply(
    'image/svg+xml',
    `<svg xmlns="http://www.w3.org/2000/svg" width="750" height="470" viewBox="0 0 750 470">
<linearGradient id="ground" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>
<rect width="750" height="470" fill="url(#ground)"/>
<g fill="#fff" opacity=".16"><circle cx="660" cy="400" r="190"/><circle cx="560" cy="60" r="80"/></g>
<g fill="#fff" font-family="sans-serif" font-size="50" font-weight="bold" text-anchor="middle">${texts.join('')}</g>
</svg>`,
  );
}
