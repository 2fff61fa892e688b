/** What a chart of days draws, put together from the figures of this month and the last. */
import { numberOf } from '#/core/serverValues';
import { wholeAmount } from '#/ui/text/wholeAmount';
import type { DailyHistoryStats } from '../../service/home';
import { dayPoints, daysOf, shortDate, splitAtBaseLine, type DayPoint, type SplitSeries } from './dailySeries';
import { countLabels, type AmountAxis, type AxisLabel } from './valueAxes';

export type MonthOfDays = Omit<DailyHistoryStats, 'lastDateBalance' | 'lastSearchDateTime'>;

export interface TwoMonths<Month = MonthOfDays> {
  current: Month;
  previous: Month;
  /** YYYY-MM-DD */
  today: string;
}

export interface DailyChartData extends SplitSeries {
  previous: DayPoint[];
  labels: AxisLabel[];
  /** Where the day axis stands and the areas begin. */
  base: number;
  /** The values at the bottom and the top of the plot. */
  domain: [number, number];
  today: string;
}

const sampleDates = [
  ...[21, 22, 23, 24, 25, 26, 27, 28, 29].map((day) => `2024-02-${day}`),
  ...[1, 2, 3, 4, 5].map((day) => `2024-03-0${day}`),
];

/** Gives a chart its axes while there is no source or no base line. It has no figure for any day. */
export const CashFlowSample: MonthOfDays = {
  dailyStats: sampleDates.map((date) => ({ date })),
  maxValue: 3_533_420,
  minValue: 350_000,
  maxCount: 4,
  statisticsMedianValue: 0,
};

export const sampleMonths = (today: string): TwoMonths => ({
  current: CashFlowSample,
  previous: CashFlowSample,
  today,
});

const valuesOf = (points: readonly DayPoint[]) => points.flatMap(({ y }) => y ?? []);

/** The labels are rounded down, so a day can lie beyond them: the plot reaches it. In its middle is the base line. */
export function amountChart(months: TwoMonths, { labels, base }: AmountAxis): DailyChartData {
  const split = splitAtBaseLine(daysOf(months.current), base, months.today);
  // The server may send 0 for a day without an amount. Where no label is that low, such a day would stretch the plot.
  const reachesZero = labels.some(({ value }) => value <= 0);
  const previous = dayPoints(daysOf(months.previous), 'amount').map((point) =>
    reachesZero ? point : { ...point, y: point.y || null },
  );
  const values = [...labels.map(({ value }) => value), ...valuesOf(split.line), ...valuesOf(previous)];
  const reach = Math.max(1, ...values.map((value) => Math.abs(value - base)));
  return { ...split, previous, labels, base, domain: [base - reach, base + reach], today: months.today };
}

export function countChart({ current, previous, today }: TwoMonths): DailyChartData {
  const line = dayPoints(daysOf(current), 'count', today);
  const before = dayPoints(daysOf(previous), 'count');
  const largest = Math.max(numberOf(current.maxCount), numberOf(previous.maxCount));
  const top = Math.max(1, largest, ...valuesOf(line), ...valuesOf(before));
  return {
    line,
    above: line,
    below: [],
    previous: before,
    labels: countLabels(largest),
    base: 0,
    domain: [0, top],
    today,
  };
}

/** For screen readers: the base line, each day of this month, and the range of the last. */
export function chartInWords({ line, previous, base }: DailyChartData, unit: '원' | '건'): string {
  const figure = (value: number) => `${wholeAmount(value)}${unit}`;
  const days = line.flatMap(({ date, y }) => (y === null ? [] : `${shortDate(date)} ${figure(y)}`));
  const before = valuesOf(previous);
  const sentences = [
    base !== 0 && `기준액 ${figure(base)}`,
    `이번달 ${days.join(', ') || '내역 없음'}`,
    before.length > 0 && `지난달 최저 ${figure(Math.min(...before))}, 최고 ${figure(Math.max(...before))}`,
  ];
  return sentences.filter(Boolean).join('. ');
}
