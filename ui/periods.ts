import { dayjs } from '#/core/time';

type Moment = number | Date;

/** The days from start to end, both included, written in the format. Days are those of UTC. */
export function getDates(start: Moment, end: Moment, format: string): string[] {
  const days: string[] = [];
  const last = dayjs.utc(end);
  for (let day = dayjs.utc(start); !day.isAfter(last); day = day.add(1, 'day')) days.push(day.format(format));
  return days;
}

/** The number of whole weeks between two dates, plus one. */
export function getWeeks(start: Moment, end: Moment): number {
  return Math.abs(dayjs(end).diff(start, 'week')) + 1;
}
