/** The days of a month as the points of a chart. A day's x is its position in the month's list, from 1. */
import { listOf, numberOf, textOf } from '#/core/serverValues';
import type { DailyHistoryStats, DailyStat } from '../../service/home';

export interface DayPoint {
  x: number;
  /** Null leaves a gap. */
  y: number | null;
  date: string;
}

export interface SplitSeries {
  line: DayPoint[];
  /** The edges of the areas over and under the base line. */
  above: DayPoint[];
  below: DayPoint[];
}

export type DailyField = 'amount' | 'count';

export const daysOf = (month: Pick<DailyHistoryStats, 'dailyStats'>): DailyStat[] =>
  listOf(month.dailyStats).map((day) => ({ ...day, date: textOf(day.date) }));

/** One point for each day. With `today` the days after it have no value. */
export function dayPoints(days: readonly DailyStat[], field: DailyField, today?: string): DayPoint[] {
  return days.map(({ date, [field]: value }, index) => {
    const isGap = value === null || value === undefined || (today !== undefined && date > today);
    return { x: index + 1, y: isGap ? null : numberOf(value), date };
  });
}

/** Days to come and days without an amount are gaps. Where the line crosses the base line, both areas get a corner. */
export function splitAtBaseLine(days: readonly DailyStat[], base: number, today: string): SplitSeries {
  const line = dayPoints(days, 'amount', today).map((point) => ({ ...point, y: point.y || null }));
  const above: DayPoint[] = [];
  const below: DayPoint[] = [];
  let before = base;
  for (const point of line) {
    const { x, y } = point;
    if (y === null) {
      above.push(point);
      below.push(point);
      continue;
    }
    const [own, other] = y > base ? [above, below] : [below, above];
    if ((before < base && base < y) || (before > base && base > y)) {
      const thousandths = Math.floor((1000 * (base - before)) / (y - before));
      const crossing = { ...point, x: x - 1 + thousandths / 1000, y: base };
      own.push(crossing);
      other.push(crossing);
    } else {
      other.push({ ...point, y: base });
    }
    own.push(point);
    before = y;
  }
  return { line, above, below };
}

export function shortDate(date: string): string {
  const [, month, day] = date.split('-').map(Number);
  return month && day ? `${month}/${day}` : '';
}

/** Today has a label, and every fifth day from the first. */
export function dayLabel({ x, date }: DayPoint, today: string): string {
  if (date === today) return '오늘';
  return (x - 1) % 5 === 0 ? shortDate(date) : '';
}

/** The entry whose day of the month is today's. */
export const sameDayIn = (days: readonly DailyStat[], today: string) =>
  days.find(({ date }) => date.slice(8, 10) === today.slice(8));

/** Empty when the month before has nothing to compare with. A fall keeps its minus sign. */
export function comparisonText(now: unknown, before: unknown): string {
  const [current, previous] = [numberOf(now), numberOf(before)];
  if (previous === 0) return '';
  const percent = Math.round(((current - previous) * 100) / previous);
  return `전월 동일 대비 ${percent}% ${previous < current ? '증가' : '감소'}`;
}
