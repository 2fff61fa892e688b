/** A change request in words: the schedule as it is, and as it is asked for. */
import { REQUEST_ACTION, type ScheduleChangeRequest, type ScheduleKinds } from '#/api/clients/schedules';
import { textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { storeTime } from '#/core/time';
import { HOLIDAY_TYPE, isTimeOff } from '#/domain/schedules/kinds';

interface Period {
  start_time: number | null;
  end_time: number | null;
}

type TitledPeriod = Period & { schedule_title: string | null };

/**
 * A time of null or 0 becomes an empty text, so a period without an end reads '09:00 - '.
 */
const clockTime = (time: number | null) => (time ? storeTime(time).format('HH:mm') : '');
const hoursOf = ({ start_time, end_time }: Period) => `${clockTime(start_time)} - ${clockTime(end_time)}`;

/**
 * With a title the hours go into brackets, as in 'Morning (09:00 - 18:00)'; without one they stand
 * alone.
 */
export function getWorkScheduleTitle(schedule: TitledPeriod): string {
  const title = textOf(schedule.schedule_title);
  return title ? `${title} (${hoursOf(schedule)})` : hoursOf(schedule);
}

/**
 * Start and end are each compared with their own day, so a period from one midnight to the end of
 * the third day counts as all day too.
 */
export function isAllDayOff({ start_time, end_time }: Period): boolean {
  if (!start_time || !end_time) return false;
  // For an end on 5 May this is 23:59:59.999, and 999 less is 23:59:59.000; both are accepted
  // below.
  const endOfDay = storeTime(end_time).endOf('day').valueOf();
  // Some writers leave the milliseconds out.
  return start_time === storeTime(start_time).startOf('day').valueOf() && [endOfDay, endOfDay - 999].includes(end_time);
}

export const getDayOffTimeString = (period: Period) => (isAllDayOff(period) ? strings.allDay : hoursOf(period));

/**
 * The empty text for anything but time off is a signal: titleOf falls back to the work title on
 * it.
 */
export function getDayOffTitle(schedule: TitledPeriod & ScheduleKinds): string {
  if (!isTimeOff(schedule.schedule_type)) return '';
  const pay = schedule.holiday_type === HOLIDAY_TYPE.unPaid ? strings.unpaid : strings.paid;
  const details = [textOf(schedule.schedule_title), pay].filter(Boolean).join(', ');
  return `${strings.dayOff} (${getDayOffTimeString(schedule)}  |  ${details})`;
}

const titleOf = (schedule: TitledPeriod & ScheduleKinds) => getDayOffTitle(schedule) || getWorkScheduleTitle(schedule);

export function getBeforeScheduleTitle(request: ScheduleChangeRequest): string | undefined {
  if (request.request_action === REQUEST_ACTION.add) return undefined;
  // The old values take the names that titleOf reads. They have to come after the spread, or the
  // request's own title would win; the kind of schedule stays that of the request.
  const { old_schedule_title: schedule_title, old_start_time: start_time, old_end_time: end_time } = request;
  return titleOf({ ...request, schedule_title, start_time, end_time });
}

export function getAfterScheduleTitle(request: ScheduleChangeRequest): string | undefined {
  if (request.request_action === REQUEST_ACTION.delete) return undefined;
  // Only the times are swapped here; the title is the request's own.
  return titleOf({ ...request, start_time: request.new_start_time, end_time: request.new_end_time });
}
