/*
 * Lays out today's visits, the running total and the change from the day before in one row. The
 * figures come ready made, and only the colour of the change is decided here.
 */
import { StyleSheet, Text, View } from 'react-native';
import { numberWithCommas } from '#/ui/text/formatText';
import { Palette, Typography } from '#/ui/theme';
import { cardStyles } from '../cardStyles';
import type { VisitorFigures } from './visitorFigures';

export function VisitCounts({ visitorCount, accumulateCount, visitorIncreasePercent }: VisitorFigures) {
  // Only a change below 0 is red. 0 is green, and so is a value that is no number, since NaN < 0
  // is false.
  const color = Number(visitorIncreasePercent) < 0 ? Palette.noticeRed : Palette.seaweed;
  return (
    <View style={styles.row}>
      <View accessible>
        <Text style={cardStyles.line}>오늘</Text>
        <Text style={styles.today}>{numberWithCommas(visitorCount)}</Text>
      </View>
      <View accessible style={styles.rest}>
        <Text style={cardStyles.line}>누적</Text>
        <Text style={styles.total}>/{numberWithCommas(accumulateCount)}</Text>
      </View>
      <View accessible style={styles.change}>
        <Text style={[Typography.subtitle1, { color }]}>{visitorIncreasePercent}%</Text>
        <Text style={cardStyles.line}>전날 대비</Text>
      </View>
    </View>
  );
}

/**
 * The middle part takes the free width, which pushes the change to the right edge. Aligning to
 * flex-end lines up the bottoms of texts of different sizes.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 12, paddingHorizontal: 16, paddingBottom: 8 },
  rest: { flex: 1 },
  today: { ...Typography.h1, color: Palette.dark },
  total: { ...Typography['font-18'], lineHeight: 36, color: Palette.metallicBlue },
  change: { alignItems: 'flex-end' },
});
