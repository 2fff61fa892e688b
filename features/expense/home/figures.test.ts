/*
 * Checks what the cards of the expense home show and what they ask the server for. The first tests
 * hand two loaded months straight to the figure functions and read the texts and charts that come
 * back. The later ones run the loaders and hooks against a mocked service and look at the
 * arguments of its calls. A fake clock is set just where the request depends on the date.
 */
import { act } from '@testing-library/react-native';
import { UnreadableReply } from '#/core/serverValues';
import { storeTime } from '#/core/time';
import { renderSceneHook } from '#/testing/scene';
import {
  getCostChartData,
  getTodayChartData,
  postMinimumCashBase,
  type DailyHistoryStats,
  type TodayWithdrawalPlan,
} from '../service/home';
import type { LinkedFinanceAccount } from '../service/sources';
import { loadTwoMonths } from './cards/twoMonths';
import { useBaseLine } from './cards/useBaseLine';
import { cardSalesFigures } from './cardSales/cardSalesFigures';
import { accountLineOf, cashFlowFigures, withdrawalItems } from './cashFlow/cashFlowFigures';
import { useSalesPurchase } from './salesPurchase/useSalesPurchase';

// No request leaves the tests. Each test that reaches the service sets the answer it needs.
jest.mock('../service/home');

/**
 * A month with a single day. The count is a hundredth of the amount, so 1500 gives 15, and a null
 * amount gives a null count. The median defaults to 0, which stands for having no base line.
 */
const month = (date: string, amount: number | null, statisticsMedianValue = 0): DailyHistoryStats => ({
  dailyStats: [{ date, amount, count: amount && amount / 100 }],
  statisticsMedianValue,
  lastDateBalance: 77_000,
  maxValue: 2000,
  minValue: 1000,
  maxCount: 20,
  lastSearchDateTime: null,
});
/**
 * June has a 30th as well, so the comparison by day of the month finds a partner. Tests for a
 * missing partner move to the 31st or the 1st.
 */
const today = '2024-07-30';
const months = { today, current: month(today, 1500), previous: month('2024-06-30', 1000) };

const bank = (...numbers: string[]) =>
  ({
    financeName: '국민은행',
    accountList: numbers.map((accountNumber) => ({ accountNumber, accountName: '통장' })),
  }) as LinkedFinanceAccount;

// The first account is named and the others are counted over all banks: one and two accounts give
// 외 2개. If the first bank has no account the name stays empty, while the count is still one less
// than the total.
test.each([
  [[], ''],
  [[bank('1')], '국민은행 1 통장'],
  [[bank('1'), bank('2', '3')], '국민은행 1 통장 외 2개'],
  [[bank(), bank('2', '3')], ' 외 1개'],
])('the account line, case %#', (banks, line) => {
  expect(accountLineOf(banks)).toBe(line);
});

// The median is 0 here, so both amount charts take the 14 days of the sample, which have no
// values. The balance, the comparison and the count chart still come from the loaded month, hence
// 15 as the first count.
test('without a base line only the amounts’ axes come from the sample', () => {
  const cash = cashFlowFigures(months, true, []);
  expect(cash).toMatchObject({ balance: '₩ 77,000', comparison: '전월 동일 대비 50% 증가' });
  expect(cash.chart?.line.map(({ y }) => y)).toEqual(Array(14).fill(null));

  const { summaries, charts } = cardSalesFigures(months, true);
  expect([summaries.amount.figure, summaries.count.figure]).toEqual(['₩ 1,500', '15 건']);
  expect([charts?.amount.line.length, charts?.count.line[0]?.y]).toEqual([14, 15]);
});

// The months hold a balance of 77,000 in the first case and are null in the second. Both must give
// zeros without an error.
test('a source that is not linked shows zeros whatever came', () => {
  expect(cashFlowFigures(months, false, [bank('1')]).balance).toBe('₩0');
  expect(cardSalesFigures({ today, current: null, previous: null }, false).summaries.count.figure).toBe('0 건');
});

// June has no 31st, and its last day must not stand in for it.
test('on a day that the last month lacks there is no comparison', () => {
  const longer = { ...months, today: '2024-07-31', current: month('2024-07-31', 1500, 1200) };
  expect(cashFlowFigures(longer, true, []).comparison).toBe('');
  expect(cardSalesFigures(longer, true).summaries.count.comparison).toBe('');
});

