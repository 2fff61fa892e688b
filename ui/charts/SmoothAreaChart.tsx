/*
 * Turns the counts into places on a fixed-height canvas and draws a filled area, a line and
 * optionally a marker from those same places. The drawing rises as one, while the numbers below
 * stand still outside it. Width and colours come from the caller's look.
 */
import { area, curveBasis, line } from 'd3-shape';
import { useId } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { Palette, Typography } from '#/ui/theme';
import { Growing } from './Growing';

export interface ChartPoint {
  /**
   * Printed under the curve and used as the key of that text, so no two points may share it. The
   * place across comes from the order alone.
   */
  x: number;
  y: number;
}

export interface AreaChartLook {
  width: number;
  /** From left to right. */
  line: [string, string];
  /** From top to bottom. */
  fill: [string, string];
  marker: string;
  numbers: string;
  /** Of the rise, in milliseconds. */
  duration: number;
}

interface SmoothAreaChartProps {
  data: readonly ChartPoint[];
  /** Marks the last point. */
  isShowPoint: boolean;
  look: AreaChartLook;
}

const curveHeight = 78;
/**
 * The room at the sides and the top keeps the marker and the thick line from being cut off at the
 * edge.
 */
const inset = { side: 20, top: 8, bottom: 3 };
const mostNumbers = 16;

function placesOf(data: readonly ChartPoint[], width: number): [number, number][] {
  // At least 1, so that empty data or nothing but zeros does not divide by 0.
  const highest = Math.max(1, ...data.map(({ y }) => y));
  // Three points on a width of 320 are (320 - 40) / 2 = 140 apart, at 20, 160 and 300. A single
  // point stands at 20.
  const step = (width - 2 * inset.side) / Math.max(1, data.length - 1);
  const rise = (curveHeight - inset.top - inset.bottom) / highest;
  // SVG counts downwards, hence the subtraction: with a highest count of 10, a 10 lies at 75 - 67
  // = 8 and a 0 at 75.
  return data.map(({ y }, index) => [inset.side + index * step, curveHeight - inset.bottom - y * rise]);
}

/** A count day by day, as a smooth curve that rises into place. */
export function SmoothAreaChart({ data, isShowPoint, look }: SmoothAreaChartProps) {
  const { width } = look;
  // Ids hold for the whole page in a browser, so each chart needs its own; signs that could upset
  // `url(#...)` are dropped.
  const id = useId().replace(/\W/g, '');
  const places = placesOf(data, width);
  // The basis curve only passes near the inner points but ends exactly at the last, so the marker
  // sits on the line.
  const last = places.at(-1);
  // 16 points show every number, 17 every second one, which makes 9. Empty data gives 0, but then
  // no remainder is taken.
  const numberEvery = Math.ceil(data.length / mostNumbers);
  return (
    <View aria-hidden style={[styles.chart, { width }]}>
      <Growing direction="up" duration={look.duration}>
        <Svg width={width} height={curveHeight}>
          <Defs>
            <LinearGradient id={`fill${id}`} x1="0" y1="0" x2="0" y2="1">
              <Stop offset="0" stopColor={look.fill[0]} />
              <Stop offset="1" stopColor={look.fill[1]} />
            </LinearGradient>
            {/* Measured by the chart: a level line has no box of its own, and would not be painted. */}
            <LinearGradient id={`line${id}`} gradientUnits="userSpaceOnUse" x1={0} y1={0} x2={width} y2={0}>
              <Stop offset="0" stopColor={look.line[0]} />
              <Stop offset="1" stopColor={look.line[1]} />
            </LinearGradient>
          </Defs>
          <Path d={area().curve(curveBasis).y0(curveHeight)(places) ?? ''} fill={`url(#fill${id})`} />
          <Path
            d={line().curve(curveBasis)(places) ?? ''}
            stroke={`url(#line${id})`}
            strokeWidth={3}
            fill="none"
            strokeLinecap="round"
          />
          {isShowPoint && last && (
            <Circle cx={last[0]} cy={last[1]} r={5} stroke={look.marker} strokeWidth={3} fill={Palette.white} />
          )}
        </Svg>
      </Growing>
      {data.map(
        ({ x }, index) =>
          index % numberEvery === 0 && (
            <Text key={x} style={[styles.number, { left: places[index]![0] - 12, color: look.numbers }]}>
              {x}
            </Text>
          ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { height: 100, alignSelf: 'center', marginBottom: 4, pointerEvents: 'none' },
  number: {
    ...Typography['font-10'],
    position: 'absolute',
    bottom: 4,
    width: 24,
    textAlign: 'center',
  },
});
