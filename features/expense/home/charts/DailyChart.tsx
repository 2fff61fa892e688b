/*
 * Draws the days of two months with SVG and lays the labels over it as ordinary text. Two d3
 * scales turn days and values into positions, and the grid, areas, lines, dots and labels all take
 * theirs from these, which keeps them aligned. The drawing and its day labels form one image for
 * screen readers, described in words. The value labels lie outside that image, so that the base
 * line's label can be a button.
 */
import { scaleLinear } from 'd3-scale';
import { area, line } from 'd3-shape';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import Svg, { Circle, Line, Path } from 'react-native-svg';
import { nanumSquare, Palette } from '#/ui/theme';
import { axisLabelHeight, chartStyles, gridColor, plotLeft } from './chartStyles';
import { chartInWords, type DailyChartData } from './dailyCharts';
import { dayLabel, type DayPoint } from './dailySeries';
import { keptApart } from './valueAxes';

interface DailyChartProps {
  /** Without data its area stays empty. */
  chart: DailyChartData | undefined;
  /** For screen readers, with the word that follows each figure. */
  name: string;
  unit: '원' | '건';
  width: number;
  plotTop?: number;
  /** Makes the base line's label a link. */
  onPressBase?: () => void;
}

const height = 172;
/**
 * The plot ends at 172 - 31 = 141. The depth below is the middle of the plot, (48 + 141) / 2 =
 * 94.5 by default, and meets the drawn base line only while the base is the middle of the chart's
 * domain.
 */
const plotBottom = height - 31;
const dayLabelWidth = 40;

/** How far below the chart's top the base line of amounts runs. */
export const baseLineDepth = (plotTop: number) => (plotTop + plotBottom) / 2;

/**
 * A day with 0 has a value and is drawn; only null leaves a gap.
 */
const hasValue = ({ y }: DayPoint) => y !== null;

/** This month's days as a line with the areas between it and the base line, and the last month's as a dashed one. */
export function DailyChart({ chart, name, unit, width, plotTop = 48, onPressBase }: DailyChartProps) {
  // The empty view has the chart's fixed height, so nothing around it moves when the data arrive.
  if (!chart || chart.line.length === 0) return <View style={styles.chart} />;

  const { base, today } = chart;
  const plotRight = width - 32;
  // The longer month sets the end of the scale, so a day has the same place in both lines. With 28
  // points now and 31 before, both run on a scale up to 31.
  const x = scaleLinear([1, Math.max(chart.line.length, chart.previous.length)], [plotLeft + 26, plotRight - 18]);
  // The range is turned round because SVG counts downwards: the lowest value lands on plotBottom
  // and the highest on plotTop.
  const y = scaleLinear(chart.domain, [plotBottom, plotTop]);
  const xOf = (point: DayPoint) => x(point.x);
  // The base stands in for null only to give a number. Lines, areas and dots all leave such days
  // out through hasValue, so none is drawn on the base line by mistake.
  const yOf = (point: DayPoint) => y(point.y ?? base);
  const lineOf = line(xOf, yOf).defined(hasValue);
  // One edge of the area is fixed at the base line and the other follows the values.
  const areaOf = area(xOf, y(base), yOf).defined(hasValue);

  // The base line's label is put in front of the rest, so that keptApart meets it before any
  // neighbour that is too close. It is then in the list twice, and the copy has to be dropped,
  // since the values serve as React keys below.
  const baseLabel = chart.labels.filter(({ value, text }) => value === base && text !== '');
  const valueLabels = keptApart([...baseLabel, ...chart.labels], ({ value }) => y(value), axisLabelHeight - 2);
  const labelledDays = chart.line.filter((point) => dayLabel(point, today) !== '');
  // Today goes in front for the same reason. The days are kept apart by 24 along the x axis.
  const dayLabels = keptApart([...labelledDays.filter(({ date }) => date === today), ...labelledDays], xOf, 24);

  // Later shapes cover earlier ones: the grid lies at the bottom, then the areas, the base line,
  // last month, this month and its dots. For an empty list d3 gives null as the path, hence the
  // empty strings.
  return (
    <View style={styles.chart}>
      <View accessible accessibilityRole="image" accessibilityLabel={`${name}. ${chartInWords(chart, unit)}`}>
        <Svg width={width} height={height}>
          {valueLabels.map(({ value }) => (
            <Line key={value} x1={plotLeft} x2={plotRight} y1={y(value)} y2={y(value)} stroke={gridColor} />
          ))}
          <Path d={areaOf(chart.below) ?? ''} fill="rgba(241, 39, 82, 0.4)" />
          <Path d={areaOf(chart.above) ?? ''} fill="rgba(0, 125, 255, 0.4)" />
          <Line x1={plotLeft} x2={plotRight} y1={y(base)} y2={y(base)} stroke={Palette.black} />
          <Path {...blackLine} d={lineOf(chart.previous) ?? ''} strokeWidth={0.5} strokeDasharray={[3, 3]} />
          <Path {...blackLine} d={lineOf(chart.line) ?? ''} strokeWidth={1} />
          {chart.line.filter(hasValue).map((point) => (
            <Circle key={point.x} cx={xOf(point)} cy={yOf(point)} r={2.2} fill={Palette.black} />
          ))}
        </Svg>
        {dayLabels.map((point) => (
          <View key={point.x} style={[styles.dayPlace, { top: y(base) + 1, left: xOf(point) - dayLabelWidth / 2 }]}>
            <Text maxFontSizeMultiplier={1} style={styles.day}>
              {dayLabel(point, today)}
            </Text>
          </View>
        ))}
      </View>
      {valueLabels.map(({ value, text }) => {
        // Half the label's height is taken off to centre it on its grid line. Labels that are no
        // button let touches through, so one close to the base line's label does not take touches
        // from its widened area.
        const place = [chartStyles.valueLabelPlace, { top: y(value) - axisLabelHeight / 2 }];
        return value === base && onPressBase ? (
          <TouchableOpacity
            key={value}
            accessibilityRole="button"
            accessibilityLabel={`${name} 기준액 설정`}
            hitSlop={15}
            onPress={onPressBase}
            style={place}
          >
            <Text style={[chartStyles.valueLabel, styles.link]}>{text}</Text>
          </TouchableOpacity>
        ) : (
          <View key={value} aria-hidden style={[place, styles.untouchable]}>
            <Text style={chartStyles.valueLabel}>{text}</Text>
          </View>
        );
      })}
    </View>
  );
}

/**
 * SVG fills a path with black unless told otherwise, which would turn the lines into solid shapes.
 */
const blackLine = { fill: 'none', stroke: Palette.black };

const styles = StyleSheet.create({
  chart: { height },
  dayPlace: { position: 'absolute', width: dayLabelWidth, alignItems: 'center' },
  // The days stand in the middle of the plot: their ground keeps the line from striking them through.
  day: {
    borderRadius: 2,
    fontFamily: nanumSquare.regular,
    fontSize: 10,
    lineHeight: 12,
    color: Palette.black,
    backgroundColor: 'rgba(255, 255, 255, 0.75)',
  },
  link: { color: Palette.deepSkyBlue, textDecorationLine: 'underline' },
  untouchable: { pointerEvents: 'none' },
});