// A missing balance means that nothing is known, while a day without card sales is a real 0, so 0
// after 1000 is a fall of 100%.
test('no balance today is no fall, but no card sales today is', () => {
  const empty = { ...months, current: month(today, null, 1200) };
  expect(cashFlowFigures(empty, true, []).comparison).toBe('');
  expect(cardSalesFigures(empty, true).summaries.amount).toEqual({
    figure: '₩ 0',
    comparison: '전월 동일 대비 -100% 감소',
  });
});

// The month holds just 30 July, so there is no entry for 1 August. The call is wrapped in a
// function so that `expect` can catch what it throws.
test('card sales of a month without today are not shown', () => {
  expect(() => cardSalesFigures({ ...months, today: '2024-08-01' }, true)).toThrow(UnreadableReply);
});

describe('on a day that the last month lacks', () => {
  // Months count from 0 here, so this is 31 March. Setting a date's month back by one from there
  // would overflow from 31 February into March.
  beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 2, 31, 12) }));
  afterEach(() => jest.useRealTimers());

  test('the whole of the last month is asked for, and then of this one', async () => {
    // Each answer is the start date that was asked for, so the result shows which request ended up
    // as which month.
    jest.mocked(getTodayChartData).mockImplementation(async (from) => ({ success: true, response: from as never }));
    const loaded = { previous: '2024-02-01', current: '2024-03-01', today: '2024-03-31' };
    expect(await loadTwoMonths('CARD', '7')).toEqual(loaded);
    expect(jest.mocked(getTodayChartData).mock.calls).toEqual([
      ['2024-02-01', '2024-02-29', 'CARD', '7'],
      ['2024-03-01', '2024-03-31', 'CARD', '7'],
    ]);
  });

  // The request fails on purpose, as just its argument matters: the current month, asked for once,
  // even on the 31st.
  test('the analysis of sales ends with this month', async () => {
    jest.mocked(getCostChartData).mockRejectedValue('failed');
    await renderSceneHook(() => useSalesPurchase(false));
    expect(jest.mocked(getCostChartData).mock.calls).toEqual([['2024-03']]);
  });
});

test('a base line is saved for its own chart', async () => {
  jest.mocked(postMinimumCashBase).mockResolvedValue({ success: true, response: null });
  const load = { value: { isLinked: true, baseValue: 1200 }, reload: async () => undefined };
  const baseLine = await renderSceneHook(() => useBaseLine('CARD', load));
  await act(async () => baseLine.current.setAmount(5_420_000));
  // `save` is read from `current` again, in an `act` of its own, so that it comes from the render
  // that already has the new amount. The amount goes out as text, together with the kind of chart
  // it belongs to.
  await act(async () => void baseLine.current.save());
  expect(jest.mocked(postMinimumCashBase).mock.calls).toEqual([['5420000', 'CARD']]);
});

// The count is set apart from the amount, because the hundredth that `month` uses would give both
// the same percentage and hide a mix-up. Here 1000 to 1500 is 50%, and 10 to 12 is 20%.
test('amounts are compared with amounts, and counts with counts', () => {
  const sold = (amount: number, count: number) => ({ ...month('', 0), dailyStats: [{ date: today, amount, count }] });
  const previous = { ...sold(1000, 10), dailyStats: [{ date: '2024-06-30', amount: 1000, count: 10 }] };
  const loaded = { today, current: sold(1500, 12), previous };
  const { amount, count } = cardSalesFigures(loaded, true).summaries;
  expect([cashFlowFigures(loaded, true, []), amount, count].map(({ comparison }) => comparison)).toEqual([
    '전월 동일 대비 50% 증가',
    '전월 동일 대비 50% 증가',
    '전월 동일 대비 20% 증가',
  ]);
});

test('the wages to be paid today stand behind the other payments', () => {
  const plan = { dailyCashWithdrawList: [{ amount: 1000 }], dailyPayrollAmountList: [{ amount: 2000 }] };
  // The first item is cut off and not checked. The order of the rest counts, as the lists are
  // compared position by position.
  expect(withdrawalItems(plan as TodayWithdrawalPlan, storeTime()).slice(1)).toEqual([
    { key: 'cash', amount: 1000 },
    { key: 'payroll', amount: 2000 },
  ]);
});
