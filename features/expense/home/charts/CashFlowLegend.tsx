/*
 * Draws a centred row with a word and a short sample line for each month: dashed for the last one,
 * solid for this one.
 */
import { StyleSheet, Text, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { nanumSquare, Palette } from '#/ui/theme';

/** Tells the two lines of a chart of days apart. */
export function CashFlowLegend() {
  return (
    <View aria-hidden style={styles.legend}>
      <Entry word="지난달" dashes={[3, 3]} />
      <Entry word="이번달" />
    </View>
  );
}

function Entry({ word, dashes }: { word: string; dashes?: number[] }) {
  // The line runs at 1 in a drawing 2 high, so its stroke of 1 fits in whole. Without dashes it is
  // solid.
  return (
    <View style={styles.entry}>
      <Text style={styles.word}>{word}</Text>
      <Svg width={21} height={2}>
        <Line x1={0} x2={21} y1={1} y2={1} stroke={Palette.black} strokeDasharray={dashes} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', justifyContent: 'center', gap: 20 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  word: { fontFamily: nanumSquare.regular, fontSize: 10, lineHeight: 14, color: Palette.black },
});
