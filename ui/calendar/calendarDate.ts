/**
 * The calendars work in days, not moments: a day is the instant 00:00 UTC of its date, the same number wherever the
 * workplace lies. Only what goes in and comes out is on the workplace's clock.
 */
import { dateFormat, dayjs, storeTime } from '#/core/time';

export const daysInWeek = 7;
const gridDays = 42;

export interface CalendarDate {
  year: number;
  /** 1 to 12. */
  month: number;
  day: number;
  timestamp: number;
  /** "YYYY-MM-DD" */
  dateString: string;
}

/** The day that an instant falls on at the workplace. */
export const dayOf = (instant: number): number => Date.parse(storeTime(instant).format(dateFormat));

/** The first instant of a day at the workplace. */
export const startOfDay = (day: number): number => storeTime(textOfDay(day), dateFormat).startOf('day').valueOf();

/** The last millisecond of a day at the workplace. */
export const endOfDay = (day: number): number => storeTime(textOfDay(day), dateFormat).endOf('day').valueOf();

export const textOfDay = (day: number, format = dateFormat): string => dayjs.utc(day).format(format);

export function calendarDate(timestamp: number): CalendarDate {
  const date = dayjs.utc(timestamp);
  return {
    year: date.year(),
    month: date.month() + 1,
    day: date.date(),
    timestamp,
    dateString: date.format(dateFormat),
  };
}

/** The six weeks that show a month (1 to 12), from the Sunday on or before its first day. */
export function monthGrid(year: number, month: number): CalendarDate[] {
  const first = dayjs.utc(Date.UTC(year, month - 1, 1));
  return Array.from({ length: gridDays }, (_, place) => calendarDate(first.add(place - first.day(), 'day').valueOf()));
}

/** The year on which the year pickers open: that of the applied range, if there is one. */
export const firstYearShown = (startTimestamp: number): number =>
  startTimestamp ? storeTime(startTimestamp).year() : 2018;
