/*
 * Draws the two kinds of row for overtime: one led by the person, for lists grouped by day, and
 * one led by the date, for a single person's month. Both are memoised, hand their item back
 * through `onPressItem`, and leave the verdict to `Decision`, which takes its words and its open
 * state from the helpers in `historyRows`. One style sheet serves both rows, so a change to its
 * shared entries shows in both lists.
 */
import { memo } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { OvertimeRequest } from '#/api/clients/workRecords';
import { storeTime } from '#/core/time';
import { Palette, Typography } from '#/ui/theme';
import { RowArrow } from '../../RowArrow';
import { VisualizedWorkTime } from '../../VisualizedWorkTime';
import { Requester } from '../Requester';
import { beginOf, overtimeText, statusOf } from './historyRows';
import { rowHeight } from './staffListLayout';

interface RowProps {
  item: OvertimeRequest;
  onPressItem: (item: OvertimeRequest) => void;
}

/**
 * The status turns red while the matter is open: a denied request with 30 minutes worked is red,
 * one with 0 minutes is not. Aligned left, the block also grows into the row's free width.
 */
function Decision({ item, align }: { item: OvertimeRequest; align: 'left' | 'right' }) {
  const { text, isOpenMatter } = statusOf(item);
  return (
    <View style={align === 'left' && styles.wide}>
      <Text style={[styles.status, isOpenMatter && styles.openMatter, { textAlign: align }]}>{text}</Text>
      <Text numberOfLines={1} style={[styles.detail, { textAlign: align }]}>
        {overtimeText(item)}
      </Text>
    </View>
  );
}

/** Under a day: who, and what became of it. */
export const OvertimeHistoryRow = memo(function OvertimeHistoryRow({
  item,
  isLastOne,
  onPressItem,
}: RowProps & { isLastOne: boolean }) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={() => onPressItem(item)}
      style={[styles.row, isLastOne ? styles.last : styles.divided]}
    >
      <Requester item={item} />
      <Decision item={item} align="right" />
      <RowArrow />
    </TouchableOpacity>
  );
});

/** In one person's month: when, and what became of it. Overtime that nobody asked for has no request to open. */
export const StaffOvertimeRow = memo(function StaffOvertimeRow({
  item,
  isFirst,
  isLast,
  onPressItem,
}: RowProps & { isFirst: boolean; isLast: boolean }) {
  // Without a usable start time there is no day, so the date reads '-' and the weekday stays
  // empty.
  const begin = beginOf(item);
  const day = begin ? storeTime(begin) : undefined;
  // This one flag disables the press and hides the arrow together. The arrow's place keeps its
  // width of 20 either way, so the columns line up from row to row.
  const hasRequest = Boolean(item.rolls_extra_request_id);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      disabled={!hasRequest}
      onPress={() => onPressItem(item)}
      style={[styles.row, isFirst && styles.first, isLast && styles.last]}
    >
      <View style={styles.day}>
        <Text style={styles.status}>{day?.format('MM/DD') ?? '-'}</Text>
        <Text style={styles.detail}>{day?.format('(ddd)')}</Text>
      </View>
      <Decision item={item} align="left" />
      <VisualizedWorkTime
        rollsStartTime={item.rolls_start_time}
        rollsEndTime={item.rolls_end_time}
        rollsStatus={item.roll_status || 'normal'}
      />
      <View style={styles.arrowPlace}>{hasRequest && <RowArrow />}</View>
    </TouchableOpacity>
  );
});

/**
 * `staffListLayout` works out scroll offsets from the same `rowHeight`: with 68 and a separator of
 * 1, the row at index 2 starts at 70 + 69 * 2 = 208. A height set here by hand would make those
 * offsets wrong.
 */
const styles = StyleSheet.create({
  row: {
    height: rowHeight,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingLeft: 14,
    paddingRight: 8,
    backgroundColor: Palette.paleGreyFour,
  },
  divided: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Palette.lightPeriwinkle },
  first: { borderTopLeftRadius: 4, borderTopRightRadius: 4 },
  last: { borderBottomLeftRadius: 4, borderBottomRightRadius: 4 },
  wide: { flex: 1 },
  day: { minWidth: 44, marginRight: 12, alignItems: 'center' },
  status: { ...Typography['font-15'], lineHeight: 22, color: '#3a4d61' },
  openMatter: { color: Palette.noticeRed },
  detail: { ...Typography['font-13'], lineHeight: 18, color: Palette.metallicBlue },
  arrowPlace: { width: 20 },
});
