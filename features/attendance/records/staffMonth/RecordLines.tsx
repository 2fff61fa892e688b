/*
 * Writes a row's records as text, one line each: clock-in, clock-out and the total in brackets. A
 * missing time becomes a red note, and the checks of `rowChecks` decide which of the times and
 * totals that are there turn red as well. An absent row gets one red line instead.
 */
import { StyleSheet, Text } from 'react-native';
import { strings } from '#/core/texts/strings';
import { Palette, Typography } from '#/ui/theme';
import { clockText, hourMinuteFormatter, isNormal } from '../recordTimes';
import { hasDoubtfulTotal, isOffSchedule } from './rowChecks';
import type { RowRecord, WorkRecordRow } from './workRecordDays';

function ClockIn({ record, isOnTime }: { record: RowRecord; isOnTime: boolean }) {
  const time = record.roll_start_time_e;
  // A clock-in of 0 counts as missing, just as null does.
  if (!time) return <Text style={styles.wrong}>{`${strings.checkIn} ${strings.unchecked}`}</Text>;
  return <Text style={!isOnTime && styles.wrong}>{clockText(time)}</Text>;
}

function ClockOut({ record, row }: { record: RowRecord; row: WorkRecordRow }) {
  const time = record.roll_end_time_e;
  if (time) return <Text style={isOffSchedule(record, row) && styles.wrong}>{clockText(time)}</Text>;
  // With no clock-out, the status decides: a normal record is still running, any other lacks its
  // end.
  if (isNormal(record.status)) return <Text style={styles.atWork}>{strings.working}</Text>;
  return <Text style={styles.wrong}>{`${strings.checkOut} ${strings.unchecked}`}</Text>;
}

/** One line for each record of a row. The total on each of them is that of the whole row. */
export function RecordLines({ row }: { row: WorkRecordRow }) {
  if (row.isAbsent) return <Text style={[styles.line, styles.wrong]}>{strings.noRolls}</Text>;
  const total = row.total_adjust_work_minutes ?? 0;
  // `isLate` is read by the record's place in `rollsVOList`, so the two lists must keep the same
  // order. Its entries mean the reverse of the name: false is late, and a missing entry counts as
  // on time.
  return row.rollsVOList.map((record, place) => (
    <Text key={record.rolls_id} style={styles.line}>
      <ClockIn record={record} isOnTime={!row.isLate || row.isLate[place] !== false} />
      {' - '}
      <ClockOut record={record} row={row} />
      {total > 0 && <Text style={hasDoubtfulTotal(row) && styles.wrong}>{` (${hourMinuteFormatter(total)})`}</Text>}
    </Text>
  ));
}

const styles = StyleSheet.create({
  line: { ...Typography.body2, color: Palette.midnight },
  wrong: { color: Palette.noticeRed },
  atWork: { color: Palette.deepSkyBlue },
});
