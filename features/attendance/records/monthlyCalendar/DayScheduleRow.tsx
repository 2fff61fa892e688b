/*
 * Draws one item of the month as three columns: the date, a pressable card and a badge. Titles,
 * badges and durations come from the text helpers, which read flags that were settled when the
 * month was built. A press hands the whole item back, and the caller decides what opens.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { storeTime } from '#/core/time';
import { Palette, Typography } from '#/ui/theme';
import { RecordBadge } from '../RecordBadge';
import { AttendanceLine } from './AttendanceLine';
import { badgeOf, durationText, isDayOff, isDurationDoubtful, titleOf } from './itemTexts';
import type { DayScheduleItem } from './monthItems';

interface DayScheduleRowProps {
  item: DayScheduleItem;
  isReadOnly: boolean;
  onPress: (item: DayScheduleItem) => void;
}

/**
 * A day off cannot be pressed even where the month can be edited. The accepted time stands only
 * under items with records, so an absence shows its red caption instead of a duration.
 */
function DayScheduleCard({ item, isReadOnly, onPress }: DayScheduleRowProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      disabled={isReadOnly || isDayOff(item)}
      onPress={() => onPress(item)}
      style={styles.card}
    >
      <Text style={styles.title}>{titleOf(item)}</Text>
      {badgeOf(item) === 'absence' && (
        <Text style={[styles.caption, styles.wrong]}>{`${strings.noRolls} (${strings.absence})`}</Text>
      )}
      {item.entries.map((entry) => (
        <AttendanceLine key={entry.RollsId} entry={entry} />
      ))}
      {item.entries.length > 0 && (
        <Text style={styles.caption}>
          {strings.workingAcceptedTime}{' '}
          <Text style={isDurationDoubtful(item) ? styles.wrong : styles.duration}>{durationText(item.Diff)}</Text>
        </Text>
      )}
    </TouchableOpacity>
  );
}

/**
 * The box is drawn even without a badge, so that its minimum width keeps the right margin.
 */
function DayBadge({ item }: { item: DayScheduleItem }) {
  const badge = badgeOf(item);
  return <View style={styles.badge}>{badge && <RecordBadge badge={badge} />}</View>;
}

/** The items of one day stand together as a block, with the date beside the first. */
export function DayScheduleRow(props: DayScheduleRowProps) {
  const { item } = props;
  // Later items of a day, and one without a start, get no date. The column keeps its width of 68
  // all the same, so that the cards line up.
  const day = item.hideDate || !item.ScheduleStartTimeLong ? undefined : storeTime(item.ScheduleStartTimeLong);
  return (
    <View style={[styles.row, !item.hideDate && styles.firstOfDay]}>
      <View style={styles.date}>
        <Text style={styles.title}>{day?.format('M/D')}</Text>
        <Text style={styles.caption}>{day?.format('ddd')}</Text>
      </View>
      <DayScheduleCard {...props} />
      <DayBadge item={item} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', backgroundColor: Palette.white },
  firstOfDay: { marginTop: 8 },
  date: { width: 68, alignItems: 'center', paddingVertical: 14 },
  card: { flex: 1, gap: 2, paddingVertical: 14 },
  badge: { minWidth: 16, justifyContent: 'center', paddingRight: 16 },
  title: { ...Typography.subtitle3, color: Palette.midnight },
  caption: { ...Typography.body2, color: Palette.battleshipGrey },
  duration: { color: Palette.midnight },
  wrong: { color: Palette.noticeRed },
});
