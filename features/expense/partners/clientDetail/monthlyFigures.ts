/** The arithmetic of a client's chart. */
import { listOf, numberOf, textOf } from '#/core/serverValues';
import type { MonthlyOperatingStat } from '../../frame/service/home';

export interface MonthFigures {
  label: string;
  revenue: number;
  purchase: number;
  uncollected: number;
}

/** Four are drawn; the one before them is only compared with. */
const monthCount = 5;

/** The oldest first. Without all five there is no chart. */
export function monthsOf(monthlyStats: readonly MonthlyOperatingStat[] | null | undefined): MonthFigures[] | undefined {
  const stats = listOf(monthlyStats);
  if (stats.length < monthCount) return undefined;
  return stats.slice(-monthCount).map(({ yearMonth, revenue, purchase, uncollected }) => {
    const month = /^\d{4}\D?(\d\d?)/.exec(textOf(yearMonth))?.[1];
    return {
      label: month ? `${Number(month)}월` : '',
      revenue: numberOf(revenue?.amount),
      purchase: numberOf(purchase?.amount),
      uncollected: numberOf(uncollected?.amount),
    };
  });
}

const units = ['원', '십원', '백원', '천원', '만원', '십만원', '백만원', '천만원', '일억원', '십억원', '백억원'];

/** The ticks are whole multiples of the largest amount's leading place, so that one digit labels each. */
export function scaleOf(months: readonly MonthFigures[]) {
  const largest = Math.round(
    Math.max(0, ...months.flatMap(({ revenue, purchase, uncollected }) => [revenue, purchase, uncollected])),
  );
  const places = String(largest).length - 1;
  const unit = 10 ** places;
  const digits = [0, 0.33, 0.66, 1].map((share) => Math.floor((share * largest) / unit));
  return {
    largest,
    ticks: [...new Set(digits)].map((digit) => ({ value: digit * unit, label: String(digit) })),
    unitLine: units[places] ? `단위: ${units[places]}` : '',
  };
}

export const profitOf = ({ revenue, purchase }: MonthFigures) => revenue - purchase;

/** Empty after a month without profit or loss, of which no percentage can be taken. */
export function comparisonLine(month: MonthFigures, monthBefore: MonthFigures): string {
  const [profit, before] = [profitOf(month), profitOf(monthBefore)];
  if (before === 0) return '';
  const percentage = Math.round(Math.abs((profit - before) / before) * 100);
  return `${month.label} 영업이익 : 전월대비 ${percentage}% ${before <= profit ? '증가' : '감소'}`;
}
