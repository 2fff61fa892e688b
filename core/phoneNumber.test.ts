/*
 * Checks how hyphens are put into numbers, while they are typed and when a stored one is shown.
 */
import { makePhoneNumberFormat, phoneNumberFormat } from './phoneNumber';

test.each([
  [undefined, ''],
  ['010', '010'],
  ['0105', '010-5'],
  ['0315550123', '031-555-0123'],
  ['(010) 5550 0123', '010-5550-0123'],
  ['025550123', '02-555-0123'],
  ['0255500123', '02-5550-0123'],
  ['15550123', '1555-0123'],
])('%p is typed as %p', (typed, shown) => {
  expect(makePhoneNumberFormat(typed)).toBe(shown);
});

// The 9 digits of 025550123 fit neither stored pattern, so they stay bare.
test.each([
  [undefined, ''],
  ['01055500123', '010-5550-0123'],
  ['0315550123', '031-555-0123'],
  ['15550123', '1555-0123'],
  ['025550123', '025550123'],
  ['02-555-0123', '02-555-0123'],
])('the stored %p is shown as %p', (stored, shown) => {
  expect(phoneNumberFormat(stored)).toBe(shown);
});
