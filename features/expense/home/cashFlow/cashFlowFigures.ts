/** What the cash-flow card shows, worked out from the replies. */
import { listOf, numberOf, required, textOf } from '#/core/serverValues';
import type { Dayjs } from '#/core/time';
import { wholeAmount } from '#/ui/text/wholeAmount';
import { amountChart, sampleMonths, type DailyChartData, type TwoMonths } from '../charts/dailyCharts';
import { comparisonText, daysOf, sameDayIn } from '../charts/dailySeries';
import { baseLineOf, cashFlowAxis } from '../charts/valueAxes';
import type { PlannedWithdrawal, TodayWithdrawalPlan } from '../../service/home';
import type { LinkedFinanceAccount } from '../../service/sources';
import { unlinkedComparison, type LoadedMonths } from '../cards/twoMonths';

export interface CashFlowFigures {
  isLinked: boolean;
  /**
   * 0 means that no base line is set. For a linked bank this makes the editor open by itself.
   */
  baseValue: number;
  balance: string;
  comparison: string;
  accountLine: string;
  referenceTime?: string;
  /**
   * Missing in noCashFlow, so the chart's area stays empty before the first load. cashFlowFigures
   * fills in the chart and the exponent on both of its paths.
   */
  chart?: DailyChartData;
  exponent?: number;
}

export const noCashFlow: CashFlowFigures = {
  isLinked: false,
  baseValue: 0,
  balance: '₩0',
  comparison: unlinkedComparison,
  accountLine: '',
};

/** The first institution's first account, and how many more there are. */
export function accountLineOf(linked: readonly LinkedFinanceAccount[] | null | undefined): string {
  const institutions = listOf(linked);
  // Counts over all institutions, while the line names just one account. Three accounts in all add
  // 외 2개 to the name of the first, and a single one adds nothing.
  const total = institutions.flatMap(({ accountList }) => listOf(accountList)).length;
  const [account] = listOf(institutions[0]?.accountList);
  const words = account ? [institutions[0]?.financeName, account.accountNumber, account.accountName] : [];
  return words.map(textOf).join(' ') + (total > 1 ? ` 외 ${total - 1}개` : '');
}

/**
 * The chart and the exponent have to come from the same axis, because the exponent decides the
 * unit written above the chart.
 */
function chartOf(months: TwoMonths) {
  const axis = cashFlowAxis(months.current, months.previous);
  return { chart: amountChart(months, axis), exponent: axis.exponent };
}

/**
 * There are three outcomes. Without a link, the fixed texts stand beside a sample chart. With a
 * link but no base line, the balance is real and the chart still a sample. With both, everything
 * comes from the replies.
 */
export function cashFlowFigures(
  loaded: LoadedMonths,
  isLinked: boolean,
  accounts: readonly LinkedFinanceAccount[] | null,
): CashFlowFigures {
  const { today } = loaded;
  const referenceTime = textOf(loaded.current?.lastSearchDateTime);
  // Has to return before the calls of required below, since an unlinked source may have sent no
  // months at all. The reference time is kept even so.
  if (!isLinked) return { ...noCashFlow, referenceTime, ...chartOf(sampleMonths(today)) };

  const [current, previous] = [required(loaded.current), required(loaded.previous)];
  // Both months are searched with the same date of today, so that the comparison sets like days
  // against each other. A day that is not found goes to numberOf as undefined.
  const [now, before] = [current, previous].map((month) => numberOf(sameDayIn(daysOf(month), today)?.amount));
  const baseValue = baseLineOf(current);
  // An amount of 0 for today leaves the comparison empty instead of comparing nothing with last
  // month.
  return {
    isLinked,
    baseValue,
    referenceTime,
    balance: `₩ ${wholeAmount(current.lastDateBalance)}`,
    comparison: now ? comparisonText(now, before) : '',
    accountLine: accountLineOf(accounts),
    ...chartOf(baseValue ? { current, previous, today } : sampleMonths(today)),
  };
}

/**
 * Once 'sync' is ruled out, TypeScript knows that an item has the fields of PlannedWithdrawal.
 */
export type WithdrawalItem =
  { key: 'sync'; description: string; date: number } | ({ key: 'cash' | 'payroll' } & PlannedWithdrawal);

/** The offer to link the payroll always comes first. */
export function withdrawalItems(plan: Partial<TodayWithdrawalPlan> | null, today: Dayjs): WithdrawalItem[] {
  // Day.js counts months from 0, hence the 1 added: in March month() is 2 and the text begins with
  // 3월. The key is written after the spread, so a field of that name in an entry cannot replace
  // it. Without a plan the offer is the only item.
  return [
    { key: 'sync', description: `${today.month() + 1}월 귀속 급여(출금)`, date: today.date() },
    ...listOf(plan?.dailyCashWithdrawList).map((entry) => ({ ...entry, key: 'cash' as const })),
    ...listOf(plan?.dailyPayrollAmountList).map((entry) => ({ ...entry, key: 'payroll' as const })),
  ];
}
