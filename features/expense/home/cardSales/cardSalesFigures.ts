/** What the card-sales card shows in each of its two views, worked out from the replies. */
import { required, textOf } from '#/core/serverValues';
import { wholeAmount } from '#/ui/text/wholeAmount';
import { amountChart, countChart, sampleMonths, type DailyChartData, type TwoMonths } from '../charts/dailyCharts';
import { comparisonText, daysOf, sameDayIn, type DailyField } from '../charts/dailySeries';
import { baseLineOf, cardSalesAxis } from '../charts/valueAxes';
import { unlinkedComparison, type LoadedMonths } from '../cards/twoMonths';

export interface CardSalesFigures {
  isLinked: boolean;
  baseValue: number;
  referenceTime?: string;
  /** Today's figure and its change against the same day of the last month. */
  summaries: Record<DailyField, { figure: string; comparison: string }>;
  charts?: Record<DailyField, DailyChartData>;
  /** Of the amounts' unit. */
  exponent?: number;
}

export const noCardSales: CardSalesFigures = {
  isLinked: false,
  baseValue: 0,
  summaries: {
    amount: { figure: '₩0', comparison: unlinkedComparison },
    count: { figure: '0 건', comparison: unlinkedComparison },
  },
};

function chartsOf(amounts: TwoMonths, counts: TwoMonths) {
  const axis = cardSalesAxis(amounts.current, amounts.previous);
  return { charts: { amount: amountChart(amounts, axis), count: countChart(counts) }, exponent: axis.exponent };
}

/** Throws when a linked gateway's month does not have today in it. */
export function cardSalesFigures(loaded: LoadedMonths, isLinked: boolean): CardSalesFigures {
  const { today } = loaded;
  const referenceTime = textOf(loaded.current?.lastSearchDateTime);
  const sample = sampleMonths(today);
  if (!isLinked) return { ...noCardSales, referenceTime, ...chartsOf(sample, sample) };

  const months = { current: required(loaded.current), previous: required(loaded.previous), today };
  const now = required(daysOf(months.current).find(({ date }) => date === today));
  const before = sameDayIn(daysOf(months.previous), today);
  const baseValue = baseLineOf(months.current);
  return {
    isLinked,
    baseValue,
    referenceTime,
    summaries: {
      amount: { figure: `₩ ${wholeAmount(now.amount)}`, comparison: comparisonText(now.amount, before?.amount) },
      count: { figure: `${wholeAmount(now.count)} 건`, comparison: comparisonText(now.count, before?.count) },
    },
    ...chartsOf(baseValue ? months : sample, months),
  };
}
