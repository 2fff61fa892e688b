/*
 * Checks the text of month spans in Korean, counted back from fixed days; one month back from 31
 * March has to land in February.
 */
import { strings } from '#/core/texts/strings';
import { dayjs } from '#/core/time';
import { periodDates } from './periods';

beforeAll(() => strings.setLanguage('ko'));

test.each([
  ['2024-03-31', 1, '2024년 02월'],
  ['2024-01-15', 1, '2023년 12월'],
  ['2024-04-01', 2, '2024년 01월 - 04월'],
  ['2024-03-31', 2, '2023년 12월 - 2024년 03월'],
  ['2024-07-01', 3, '2024년 01월 - 07월'],
  ['2024-12-31', 4, '2023년 12월 - 2024년 12월'],
])('on %s period %i spans %s', (today, index, text) => {
  expect(periodDates(index, dayjs(today))).toBe(text);
});
