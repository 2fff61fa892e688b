/** Stages requests together with the days they fall on. */
import { storeTime } from '#/core/time';
import { isTimeOff } from '#/domain/schedules/kinds';
import { rememberResults } from '../rememberResults';
import { hourAndMinute, overlaps } from '../scheduleTime';
import type { ScheduleCreateRequest, StagedSchedule, StagingDatabase } from './schema';

/** The shift on one weekday of every week of a span, by the wall clock also where the clocks change. */
function weeklyShifts(first: number, last: number, weekday: number, start: string, end: string) {
  const shifts: { startTime: number; endTime: number }[] = [];
  for (let week = storeTime(first); week.valueOf() < last; week = week.add(1, 'week')) {
    // Days beyond the month's and hours beyond the day's roll over.
    const day = [week.year(), week.month(), week.date() - week.day() + weekday];
    const at = (time: string) => storeTime([...day, ...hourAndMinute(time)]).valueOf();
    shifts.push({ startTime: at(start), endTime: at(end) });
  }
  return shifts;
}

type Booking = Pick<StagedSchedule, 'storeId' | 'userId' | 'scheduleType' | 'startTime' | 'endTime'>;

const dayLength = 24 * 60 * 60_000;

/** Who is booked when, filed by day: a new shift is compared with its neighbours only. */
class Bookings {
  private readonly byDay = new Map<string, Booking[]>();

  private keysOf({ storeId, userId, scheduleType, startTime, endTime }: Booking): string[] {
    const first = Math.floor(startTime / dayLength);
    const length = Math.max(1, Math.floor(endTime / dayLength) - first + 1);
    return Array.from({ length }, (_, day) => `${storeId} ${userId} ${isTimeOff(scheduleType)} ${first + day}`);
  }

  add(booking: Booking): void {
    for (const key of this.keysOf(booking)) this.byDay.set(key, [...(this.byDay.get(key) ?? []), booking]);
  }

  /** Work and time off may lie on top of each other. */
  hasRoomFor(booking: Booking): boolean {
    return !this.keysOf(booking)
      .flatMap((key) => this.byDay.get(key) ?? [])
      .some((other) => overlaps(booking.startTime, booking.endTime, other.startTime, other.endTime));
  }
}

/** To be called inside a write. Gives the number of days that were staged. */
export function stageRequests({ tables }: StagingDatabase, requests: readonly ScheduleCreateRequest[]): number {
  const createdAt = Date.now();
  const shiftsOf = rememberResults(weeklyShifts);
  const bookings = new Bookings();
  for (const storeId of new Set(requests.map(({ store_id }) => store_id))) {
    for (const row of tables.Schedule.select({ storeId })) bookings.add(row);
  }

  let count = 0;
  for (const request of requests) {
    const { repeat_start_date: first, repeat_end_date: last, repeat_day, start_time, end_time } = request;
    if (!(first < last)) continue;
    const shared = {
      storeId: request.store_id,
      userId: request.user_id,
      name: request.name,
      color: request.color,
      startTimeText: start_time,
      endTimeText: end_time,
      scheduleType: request.schedule_type,
      holidayType: request.holiday_type,
      createdAt,
    };
    const repetition = { dayOfWeek: repeat_day, scheduleStartTime: first, scheduleEndTime: last };
    const { id: requestId } = tables.ScheduleRequest.add({ ...shared, ...repetition, scheduleTemplateId: 0 });

    const shifts = repeat_day
      .split(',')
      .filter(Boolean)
      .flatMap((number) => shiftsOf(first, last, Number(number) - 1, start_time, end_time))
      .sort((a, b) => a.startTime - b.startTime);
    for (const shift of shifts) {
      const row = { ...shared, ...shift, requestId, scheduleTemplateId: request.template_id };
      if (shift.startTime >= last || !bookings.hasRoomFor(row)) continue;
      bookings.add(tables.Schedule.add(row));
      count += 1;
    }
  }
  return count;
}
