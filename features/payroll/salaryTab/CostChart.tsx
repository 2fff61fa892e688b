/*
 * Draws monthly labour costs as a line in an SVG and lays a row of pressable columns over it. Both
 * layers follow the same width and order of months, so a column surrounds its point. The chosen
 * index belongs to the caller; a press only reports the column's index.
 */
import { scaleLinear } from 'd3-scale';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import Svg, { Circle, Line, Polyline } from 'react-native-svg';
import type { PayrollCostStats } from '#/api/clients/payrollTransfer';
import { textOf } from '#/core/serverValues';
import { storeTime } from '#/core/time';
import { chosenState } from '#/ui/buttons/chosenState';
import { DEVICE_SCREEN } from '#/ui/deviceSize';
import { Palette, Typography } from '#/ui/theme';

const height = 175;
const margin = { top: 30, side: 29, bottom: 60 };
/**
 * Leaves 30 below the axis for the month labels.
 */
const axisLevel = height - 30;

interface CostChartProps {
  months: PayrollCostStats['statisticsList'];
  mean: number;
  chosenIndex: number;
  onChoose: (index: number) => void;
}

/** The labour cost month by month. A month is chosen by its whole column, which is easier to hit than its point. */
export function CostChart({ months, mean, chosenIndex, onChoose }: CostChartProps) {
  const { width } = DEVICE_SCREEN.PORTRAIT;
  const totals = months.map(({ totalSum }) => totalSum);
  // Half a step at either end puts a point in the middle of its column: 6 months on a width of 390
  // give columns of about 55, and the first point lies near 57.
  const x = scaleLinear([-0.5, months.length - 0.5], [margin.side, width - margin.side]);
  // The mean takes part so that its dashed line stays inside the chart. The range runs from 115
  // for the smallest value to 30 for the largest, as SVG counts y from the top.
  const y = scaleLinear([Math.min(mean, ...totals), Math.max(mean, ...totals)], [height - margin.bottom, margin.top]);
  const across = { x1: margin.side, x2: width - margin.side, stroke: Palette.white, strokeWidth: 1 };
  // Only the first date is read and the others are counted on from it, so the months have to be
  // consecutive. An invalid date leaves the labels without a number.
  const firstMonth = storeTime(textOf(months[0]?.yyyyMM));

  return (
    <View style={[styles.chart, { width }]}>
      <Svg width={width} height={height}>
        <Line {...across} y1={axisLevel} y2={axisLevel} />
        <Line {...across} y1={y(mean)} y2={y(mean)} strokeDasharray="11" />
        <Polyline
          points={totals.map((total, index) => `${x(index)},${y(total)}`).join(' ')}
          fill="none"
          stroke={Palette.white}
          strokeWidth={2}
        />
        {totals.map((total, index) => (
          <ChartPoint key={index} x={x(index)} y={y(total)} isChosen={index === chosenIndex} />
        ))}
      </Svg>
      <View style={[StyleSheet.absoluteFill, styles.columns]}>
        {totals.map((_total, index) => (
          <Pressable
            key={index}
            accessibilityRole="button"
            {...chosenState(index === chosenIndex)}
            onPress={() => onChoose(index)}
            style={[styles.column, index === chosenIndex && styles.chosen]}
          >
            <Text style={styles.month}>{firstMonth.isValid() ? firstMonth.add(index, 'month').month() + 1 : ''}월</Text>
          </Pressable>
        ))}
      </View>
    </View>
  );
}

function ChartPoint({ x, y, isChosen }: { x: number; y: number; isChosen: boolean }) {
  // The blue disc is drawn first, so the white one covers its middle and a ring remains.
  return (
    <>
      {isChosen && <Circle cx={x} cy={y} r={6.5} fill={Palette.deepSkyBlue} stroke={Palette.white} strokeWidth={1} />}
      <Circle cx={x} cy={y} r={4.5} fill={Palette.white} />
    </>
  );
}

const styles = StyleSheet.create({
  chart: { height, alignSelf: 'center' },
  columns: { flexDirection: 'row', paddingHorizontal: 30 },
  column: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', paddingBottom: 6 },
  chosen: { backgroundColor: 'rgba(255, 255, 255, 0.13)' },
  month: { ...Typography.caption1, color: Palette.white },
});
