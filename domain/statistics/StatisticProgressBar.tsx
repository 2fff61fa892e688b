/*
 * Draws a statistic as a fixed-width row: the track with its coloured segments, then the unit text
 * if there is one. The width for the segments is worked out first, barSegments turns the values
 * into widths on it, and GrowingSegments draws them. GrowingSegments is keyed by the segments
 * themselves, so changed values or colours mount it anew, while a render with equal ones keeps it.
 */
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { GrowingSegments } from '#/ui/charts/GrowingSegments';
import { fontFamily, Palette } from '#/ui/theme';
import { barSegments, unitAllowance, type BarValues } from './barSegments';

interface StatisticProgressBarProps extends BarValues {
  /** Of the whole, with its border and unit text. */
  width: number;
  height?: number;
  borderWidth?: number;
  borderRadius?: number;
  borderColor?: string;
  color?: string;
  unfilledColor?: string;
  unitString?: string;
  underLineColor?: string;
  /** The bar stays empty. */
  late?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A thin bar of up to three colours, which grow into place. */
export function StatisticProgressBar({
  width,
  height = 4,
  borderWidth = 0,
  borderRadius = 0,
  borderColor,
  color = Palette.deepSkyBlue,
  unfilledColor = 'transparent',
  unitString,
  underLineColor,
  late = false,
  style,
  ...values
}: StatisticProgressBarProps) {
  // Border and unit text are taken out of the full width: 200 wide with a border of 1 and the unit
  // "15%" leaves 200 - 50 - 2 = 148.
  const track = width - unitAllowance(unitString) - 2 * borderWidth;
  // barSegments returns the progress segment even at width 0, so it is dropped here; with none
  // left, nothing is mounted inside the track.
  const segments = late ? [] : barSegments(values, color, track).filter((segment) => segment.width > 0);
  return (
    <View
      style={[styles.box, { width, borderWidth, borderRadius, borderColor, backgroundColor: unfilledColor }, style]}
    >
      {underLineColor ? <View style={[styles.underLine, { backgroundColor: underLineColor }]} /> : null}
      <View style={{ width: track, height }}>
        {segments.length > 0 && (
          <GrowingSegments key={JSON.stringify(segments)} segments={segments} look={{ height, borderRadius }} />
        )}
      </View>
      {unitString ? (
        <Text numberOfLines={1} style={styles.unit}>
          {unitString}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center' },
  underLine: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 1 },
  unit: { flexShrink: 0, marginLeft: 12, fontFamily, fontSize: 16, color: Palette.metallicBlue },
});
