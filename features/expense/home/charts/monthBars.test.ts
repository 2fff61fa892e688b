/*
 * Checks the month chart's scale, its wording of a change in income, and how it reads incomplete
 * months. Amounts go in as purchases, and the exponent that the scale returns is passed on to the
 * caption, as the two have to agree on the unit.
 */
import type { MonthlyOperatingStat } from '../../service/home';
import { incomeChange, monthLabel, monthScale, operatingIncome } from './monthBars';
import { ChartUnitCaption } from './unitCaption';

/**
 * The other series are left out and count as 0.
 */
const month = (amount: number | null) => ({ yearMonth: '2024-03', purchase: { amount } }) as MonthlyOperatingStat;

// A largest amount of 3,378,430 has seven digits, so the unit is a million, and 33% and 66% of it
// round down to 1 and 2.
test.each([
  ['no months', [], '0 0 0 0', '단위: 원'],
  ['zeros and gaps', [0, null], '0 0 0 0', '단위: 원'],
  ['refunds alone', [-5000], '0 0 0 0', '단위: 원'],
  ['millions', [447_400, 3_378_430], '0 1 2 3', '단위: 백만원'],
  ['a leading 1, in the month that is not drawn', [1_252_340, 10], '0 0 0 1', '단위: 백만원'],
  ['billions', [9_100_000_000], '0 3 6 9', '단위: 십억원'],
  ['more than there is a word for', [200_000_000_000], '0 0 1 2', undefined],
])('the scale of %s', (_name, amounts, labels, caption) => {
  const { ticks, exponent } = monthScale(amounts.map(month));
  expect(ticks.map(({ label }) => label).join(' ')).toBe(labels);
  // A tick stands at its rounded value, not at the exact third, so the label is true to its place.
  expect(ticks.map(({ value }) => value / 10 ** exponent).join(' ')).toBe(labels);
  expect(ChartUnitCaption(exponent)).toBe(caption);
});

// The share is taken of the size of the earlier income, so a loss works too: 5,098,890 / 2,126,090
// is 240%. The half percent from 200 to 199 rounds up to 1, since the sign is dropped before
// rounding.
test.each([
  [-2_126_090, 2_972_800, '240% 증가'],
  [-145_000, -2_126_090, '1366% 감소'],
  [200, 199, '1% 감소'],
  [500, 500, '0% 증가'],
  [0, 500, ''],
])('an income of %d, then %d, reads "%s"', (before, now, text) => {
  expect(incomeChange(before, now)).toBe(text);
});

test('a month reads with whatever it lacks', () => {
  expect([monthLabel(month(70)), operatingIncome(month(70))]).toEqual(['3월', -70]);
  expect([monthLabel({} as MonthlyOperatingStat), operatingIncome(undefined)]).toEqual(['', 0]);
});
