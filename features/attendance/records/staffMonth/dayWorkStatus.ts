/** What a day of a staff member's calendar was, or is to be. */
import type { StaffScheduleElement, WorkRecord } from '#/api/clients/staffSchedules';
import { textOf } from '#/core/serverValues';
import { isTimeOff } from '#/domain/schedules/kinds';
import { dateOf } from '../recordTimes';

export const DayWorkStatus = {
  off: 0,
  worked: 1,
  scheduled: 2,
  overtime: 3,
  absent: 4,
  annualLeave: 5,
  halfDay: 6,
  quarterDay: 7,
  halfDayWorked: 8,
  quarterDayWorked: 9,
  /** A cell of the grid that lies outside the period. */
  filler: 10,
} as const;

export type DayWorkStatus = (typeof DayWorkStatus)[keyof typeof DayWorkStatus];

/** Only a template's name tells the kind of time off. A quarter day's word holds a half day's, so it is tried first. */
const words = { annualLeave: '연차', quarterDay: '반반차', halfDay: '반차', dayOff: '휴무' };

type Schedules = readonly StaffScheduleElement[];

const isNamed = (schedule: StaffScheduleElement, word: string) =>
  textOf(schedule.schedule_template_name).includes(word);

const hasLeave = (schedules: Schedules, word: string) =>
  schedules.some((schedule) => isTimeOff(schedule.schedule_type) && isNamed(schedule, word));

const workedStatus = (records: readonly WorkRecord[]) =>
  records.some((record) => record.extra_work_time > 0) ? DayWorkStatus.overtime : DayWorkStatus.worked;

function statusWithoutRecords(schedules: Schedules, now: number): DayWorkStatus {
  if (hasLeave(schedules, words.annualLeave)) return DayWorkStatus.annualLeave;
  if (hasLeave(schedules, words.quarterDay)) return DayWorkStatus.quarterDay;
  if (hasLeave(schedules, words.halfDay)) return DayWorkStatus.halfDay;
  const isOff = schedules.some((schedule) => isTimeOff(schedule.schedule_type) || isNamed(schedule, words.dayOff));
  if (isOff) return DayWorkStatus.off;
  const today = dateOf(now);
  return schedules.some(({ schedule_date }) => schedule_date < today) ? DayWorkStatus.absent : DayWorkStatus.scheduled;
}

function statusWithRecords(schedules: Schedules): DayWorkStatus {
  if (hasLeave(schedules, words.quarterDay)) return DayWorkStatus.quarterDayWorked;
  if (hasLeave(schedules, words.halfDay)) return DayWorkStatus.halfDayWorked;
  return workedStatus(schedules.flatMap(({ rolls }) => rolls ?? []));
}

/**
 * An empty list of the server's counts as being there, null does not. Records without a schedule count only where the
 * list of schedules is null.
 */
export function classifyDayWorkStatus(
  schedules: Schedules | null,
  unscheduledRecords: readonly WorkRecord[] | null,
  now = Date.now(),
): DayWorkStatus {
  if (!schedules) return unscheduledRecords ? workedStatus(unscheduledRecords) : DayWorkStatus.off;
  return schedules.some(({ rolls }) => rolls) ? statusWithRecords(schedules) : statusWithoutRecords(schedules, now);
}
