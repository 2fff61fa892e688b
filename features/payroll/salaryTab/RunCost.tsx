/*
 * Prints the sum of two amounts and draws both as parts of one thin bar. The three views in the
 * bar share its width by flexGrow, so the amounts themselves serve as weights and need no
 * percentages.
 */
import { StyleSheet, Text, View } from 'react-native';
import { wholeAmount } from '#/ui/text/wholeAmount';
import { Palette, Typography } from '#/ui/theme';

/** What a run costs, and a bar that shows the shares of wages and tax in 17 twentieths of its width. */
export function RunCost({ paySum, withholdingSum }: { paySum: number; withholdingSum: number }) {
  const total = paySum + withholdingSum;
  // The unpainted weight at the right end is 3/17 of the total: 3,610,888 gives 4,248,103 -
  // 3,610,888 = 637,215, which leaves 85% of the width painted.
  const rest = Math.floor((total / 17) * 20) - total;
  return (
    <View style={styles.cost}>
      <Text style={styles.total}>₩ {wholeAmount(total)} 원</Text>
      <View style={styles.bar}>
        <View style={[styles.pay, { flexGrow: Math.max(paySum, 0) }]} />
        <View style={[styles.tax, { flexGrow: Math.max(withholdingSum, 0) }]} />
        <View style={{ flexGrow: Math.max(rest, 0) }} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cost: {
    gap: 8,
    marginHorizontal: 16,
    marginTop: 14,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Palette.lightPeriwinkle,
  },
  total: { ...Typography.subtitle1, color: Palette.black },
  bar: { height: 4, flexDirection: 'row' },
  pay: { backgroundColor: '#486079' },
  tax: { backgroundColor: Palette.deepSkyBlue },
});
