/*
 * Draws small icons from path data held in two tables, one for outlines and one for filled shapes.
 * The table a name stands in decides how it is painted, and the type of permitted names is derived
 * from both, so a new entry can be used at once.
 */
import type { ColorValue } from 'react-native';
import Svg, { Path } from 'react-native-svg';

/** Strokes on a square of 24. An icon font would weigh more than a megabyte for these few. */
const strokes = {
  'calendar-range': 'M4 5h16v16H4zM4 8h16M7 2v3M17 2v3M7 12h2M11 12h2M15 12h2',
  'view-grid-plus': 'M4 4h6v6H4zM14 4h6v6h-6zM4 14h6v6H4zM17 13v8M13 17h8',
  'progress-download':
    'M12 3a9 9 0 0 1 0 18M8.5 3.7L6 5.3M3.7 8.5L3 11M3.4 14.6l1.3 2.7M7 19.5l2.5 1.1M12 7v8M8.5 12l3.5 3.5l3.5-3.5',
  check: 'M4 12.5l5 5L20 6.5',
  plus: 'M12 4v16M4 12h16',
  down: 'M6 9l6 6 6-6',
  up: 'M6 15l6-6 6 6',
  trash: 'M4 7h16M9 7V4h6v3M6.5 7l1 13h9l1-13M10 11v5M14 11v5',
  square: 'M6 6h12v12H6z',
};

/** The few that are filled. */
const areas = {
  more: 'M10 5a2 2 0 104 0 2 2 0 10-4 0M10 12a2 2 0 104 0 2 2 0 10-4 0M10 19a2 2 0 104 0 2 2 0 10-4 0',
  triangle: 'M6 9h12l-6 7z',
  play: 'M8 4l13 8-13 8z',
  pause: 'M6 4h4v16H6zM14 4h4v16h-4z',
  backward: 'M12 5v14L2 12zM22 5v14l-10-7z',
  forward: 'M2 5v14l10-7zM12 5v14l10-7z',
  downward: 'M4 2h16l-8 10zM4 12h16l-8 10z',
};

/**
 * A name may stand in one table only: in both, the filled path would be drawn with the paint of an
 * outline.
 */
const paths = { ...strokes, ...areas };

export type IconName = keyof typeof paths;

interface LineIconProps {
  name: IconName;
  size: number;
  color: ColorValue;
}

export function LineIcon({ name, size, color }: LineIconProps) {
  // The stroke width is in units of the 24 square and grows with the icon: 2 at size 24, 4 at size
  // 48. Filled icons get no stroke colour, so the width does not touch them.
  const paint = name in strokes ? { fill: 'none', stroke: color } : { fill: color };
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" aria-hidden>
      <Path d={paths[name]} {...paint} strokeWidth={2} strokeLinejoin="round" />
    </Svg>
  );
}
