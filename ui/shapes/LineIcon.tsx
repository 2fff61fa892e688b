import type { ColorValue } from 'react-native';
import Svg, { Path } from 'react-native-svg';

/** Strokes on a square of 24. An icon font would weigh more than a megabyte for these few. */
const strokes = {
  'calendar-range': 'M4 5h16v16H4zM4 8h16M7 2v3M17 2v3M7 12h2M11 12h2M15 12h2',
  'view-grid-plus': 'M4 4h6v6H4zM14 4h6v6h-6zM4 14h6v6H4zM17 13v8M13 17h8',
  'progress-download':
    'M12 3a9 9 0 0 1 0 18M8.5 3.7L6 5.3M3.7 8.5L3 11M3.4 14.6l1.3 2.7M7 19.5l2.5 1.1M12 7v8M8.5 12l3.5 3.5l3.5-3.5',
  check: 'M4 12.5l5 5L20 6.5',
};

interface LineIconProps {
  name: keyof typeof strokes;
  size: number;
  color: ColorValue;
}

export function LineIcon({ name, size, color }: LineIconProps) {
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" aria-hidden>
      <Path d={strokes[name]} fill="none" stroke={color} strokeWidth={2} strokeLinejoin="round" />
    </Svg>
  );
}
