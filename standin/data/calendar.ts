/** Days and months on a workplace's clock, counted from today. */
import dayjs from 'dayjs';
import timezone from 'dayjs/plugin/timezone';
import utc from 'dayjs/plugin/utc';

dayjs.extend(utc);
dayjs.extend(timezone);

export const minute = 60_000;
export const hour = 60 * minute;

export function onClock(zone: string, time?: number) {
  return dayjs(time).tz(zone);
}

/** YYYY-MM-DD, so many days from today; days gone by are negative. */
export function day(days = 0, zone = 'Asia/Seoul'): string {
  return onClock(zone).add(days, 'day').format('YYYY-MM-DD');
}

/** YYYY-MM, so many months from this one. */
export function month(months = 0, zone = 'Asia/Seoul'): string {
  return onClock(zone).startOf('month').add(months, 'month').format('YYYY-MM');
}

/** The moment when a day's wall clock shows this time. */
export function momentOf(date: string, time: string, zone: string): number {
  return dayjs.tz(`${date} ${time}`, zone).valueOf();
}

export const firstDayOf = (yyyyMm: string) => `${yyyyMm}-01`;
export const lastDayOf = (yyyyMm: string) => dayjs.utc(firstDayOf(yyyyMm)).endOf('month').format('YYYY-MM-DD');

/** Minutes since midnight of a time such as "09:30", or "30:00" on the next day. */
export const minutesOf = (time: string) => Number(time.slice(0, 2)) * 60 + Number(time.slice(3, 5));
