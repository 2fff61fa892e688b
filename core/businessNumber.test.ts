/*
 * Checks how business numbers are written, both while typed and inside finished text.
 */
import {
  bizNoFormatter,
  formatBusinessNumber,
  inputFormatCertificateNo,
  isWholeBusinessNumber,
} from './businessNumber';

test.each([
  ['12', '12'],
  ['123', '123'],
  ['1234', '123-4'],
  ['12345', '123-45'],
  ['123456', '123-45-6'],
  ['12-3a4', '123-4'],
  ['1234567890', '123-45-67890'],
  ['123-45-678901', '123-45-67890'],
])('%s becomes %s', (typed, shown) => expect(formatBusinessNumber(typed)).toBe(shown));

test('only ten digits are a whole number', () => {
  // Nine digits give 123-45-6789, 11 characters with the dashes; a whole number has 12.
  expect(['123456789', '1234567890'].map(formatBusinessNumber).map(isWholeBusinessNumber)).toEqual([false, true]);
});

// Ten digits in a row are needed: a number that has its dashes stays as it is, and a value that is
// no string comes back untouched.
test.each([
  ['1234567890', '123-45-67890'],
  ['no 12345678901 here', 'no 123-45-678901 here'],
  ['123-45-67890', '123-45-67890'],
  [1234567890, 1234567890],
  [undefined, undefined],
])('the business number %p is written %p', (value, written) => {
  expect(bizNoFormatter(value)).toBe(written);
});

// Without the cut to 12 characters, all digits after the fifth stay in the last group.
test.each([
  [null, ''],
  ['없음', ''],
  ['1234', '123-4'],
  ['123456789012', '123-45-6789012'],
])('%p in a field without a limit is %p', (typed, shown) => {
  expect(inputFormatCertificateNo(typed)).toBe(shown);
});
