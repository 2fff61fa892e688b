/*
 * Draws a thin bar of up to three coloured pieces over a line one pixel high. The line takes its
 * own pixel, hence `height + 1`.
 */
import { View } from 'react-native';
import { GrowingSegments } from '#/ui/charts/GrowingSegments';
import { Palette } from '#/ui/theme';

interface WorkProgressBarProps {
  /** Percents of the bar: work, paid leave and overtime. */
  progress: number;
  paidVac: number;
  addWork: number;
  color: string;
  width: number;
  height: number;
  underLineColor: string;
}

export function WorkProgressBar({ color, width, height, underLineColor, ...shares }: WorkProgressBarProps) {
  // Percents become widths: 70 of a bar 300 wide gives 210. A share of 0 or NaN is dropped, and
  // together the shares should not pass 100, since nothing here cuts them.
  const segments = [
    { color, width: (shares.progress * width) / 100 },
    { color: Palette.seaweed, width: (shares.paidVac * width) / 100 },
    { color: Palette.deepSkyBlue, width: (shares.addWork * width) / 100 },
  ].filter((segment) => segment.width > 0);
  return (
    <View style={{ width, height: height + 1, borderBottomWidth: 1, borderBottomColor: underLineColor }}>
      {segments.length > 0 && <GrowingSegments segments={segments} look={{ height }} />}
    </View>
  );
}
