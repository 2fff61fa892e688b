/*
 * Draws the head of a statistic: the sentence with its emphasised part, the line about the period
 * if there is one, and a row for each bar. It takes a statistic's members as props, so callers can
 * spread the whole object into it. Bars arrive already scaled against each other; what is settled
 * here is their width in points.
 */
import { StyleSheet, Text, View } from 'react-native';
import { unitAllowance } from '#/domain/statistics/barSegments';
import { CommuteScenesStyle as common } from '#/domain/statistics/CommuteScenesStyle';
import { chartKeyExtractor } from '#/domain/statistics/staffRows';
import { StatisticProgressBar } from '#/domain/statistics/StatisticProgressBar';
import { DEVICE_WINDOW } from '#/ui/deviceSize';
import { HighlightWord } from '#/ui/text/HighlightWord';
import { Palette, Typography } from '#/ui/theme';
import type { ChartBar } from './statistic';

/**
 * Worked out once, when the module loads, from the portrait width, so turning the device does not
 * change it. The title has flex 1 and takes whatever the bar and its margins leave of the row.
 */
const barWidth = DEVICE_WINDOW.PORTRAIT.width - 188;

interface StatisticSummaryProps {
  sentence: string;
  highlight?: string;
  periodLine?: string;
  /**
   * When it is left out it counts as an empty list, and the chart with its top margin is not
   * drawn.
   */
  chartList?: ChartBar[];
}

/** What the figures come to, in a sentence and two bars. */
export function StatisticSummary({ sentence, highlight, periodLine, chartList = [] }: StatisticSummaryProps) {
  // Bars can be compared only on tracks of one length, whatever the length of the figures at their ends.
  const track = barWidth - Math.max(0, ...chartList.map((bar) => unitAllowance(bar.unitString)));
  // Each bar gets the track plus the allowance for its own figures. With allowances of 20 and 30
  // the track is barWidth - 30, and the bars are barWidth - 10 and barWidth wide: they differ by
  // their figures alone. The 0 in Math.max keeps the result finite when there are no bars, as the
  // maximum of nothing is -Infinity.
  return (
    <View style={styles.summary}>
      <Text style={common.cardContent}>
        <HighlightWord string={sentence} highlight={highlight} />
      </Text>
      {periodLine ? <Text style={styles.period}>{periodLine}</Text> : null}
      {chartList.length > 0 && (
        <View style={styles.chart}>
          {chartList.map((bar) => (
            <View key={chartKeyExtractor(bar)} accessible style={styles.line}>
              <Text style={[common.titleText, styles.title]}>{bar.title}</Text>
              <View style={styles.bar}>
                <StatisticProgressBar
                  width={track + unitAllowance(bar.unitString)}
                  height={10}
                  borderRadius={30}
                  progress={bar.value}
                  color={bar.color}
                  unitString={bar.unitString}
                />
              </View>
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { padding: 16 },
  period: { ...Typography.body2, marginTop: 4, color: Palette.metallicBlue },
  chart: { marginTop: 16, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  bar: { width: barWidth, marginHorizontal: 10 },
});
