/*
 * Draws the head-count chart as SVG from positions that the layout has already worked out. Axes
 * come first, then the bars, then the figures, because SVG paints later elements over earlier ones
 * and a white figure inside a bar would otherwise be hidden. The only positions worked out here
 * are the baselines of the texts.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Line, Rect, Text } from 'react-native-svg';
import { fontFamily, Palette } from '#/ui/theme';
import { canvas, monthAxisY, plot, type FluctuationChart } from './fluctuationChart';

/**
 * Shared by the drawn text and the offset below, so both change together: 13 * 0.36 = 4.68, and a
 * label with its middle at 40 gets its baseline at 44.68.
 */
const fontSize = 13;
/** From the middle of a line of figures down to the line they stand on. */
const middleToBaseline = fontSize * 0.36;

/** Each month's people as one bar with their numbers. */
export function FluctuationChartView({ months, segments }: FluctuationChart) {
  // Touches pass through the chart. Month names have their baseline at 190 + 8 + 13 = 211, still
  // inside the canvas height of 220.
  return (
    <View pointerEvents="none" style={styles.chart}>
      <Svg width={canvas.width} height={canvas.height}>
        <Line x1={plot.left} x2={plot.left} y1={plot.top} y2={plot.bottom} stroke="#756f6a" />
        <Line x1={plot.left} x2={plot.right} y1={monthAxisY} y2={monthAxisY} stroke="#e5f2ff" />
        {segments.map(({ key, colour, x, y, width, height }) => (
          <Rect key={key} x={x} y={y} width={width} height={height} fill={colour} />
        ))}
        {segments.map(
          ({ key, label }) =>
            label && (
              <Figure
                key={key}
                x={label.x}
                baseline={label.middle + middleToBaseline}
                colour={label.colour}
                text={label.text}
              />
            ),
        )}
        {months.map(({ x, name }) => (
          <Figure key={x} x={x} baseline={monthAxisY + 8 + fontSize} colour={Palette.metallicBlue} text={name} />
        ))}
      </Svg>
    </View>
  );
}

interface FigureProps {
  x: number;
  baseline: number;
  colour: string;
  text: string;
}

/**
 * The x is the centre of the text, through the anchor, and y is its baseline rather than its top.
 */
function Figure({ x, baseline, colour, text }: FigureProps) {
  return (
    <Text x={x} y={baseline} fill={colour} fontFamily={fontFamily} fontSize={fontSize} textAnchor="middle">
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({ chart: { ...canvas, alignSelf: 'center' } });
