/** The arithmetic of the chart of sales, purchases and receivables by month. */
import { numberOf, textOf } from '#/core/serverValues';
import { Palette } from '#/ui/theme';
import type { MonthlyOperatingStat } from '../../service/home';

export const monthSeries = [
  { key: 'revenue', word: '매출', color: Palette.deepSkyBlue },
  { key: 'purchase', word: '매입', color: Palette.noticeRed },
  { key: 'uncollected', word: '미수', color: Palette.brownGreyFive },
] as const;

export type SeriesKey = (typeof monthSeries)[number]['key'];

/** A list has five months. The first is not drawn: it is only the month before the second. */
export const drawnPositions = [1, 2, 3, 4];
export const lastPosition = 4;

export const amountIn = (month: MonthlyOperatingStat | undefined, key: SeriesKey) => numberOf(month?.[key]?.amount);

export const operatingIncome = (month: MonthlyOperatingStat | undefined) =>
  amountIn(month, 'revenue') - amountIn(month, 'purchase');

export function monthLabel(month: MonthlyOperatingStat | undefined): string {
  const number = Number(textOf(month?.yearMonth).slice(5, 7));
  return number ? `${number}월` : '';
}

export interface MonthScale {
  largest: number;
  /** The ticks count in 10 to the power of this. */
  exponent: number;
  /** From the bottom up. */
  ticks: { value: number; label: string }[];
}

export function monthScale(months: readonly MonthlyOperatingStat[]): MonthScale {
  const amounts = months.flatMap((month) => monthSeries.map(({ key }) => amountIn(month, key)));
  const largest = Math.round(Math.max(0, ...amounts));
  const exponent = String(largest).length - 1;
  const unit = 10 ** exponent;
  const ticks = [0, 33, 66, 100].map((percent) => {
    const units = Math.floor((percent * largest) / (100 * unit));
    return { value: units * unit, label: String(units) };
  });
  return { largest, exponent, ticks };
}

/** As in "240% 증가": the word alone tells the direction. Empty when there was no income to compare with. */
export function incomeChange(before: number, now: number): string {
  if (before === 0) return '';
  return `${Math.round((Math.abs(now - before) * 100) / Math.abs(before))}% ${before <= now ? '증가' : '감소'}`;
}
