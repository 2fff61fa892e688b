/** Days, weeks and times of day as schedules count them, all on the workplace's clock. */
import { storeTime, type Dayjs, type TimeValue } from '#/core/time';

/** Schedules can be edited from the first day of last month on. */
export const editFloor = () => storeTime().startOf('month').subtract(1, 'month').valueOf();

/** The first instant of the Sunday on or before a day, in whatever language the app is shown. */
export const sundayOf = (time: Dayjs) => time.subtract(time.day(), 'day').startOf('day');

export const weekKeyFormat = 'YYYYMMDD';
export const weekKey = (sunday: TimeValue) => storeTime(sunday).format(weekKeyFormat);
export const endOfWeek = (sunday: TimeValue) => storeTime(sunday).add(6, 'day').endOf('day').valueOf();

export const endsOnLaterDay = (start: Dayjs, end: Dayjs) => end.format(weekKeyFormat) > start.format(weekKeyFormat);

export function hourAndMinute(time: string): [hour: number, minute: number] {
  const [hour, minute] = time.split(':');
  return [Number(hour), Number(minute)];
}

export const joinTimes = (start: string, end: string) => `${start}-${end}`;

export function splitTimes(time: string): [start: string, end: string] {
  const [start = '', end = ''] = time.split('-');
  return [start, end];
}

/** "22:00-26:30" for a shift that ends at half past two the next morning. */
export function shiftTimes(startTime: number, endTime: number): string {
  const [start, end] = [storeTime(startTime), storeTime(endTime)];
  const endHour = endsOnLaterDay(start, end) ? end.hour() + 24 : end.format('HH');
  return joinTimes(start.format('HH:mm'), `${endHour}:${end.format('mm')}`);
}

/** Shifts that only touch overlap too. */
export const overlaps = (start: number, end: number, otherStart: number, otherEnd: number) =>
  otherStart <= end && otherEnd >= start;
