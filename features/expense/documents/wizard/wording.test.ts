/*
 * Checks, as pure functions without rendering, the sentences shown for a repeated issue, a client
 * and an item, and the rule by which products are chosen.
 */
import { dayjs } from '#/core/time';
import type { DocumentItem } from '../../service/drafts';
import { selectionAfter } from './products/productSelection';
import { repeatWording } from './repeatWording';
import { clientLine, itemLine } from './rowTexts';

// The last day of a month is worded as such, not by its number: 31 January gives 말일, 30 January
// gives 30일. As 2028 is a leap year, 29 February is its last day and 28 February is not. A null
// period reads as monthly.
test.each([
  ['MONTHLY', '2027-01-31', '매월 말일'],
  [null, '2027-01-30', '매월 30일'],
  ['ANNUALLY', '2028-02-29', '매년 2월 말일'],
  ['ANNUALLY', '2028-02-28', '매년 2월 28일'],
  ['WEEKLY', '2027-01-31', '매주 일요일'],
] as const)('the period %s from %s on is worded %s', (period, day, wording) => {
  expect(repeatWording(period, dayjs(day).locale('ko'))).toBe(wording);
});

test('a line has only the parts whose fields are set', () => {
  const company = {
    companyName: '새솔',
    registrationNumber: '1234567890',
    ownerName: '',
    managerInfo: [{ managerName: '이' }],
  };
  expect(clientLine(company)).toBe('123-45-67890, 담당자: 이');
  expect(clientLine({ ...company, registrationNumber: '', ownerName: '김', managerInfo: [] })).toBe(', 대표자: 김');
  // The tax of 0 leaves no part in the line, and the cast lets the item go without the fields that
  // the wording does not need.
  const item = { description: '볶음', unitPrice: 32_000, taxAmount: 0, quantity: 3, unit: 'kg' } as DocumentItem;
  expect(itemLine(item)).toBe('볶음, 공급가액: 32,000원, 수량: 3kg');
});

// From 100 on the products have a plan.
test.each([
  [[2], 1, [2, 1]],
  [[1, 2], 1, [2]],
  [[1, 2], 100, [100]],
  [[100], 1, [1]],
  [[100], 101, [101]],
  [[100], 100, []],
])('with the products %j chosen, a press on %i leaves %j', (before, pressed, after) => {
  // Products without a plan toggle and add up; one with a plan stands alone, so pressing 100 while
  // 1 and 2 are chosen leaves 100 only.
  const product = (productId: number) => ({ productId, isRecurring: productId >= 100 });
  expect(selectionAfter(before.map(product), product(pressed))).toEqual(after.map(product));
});
