/** Days are kept as YYYY-MM-DD on Seoul's clock, which has no summer time, so texts compare as the days do. */
import { addDays } from '../../../data/calendar';

const dayLength = 86_400_000;
const seoulOffset = 9 * 3_600_000;

/** YYYY-MM-DD HH:mm:ss */
export const wallClock = (time = Date.now()) =>
  new Date(time + seoulOffset).toISOString().slice(0, 19).replace('T', ' ');
export const today = () => wallClock().slice(0, 10);

export const isDay = (text: unknown): text is string =>
  typeof text === 'string' && /^\d{4}-\d\d-\d\d$/.test(text) && !Number.isNaN(Date.parse(text));

export const dayNumber = (day: string) => Date.parse(day) / dayLength;
export const daysAgo = (days: number) => addDays(today(), -days);

export const daysFromTo = (first: string, last: string) =>
  Array.from({ length: Math.max(0, dayNumber(last) - dayNumber(first) + 1) }, (_, index) => addDays(first, index));

/** Takes a month or a day in it, and gives YYYY-MM. */
export function addMonths(month: string, months: number): string {
  const first = new Date(`${month.slice(0, 7)}-01`);
  first.setUTCMonth(first.getUTCMonth() + months);
  return first.toISOString().slice(0, 7);
}

export const lastDayIn = (month: string) => addDays(`${addMonths(month, 1)}-01`, -1);

/** The same day of the month in another one, or its last when it is too short. */
export function sameDayIn(month: string, day: string): string {
  const same = month + day.slice(7);
  return same < lastDayIn(month) ? same : lastDayIn(month);
}

/** The sources are read back to this day. */
export const historyStart = () => `${addMonths(today(), -5)}-01`;
