/*
 * Checks the figures of the cash-flow and card-sales cards on small hand-made replies. The cases
 * share two months of one day each, and vary the date, the amount or the base line to reach the
 * edges: an unlinked source, a day without a counterpart, an empty day and a month without today.
 */
import { UnreadableReply } from '#/core/serverValues';
import type { DailyHistoryStats } from '../service/home';
import type { LinkedFinanceAccount } from '../service/sources';
import { cardSalesFigures } from './cardSales/cardSalesFigures';
import { accountLineOf, cashFlowFigures } from './cashFlow/cashFlowFigures';

/**
 * The count follows from the amount, 1500 giving 15, while a null amount gives a null count. The
 * base line is 0 unless a case passes one.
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
const today = '2024-07-30';
/**
 * 1500 against 1000 on the same day of the month before is the 50% rise expected below.
 */
const months = { today, current: month(today, 1500), previous: month('2024-06-30', 1000) };

const bank = (...numbers: string[]) =>
  ({
    financeName: '국민은행',
    accountList: numbers.map((accountNumber) => ({ accountNumber, accountName: '통장' })),
  }) as LinkedFinanceAccount;

// The number at the end is that of all accounts less one: 1 + 2 accounts give 2. In the last case
// the first bank has no account to name, so the text before the number is empty.
test.each([
  [[], ''],
  [[bank('1')], '국민은행 1 통장'],
  [[bank('1'), bank('2', '3')], '국민은행 1 통장 외 2개'],
  [[bank(), bank('2', '3')], ' 외 1개'],
])('the account line, case %#', (banks, line) => {
  expect(accountLineOf(banks)).toBe(line);
});

test('without a base line only the amounts’ axes come from the sample', () => {
  const cash = cashFlowFigures(months, true, []);
  expect(cash).toMatchObject({ balance: '₩ 77,000', comparison: '전월 동일 대비 50% 증가' });
  expect(cash.chart?.line.map(({ y }) => y)).toEqual(Array(14).fill(null));

  const { summaries, charts } = cardSalesFigures(months, true);
  expect([summaries.amount.figure, summaries.count.figure]).toEqual(['₩ 1,500', '15 건']);
  expect([charts?.amount.line.length, charts?.count.line[0]?.y]).toEqual([14, 15]);
});

test('a source that is not linked shows zeros whatever came', () => {
  expect(cashFlowFigures(months, false, [bank('1')]).balance).toBe('₩0');
  // With isLinked true the null months would throw, as the linked path requires both.
  expect(cardSalesFigures({ today, current: null, previous: null }, false).summaries.count.figure).toBe('0 건');
});

test('on a day that the last month lacks there is no comparison', () => {
  // June has no 31st, so there is nothing to compare with, although the 30th is there.
  const longer = { ...months, today: '2024-07-31', current: month('2024-07-31', 1500, 1200) };
  expect(cashFlowFigures(longer, true, []).comparison).toBe('');
  expect(cardSalesFigures(longer, true).summaries.count.comparison).toBe('');
});

test('no balance today is no fall, but no card sales today is', () => {
  const empty = { ...months, current: month(today, null, 1200) };
  expect(cashFlowFigures(empty, true, []).comparison).toBe('');
  // Card sales read the null amount as 0, and 0 against 1000 is a fall of 100%.
  expect(cardSalesFigures(empty, true).summaries.amount).toEqual({
    figure: '₩ 0',
    comparison: '전월 동일 대비 -100% 감소',
  });
});

test('card sales of a month without today are not shown', () => {
  expect(() => cardSalesFigures({ ...months, today: '2024-08-01' }, true)).toThrow(UnreadableReply);
});
