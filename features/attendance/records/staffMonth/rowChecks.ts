/** What is doubtful about a row of a day card, so that the owner looks at it before wages are worked out. */
import type { Badge } from '../RecordBadge';
import { fullDay, isSameDate } from '../recordTimes';
import type { RowRecord, WorkRecordRow } from './workRecordDays';

/** In milliseconds. A shorter record that crosses midnight was made by mistake, and its dates are not doubted. */
const shortestCheckedLength = 86_400;

export const isNoSchedule = (row: WorkRecordRow) => !row.schedule_element_id && !row.schedule_id;

/** A missing time counts as 0. */
const timesOf = (record: RowRecord) => ({ start: record.roll_start_time_e ?? 0, end: record.roll_end_time_e ?? 0 });

function runsInto(other: RowRecord, own: RowRecord): boolean {
  const [their, { start, end }] = [timesOf(other), timesOf(own)];
  const isInside = (time: number) => start < time && time < end;
  return (their.start < start && their.end > end) || isInside(their.start) || isInside(their.end);
}

function overlapsAnotherRow(row: WorkRecordRow, rowsOfDay: readonly WorkRecordRow[]): boolean {
  const others = rowsOfDay.filter((other) => other !== row).flatMap(({ rollsVOList }) => rollsVOList);
  return others.some((other) => row.rollsVOList.some((own) => runsInto(other, own)));
}

function startsDuringAnother(records: readonly RowRecord[]): boolean {
  const times = records.map(timesOf);
  return times.some((one) =>
    times.some((other) => other !== one && other.start > 0 && other.start <= one.start && one.start <= other.end),
  );
}

function liesOnScheduledDates(record: RowRecord, row: WorkRecordRow): boolean {
  const { start, end } = timesOf(record);
  return isSameDate(start, row.schedule_start_time) && isSameDate(end, row.schedule_end_time);
}

function crossesDatesUnexpectedly(record: RowRecord, row: WorkRecordRow): boolean {
  const { start, end } = timesOf(record);
  const length = end - start;
  if (!end || isSameDate(start, end) || length < shortestCheckedLength) return false;
  if (isNoSchedule(row)) return true;
  // A night shift that was worked as planned.
  if (length < fullDay && liesOnScheduledDates(record, row)) return false;
  const scheduledLength = (row.schedule_end_time ?? 0) - (row.schedule_start_time ?? 0);
  return scheduledLength <= length || !isSameDate(end, row.schedule_end_time);
}

/** Where the dates are in doubt, nobody is called late. */
export function badgesOf(row: WorkRecordRow, rowsOfDay: readonly WorkRecordRow[]): Badge[] {
  const badges: Badge[] = row.isAbsent ? ['absence'] : [];
  const needsDateCheck =
    overlapsAnotherRow(row, rowsOfDay) ||
    startsDuringAnother(row.rollsVOList) ||
    row.rollsVOList.some((record) => crossesDatesUnexpectedly(record, row));
  if (needsDateCheck) badges.push('dateCheck');
  else if (row.isLate && row.isLate.includes(false)) badges.push('late');
  return badges;
}

/** Whether a record's clock-out does not fit the row's schedule. */
export function isOffSchedule(record: RowRecord, row: WorkRecordRow): boolean {
  const { start, end } = timesOf(record);
  return !isNoSchedule(row) && (start >= end || !liesOnScheduledDates(record, row));
}

export function hasDoubtfulTotal(row: WorkRecordRow): boolean {
  return row.isAbsent || row.isWarningMinWorkingTime || row.rollsVOList.some((record) => !record.roll_start_time_e);
}
