/*
 * Draws the rows of a day card: a title, then badges or an arrow, then the lines of the records.
 * `scheduleTitleText` makes the title, `badgesOf` the badges and `RecordLines` the times. A press
 * hands the row's records up in the shorter form of `PressedRecord`.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { isTimeOff } from '#/domain/schedules/kinds';
import { HighlightText } from '#/ui/text/HighlightText';
import { Typography } from '#/ui/theme';
import { RowArrow } from '../../RowArrow';
import { RecordBadge } from '../RecordBadge';
import { RecordLines } from './RecordLines';
import { badgesOf } from './rowChecks';
import { scheduleTitleText } from './scheduleTitle';
import type { PressedRecord, RowRecord, WorkRecordRow } from './workRecordDays';

/**
 * The text arrives with its bold part in double braces, which `HighlightText` sets in the bold
 * style. Rows to come are darker than the others.
 */
function RowTitle({ row, isUnderlined = false }: { row: WorkRecordRow; isUnderlined?: boolean }) {
  const { schedule_title, schedule_start_time, schedule_end_time, schedule_type, schedule_type_detail } = row;
  return (
    <HighlightText
      text={scheduleTitleText(
        schedule_title,
        schedule_start_time,
        schedule_end_time,
        schedule_type,
        schedule_type_detail,
      )}
      style={[styles.title, row.isAfter && styles.upcoming, isUnderlined && styles.underlined]}
      highlightStyle={Typography['font-14-bold']}
    />
  );
}

function pressedRecordOf(record: RowRecord): PressedRecord {
  const { roll_start_time_e: startTime, roll_end_time_e: endTime, rolls_id: rollsId, status } = record;
  // `standardTime` is the clock-in, or the clock-out where the clock-in is null or 0. With
  // neither, it stays empty.
  return { startTime, endTime, rollsId, status, standardTime: startTime || endTime };
}

interface WorkRecordRowViewProps {
  row: WorkRecordRow;
  /** All rows of its day. */
  voListArr: readonly WorkRecordRow[];
  isScheduleManagementOff: boolean;
  onPress: (records: readonly PressedRecord[]) => void;
}

/** A schedule with its records, or a record without one. It answers a press however it looks. */
export function WorkRecordRowView({ row, voListArr, isScheduleManagementOff, onPress }: WorkRecordRowViewProps) {
  // Underline and arrow both need schedule management and exclude each other: the underline is for
  // today and recent rows, the arrow for a row to come that has no records yet.
  const isManaged = !isScheduleManagementOff;
  // A row without records is pressed with an empty list. `badgesOf` never gives the same badge
  // twice, so the badge itself can be the key. Time off gets no record lines, because a day off
  // without records would otherwise be able to read as a missed shift.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={() => onPress(row.rollsVOList.map(pressedRecordOf))}
      style={styles.row}
    >
      <View style={styles.titleLine}>
        <RowTitle row={row} isUnderlined={isManaged && !row.isAfter && (row.isToday || row.isBeforeMonth)} />
        {badgesOf(row, voListArr).map((badge) => (
          <RecordBadge key={badge} badge={badge} />
        ))}
        {isManaged && row.isAfter && row.rollsVOList.length === 0 && <RowArrow />}
      </View>
      {!isTimeOff(row.schedule_type ?? 0) && <RecordLines row={row} />}
    </TouchableOpacity>
  );
}

/** The only line of a day to come on which nothing is planned. */
export function FutureScheduleRow({ row, hasChevron }: { row: WorkRecordRow; hasChevron: boolean }) {
  // A plain view, so unlike the row above it takes no press, even when it shows the arrow.
  return (
    <View style={styles.row}>
      <View style={styles.titleLine}>
        <RowTitle row={row} />
        {hasChevron && <RowArrow />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 1, justifyContent: 'center', gap: 2, paddingVertical: 12, paddingRight: 12 },
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { ...Typography.body2, flex: 1, color: '#738eab' },
  upcoming: { color: '#354d63' },
  underlined: { textDecorationLine: 'underline' },
});
