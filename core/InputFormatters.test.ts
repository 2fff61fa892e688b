/*
 * Compares what each formatter gives for one fixed input with the exact expected value.
 */
import {
  accountInfoFormat,
  amountAbsFormat,
  phoneStarFormat,
  regexNumber,
  replaceAsterisk,
  roundAmountUnit,
} from './InputFormatters';

// Each call waits in a function until its own test runs, so one that throws fails its row alone.
test.each([
  ['010-****-0123', () => phoneStarFormat('01055500123')],
  ['031-***-0123', () => phoneStarFormat('0315550123')],
  ['025550123', () => phoneStarFormat('025550123')],
  ['1,234,567원', () => amountAbsFormat(-1_234_567)],
  ['12000', () => regexNumber('₩ 12,000원')],
  ['하나 1234', () => accountInfoFormat('하나', '1234-5678')],
  ['12***67', () => replaceAsterisk('1234567', 2, 3)],
  ['12345**', () => replaceAsterisk('1234567', 5, 9)],
  [1230, () => roundAmountUnit(1239)],
])('writes %p', (written, format) => {
  expect(format()).toBe(written);
});
