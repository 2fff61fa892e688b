/*
 * Draws a group of bars for each month in drawnPositions, with value labels, month names and the
 * unit. monthScale provides the common scale, and roundedBar turns every amount into a piece of an
 * SVG path, joined into one path per series. Growing animates the bars alone, so the grid stays
 * still, and its key makes it start again when the shape changes. With onSelect, clear columns
 * over the chart take the presses and speak the figures.
 */
import { scaleLinear } from 'd3-scale';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import Svg, { Line, Path } from 'react-native-svg';
import { chosenState } from '#/ui/buttons/chosenState';
import { Growing } from '#/ui/charts/Growing';
import { useLastKnown } from '#/ui/loading/useLastKnown';
import { wholeAmount } from '#/ui/text/wholeAmount';
import { nanumSquare, Palette } from '#/ui/theme';
import type { MonthlyOperatingStat } from '../../service/home';
import { axisLabelHeight, chartStyles, gridColor, plotLeft } from './chartStyles';
import { amountIn, drawnPositions, lastPosition, monthLabel, monthScale, monthSeries } from './monthBars';
import { ChartUnitCaption } from './unitCaption';

interface MonthBarChartProps {
  /** Five, the oldest first. */
  months: readonly MonthlyOperatingStat[];
  /** The chosen month's index in the list, 1 to 4. */
  position: number;
  /** Without it no month can be chosen. */
  onSelect?: (position: number) => void;
  width: number;
  /** How long the bars grow when they are first drawn, in milliseconds. */
  firstGrowth?: number;
}

const monthChartHeight = 182;
/**
 * The top and the bottom are positions, 31 and 182 - 31 = 151, but right is a margin that is taken
 * off the width.
 */
const plot = { top: 31, bottom: monthChartHeight - 31, right: 24 };
const barWidth = 11;
/**
 * Measured from centre to centre, so bars 11 wide have 3 between them.
 */
const barStep = 14;
const labelWidth = 50;

/**
 * Builds the outline from the bottom left corner, up, over the rounded top and down again. The top
 * is a position, so a smaller number means a taller bar.
 */
function roundedBar(centre: number, top: number): string {
  const height = plot.bottom - top;
  // An amount of 0 lies on the bottom edge and gets no path, and neither does anything below it.
  if (height <= 0) return '';
  // A bar only 3 high gets a radius of 3, as a curve of 5 would begin under the bottom line. The
  // limit of 5 also stays within half the bar's width, 5.5.
  const r = Math.min(5, height);
  const [left, right] = [centre - barWidth / 2, centre + barWidth / 2];
  // With a centre of 100 and a top of 91 the sides are at 94.5 and 105.5. The path climbs from 151
  // to 96, curves to 99.5 at height 91, runs to 100.5 and mirrors the way down.
  return `M${left} ${plot.bottom}V${top + r}q0 ${-r} ${r} ${-r}H${right - r}q${r} 0 ${r} ${r}V${plot.bottom}Z`;
}

/**
 * The drawn chart is hidden from screen readers, so a press column carries its month's name and
 * amounts as one sentence.
 */
const inWords = (month: MonthlyOperatingStat | undefined) =>
  [monthLabel(month), ...monthSeries.map(({ key, word }) => `${word} ${wholeAmount(amountIn(month, key))}원`)].join(
    ', ',
  );

/** Sales, purchases and receivables of four months as groups of bars, with the unit under them. */
export function MonthBarChart({ months, position, onSelect, width, firstGrowth = 1000 }: MonthBarChartProps) {
  const { largest, exponent, ticks } = monthScale(months);
  const unitText = useLastKnown(ChartUnitCaption(exponent), '');
  const x = scaleLinear([0, lastPosition], [plotLeft, width - plot.right - 16]);
  // If all amounts are 0, a domain from 0 to 0 would make d3 place them halfway up. With 1 as its
  // end, 0 stays on the bottom line and no bars appear.
  const y = scaleLinear([0, largest || 1], [plot.bottom, plot.top]);
  // Drops a tick equal to the one before it, since the values are React keys below: 0, 0, 1
  // becomes 0, 1. Only neighbours are compared, so equal ticks must stand side by side.
  const gridTicks = ticks.filter(({ value }, index) => value !== ticks[index - 1]?.value);

  // Taking 1 from the index sets the second series on the month's centre, with the first 14 to its
  // left and the third 14 to its right.
  const bars = monthSeries.map(({ key, color }, index) => ({
    color,
    path: drawnPositions.map((at) => roundedBar(x(at) + (index - 1) * barStep, y(amountIn(months[at], key)))).join(''),
  }));
  // Serves as the key of Growing. Other amounts or another width give another string and the bars
  // grow anew, while a reload with the same figures leaves them standing.
  const shape = bars.map(({ path }) => path).join();
  // The state is never set again, so it keeps the shape of the first render. That shape grows for
  // firstGrowth, and any other for 2000 milliseconds.
  const [firstShape] = useState(shape);

  // The drawing of the bars is only as high as plot.bottom, so its lower edge is the zero line
  // they grow from.
  return (
    <View>
      <View aria-hidden style={styles.chart}>
        <Svg width={width} height={monthChartHeight}>
          {gridTicks.map(({ value }) => (
            <Line key={value} x1={plotLeft} x2={width - plot.right} y1={y(value)} y2={y(value)} stroke={gridColor} />
          ))}
        </Svg>
        <Growing
          key={shape}
          direction="up"
          duration={shape === firstShape ? firstGrowth : 2000}
          style={chartStyles.drawing}
        >
          <Svg width={width} height={plot.bottom}>
            {bars.map(({ color, path }) => (path ? <Path key={color} d={path} fill={color} /> : null))}
          </Svg>
        </Growing>
        {gridTicks.map(({ value, label }) => (
          <View key={value} style={[chartStyles.valueLabelPlace, { top: y(value) - axisLabelHeight / 2 }]}>
            <Text style={[chartStyles.valueLabel, styles.tick]}>{label}</Text>
          </View>
        ))}
        {drawnPositions.map((at) => (
          <Text key={at} style={[styles.month, at === position && styles.chosen, { left: x(at) - labelWidth / 2 }]}>
            {monthLabel(months[at])}
          </Text>
        ))}
      </View>
      {onSelect && (
        <View style={styles.columns}>
          {drawnPositions.map((at) => (
            <Pressable
              key={at}
              accessibilityRole="button"
              accessibilityLabel={inWords(months[at])}
              {...chosenState(at === position)}
              onPress={() => onSelect(at)}
              style={styles.column}
            />
          ))}
        </View>
      )}
      <Text style={[chartStyles.unit, styles.unit]}>{unitText}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { height: monthChartHeight },
  tick: { fontSize: 12 },
  month: {
    position: 'absolute',
    top: monthChartHeight - 22,
    width: labelWidth,
    textAlign: 'center',
    fontFamily: nanumSquare.regular,
    fontSize: 13,
    color: Palette.black,
  },
  chosen: { fontFamily: nanumSquare.bold },
  columns: { position: 'absolute', top: 25, left: 70, right: 20, height: 150, flexDirection: 'row' },
  column: { flex: 1 },
  unit: { marginLeft: 20 },
});
