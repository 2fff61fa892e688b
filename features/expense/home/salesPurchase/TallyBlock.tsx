/*
 * Draws a heading row with the total, and under it one row for invoices and cash and one for
 * cards. Both part rows are there even without a tally, so the block keeps its height when figures
 * arrive or the month changes.
 */
import { StyleSheet, Text, View } from 'react-native';
import { numberOf } from '#/core/serverValues';
import { wholeAmount } from '#/ui/text/wholeAmount';
import { nanumSquare, Palette } from '#/ui/theme';
import { expenseColors } from '../../frame/expenseColors';
import type { Tally, TallyPart } from '../../service/home';
import { ExpenseHomeCardStyles as cardStyles } from '../cards/ExpenseHomeCardStyles';

interface TallyBlockProps {
  word: string;
  /**
   * Colours the dot and the amounts, while the words stay black.
   */
  color: string;
  /** What is missing shows as 0. */
  tally: Tally | undefined;
  /**
   * Draws a line along the top edge, to part the block from the one above.
   */
  hasRule: boolean;
}

/**
 * Gives 매출(3건) for a size of 3, and 0건 when the part is missing. The whole tally fits here too,
 * since it has a size of its own.
 */
const counted = (word: string, part: TallyPart | undefined) => `${word}(${numberOf(part?.size)}건)`;

/** A month's sales, purchases or receivables, and how much of them went by card. */
export function TallyBlock({ word, color, tally, hasRule }: TallyBlockProps) {
  // The names also serve as React keys, so they must differ.
  const parts = [
    { name: '- 세금계산서/현금', part: tally?.taxInvoice },
    { name: '- 신용카드 결제', part: tally?.card },
  ];
  return (
    <View style={[styles.block, hasRule && styles.ruled]}>
      <View style={styles.row}>
        <View style={[styles.dot, { backgroundColor: color }]} />
        <Text style={styles.heading}>{counted(word, tally)}</Text>
        <Text style={[cardStyles.chartPrice, { color }]}>₩{wholeAmount(tally?.amount)}</Text>
      </View>
      {parts.map(({ name, part }) => (
        <View key={name} style={styles.row}>
          <Text style={styles.part}>{counted(name, part)}</Text>
          <Text style={[styles.partAmount, { color }]}>₩{wholeAmount(part?.amount)}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The left margin of a part is the dot's width plus the row's gap, 8 + 6 = 14, so its text lines
 * up with the heading. A change to one needs the other.
 */
const styles = StyleSheet.create({
  block: { gap: 6, marginHorizontal: 20, paddingVertical: 14 },
  ruled: { borderTopWidth: 1, borderTopColor: expenseColors.grey },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  heading: { flex: 1, fontFamily: nanumSquare.bold, fontSize: 14, color: Palette.black },
  part: { flex: 1, marginLeft: 14, fontFamily: nanumSquare.regular, fontSize: 12, color: Palette.black },
  partAmount: { fontFamily: nanumSquare.regular, fontSize: 13 },
});
