/*
 * Shows the head-count chart of recent months with its title, the time of the figures, a note on
 * accuracy and a legend. The statistics go through layOutFluctuation, and the result is spread
 * into the chart view as its props. The time is formatted separately, so either can be missing
 * without the other. The smaller pieces are exported and take a style of their own, which comes
 * last and so overrides the shared one.
 */
import { StyleSheet, Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import type { StaffFluctuationStat } from '#/api/clients/staff';
import { strings } from '#/core/texts/strings';
import { storeTime } from '#/core/time';
import { CircleView } from '#/ui/shapes/CircleView';
import { fontFamily, Palette } from '#/ui/theme';
import { canvas, layOutFluctuation } from './fluctuationChart';
import { FluctuationChartView } from './FluctuationChartView';

interface StaffFluctuationCardProps {
  /** The last four months, the oldest first. */
  chartData: readonly StaffFluctuationStat[];
  /** When the figures were taken; 0 as long as there are none. */
  staffTime: number;
}

/** How many people came and went in the last months. As large before the figures come: nothing below it moves then. */
export function StaffFluctuationCard({ chartData, staffTime }: StaffFluctuationCardProps) {
  // Two things hold the height while there are no figures: a Text with a single space in the style
  // of the time line, and the minimum height of the chart's box. The legend's colours repeat those
  // that layOutFluctuation gives the bars for employed, joined and resigned people, so a change
  // there must be made here as well.
  return (
    <View style={styles.card}>
      <Text accessibilityRole="header" style={styles.title}>
        {strings.staffFluctuation}
      </Text>
      {staffTime ? <CalculationPoint updateTime={staffTime} /> : <Text style={styles.calculationPoint}> </Text>}
      <View style={styles.chart}>
        {chartData.length > 0 && <FluctuationChartView {...layOutFluctuation(chartData)} />}
      </View>
      <AccuracyDescription />
      <View style={styles.legend}>
        <ChartLegendItem radius={5} color={Palette.turquoiseBlue} titleText={strings.lastMonthStaffCount} />
        <ChartLegendItem radius={5} color={Palette.deepSkyBlue} titleText={strings.join} />
        <ChartLegendItem radius={5} color={Palette.macaroniAndCheese} titleText={strings.resign} />
      </View>
    </View>
  );
}

interface CalculationPointProps {
  updateTime: number;
  style?: StyleProp<TextStyle>;
}

/** When figures were taken, on the workplace's clock. */
export function CalculationPoint({ updateTime, style }: CalculationPointProps) {
  // A time of 0 gives nothing at all, not even an empty line, which is why the card puts its own
  // blank line in this place.
  if (!updateTime) return null;
  const time = storeTime(updateTime).format(strings.YYYY_MM_DD_dd_HH_mm);
  return <Text style={[styles.calculationPoint, style]}>{`* ${time}${strings.standard}`}</Text>;
}

export function AccuracyDescription({ style }: { style?: StyleProp<TextStyle> }) {
  return <Text style={[styles.accuracy, style]}>{`* ${strings.errorAccordingToTime}`}</Text>;
}

interface ChartLegendItemProps {
  radius?: number;
  color?: string;
  titleText?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * The defaults stand in for props that are left out or undefined, so an item without any props is
 * a white circle of radius 10 beside an empty text.
 */
export function ChartLegendItem({ radius = 10, color = Palette.white, titleText = '', style }: ChartLegendItemProps) {
  return (
    <View style={[styles.legendItem, style]}>
      <CircleView radius={radius} color={color} />
      <Text style={styles.legendText}>{titleText}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingTop: 20, paddingBottom: 16, borderRadius: 3, backgroundColor: '#e5f2ff' },
  title: { paddingHorizontal: 16, fontFamily, fontSize: 21, fontWeight: 'bold', color: Palette.dark },
  calculationPoint: {
    marginTop: 4,
    paddingHorizontal: 16,
    fontFamily,
    fontSize: 13,
    textAlign: 'right',
    color: Palette.metallicBlue,
  },
  chart: { marginTop: 30, minHeight: canvas.height },
  accuracy: { paddingHorizontal: 8, fontFamily, fontSize: 12, textAlign: 'center', color: Palette.metallicBlue },
  legend: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    rowGap: 4,
    marginTop: 16,
    paddingLeft: 15,
  },
  legendItem: { flexDirection: 'row', alignItems: 'center', gap: 10, marginRight: 15 },
  legendText: { fontFamily, fontSize: 12, color: Palette.black },
});
