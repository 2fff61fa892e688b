import { area, curveBasis, line } from 'd3-shape';
import { useId } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { Growing } from '#/ui/charts/Growing';
import { DEVICE_SCREEN } from '#/ui/deviceSize';
import { Palette, Typography } from '#/ui/theme';
import type { ChartPoint } from './visitorFigures';

/** Inside the card's border. */
const width = DEVICE_SCREEN.PORTRAIT.width - 26;
const curveHeight = 78;
const inset = { side: 20, top: 8, bottom: 3 };
const mostNumbers = 16;

function placesOf(data: readonly ChartPoint[]): [number, number][] {
  const highest = Math.max(1, ...data.map(({ y }) => y));
  const step = (width - 2 * inset.side) / Math.max(1, data.length - 1);
  const rise = (curveHeight - inset.top - inset.bottom) / highest;
  return data.map(({ y }, index) => [inset.side + index * step, curveHeight - inset.bottom - y * rise]);
}

/** The visits day by day, as a smooth curve that rises into place. */
export function VisitChart({ data, isShowPoint }: { data: readonly ChartPoint[]; isShowPoint: boolean }) {
  const fillId = `visits${useId().replace(/\W/g, '')}`;
  const places = placesOf(data);
  const last = places.at(-1);
  const numberEvery = Math.ceil(data.length / mostNumbers);
  return (
    <View aria-hidden style={styles.chart}>
      <Growing direction="up" duration={1000}>
        <Svg width={width} height={curveHeight}>
          <Defs>
            <LinearGradient id={fillId} x1="0" y1="0" x2="0" y2="1">
              <Stop offset="0" stopColor={Palette.deepSkyBlue} stopOpacity={0.25} />
              <Stop offset="1" stopColor={Palette.deepSkyBlue} stopOpacity={0} />
            </LinearGradient>
          </Defs>
          <Path d={area().curve(curveBasis).y0(curveHeight)(places) ?? ''} fill={`url(#${fillId})`} />
          <Path d={line().curve(curveBasis)(places) ?? ''} {...stroke} fill="none" strokeLinecap="round" />
          {isShowPoint && last && <Circle cx={last[0]} cy={last[1]} r={5} {...stroke} fill={Palette.white} />}
        </Svg>
      </Growing>
      {data.map(
        ({ x }, index) =>
          index % numberEvery === 0 && (
            <Text key={x} style={[styles.number, { left: places[index]![0] - 12 }]}>
              {x}
            </Text>
          ),
      )}
    </View>
  );
}

const stroke = { stroke: Palette.deepSkyBlue, strokeWidth: 3 };

const styles = StyleSheet.create({
  chart: { height: 100, marginBottom: 4, pointerEvents: 'none' },
  number: {
    ...Typography['font-10'],
    position: 'absolute',
    bottom: 4,
    width: 24,
    textAlign: 'center',
    color: Palette.blueGrey,
  },
});
