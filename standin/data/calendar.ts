/** Days and months on a workplace's clock, counted from today. */
import dayjs, { type Dayjs } from 'dayjs';
import timezone from 'dayjs/plugin/timezone';
import utc from 'dayjs/plugin/utc';

dayjs.extend(utc);
dayjs.extend(timezone);

export const minute = 60_000;
export const hour = 60 * minute;

/** Asking for a zone's time is slow, and every fresh set of data asks the same thousands of times. */
function remembering<Answer>() {
  const answers = new Map<string, Answer>();
  return (question: string, find: () => Answer): Answer => {
    if (answers.size > 50_000) answers.clear();
    if (!answers.has(question)) answers.set(question, find());
    return answers.get(question)!;
  };
}

const knownClock = remembering<Dayjs>();
const knownMoment = remembering<number>();

export function onClock(zone: string, time = Date.now()): Dayjs {
  return knownClock(`${zone} ${time}`, () => dayjs(time).tz(zone));
}

/** No day begins in the middle of a minute. */
const thisMinute = () => Date.now() - (Date.now() % minute);

/** YYYY-MM-DD, so many days from today; days gone by are negative. */
export function day(days = 0, zone = 'Asia/Seoul'): string {
  return onClock(zone, thisMinute()).add(days, 'day').format('YYYY-MM-DD');
}

/** YYYY-MM, so many months from this one. */
export function month(months = 0, zone = 'Asia/Seoul'): string {
  return onClock(zone, thisMinute()).startOf('month').add(months, 'month').format('YYYY-MM');
}

/** The moment when a day's wall clock shows this time. */
export function momentOf(date: string, time: string, zone: string): number {
  return knownMoment(`${zone} ${date} ${time}`, () => dayjs.tz(`${date} ${time}`, zone).valueOf());
}

export const addDays = (date: string, days: number) =>
  new Date(Date.parse(date) + days * 24 * hour).toISOString().slice(0, 10);

export const firstDayOf = (yyyyMm: string) => `${yyyyMm}-01`;
export const lastDayOf = (yyyyMm: string) => dayjs.utc(firstDayOf(yyyyMm)).endOf('month').format('YYYY-MM-DD');

/** Minutes since midnight of a time such as "09:30", or "30:00" on the next day. */
export const minutesOf = (time: string) => Number(time.slice(0, 2)) * 60 + Number(time.slice(3, 5));
