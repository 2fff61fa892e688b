import { readAmount, showAmount } from './amountText';
import { CheckEmail } from './CheckEmail';

it.each([
  ['owner@kelvo.kr', true],
  ['first.last_2@mail.my-shop.co.kr', true],
  ['A1@B2.COM', true],
  ['.owner@kelvo.kr', false],
  ['owner.@kelvo.kr', false],
  ['ow..ner@kelvo.kr', false],
  ['owner+shop@kelvo.kr', false],
  ['owner@kelvo', false],
  ['owner@kelvo.k', false],
  ['owner@kelvo.k2', false],
  [' owner@kelvo.kr', false],
  ['owner@kelvo.kr\n', false],
  ['사장@kelvo.kr', false],
])('the address %j is valid: %s', (email, isValid) => {
  expect(new CheckEmail(email).check()).toBe(isValid);
});

const won = { suffix: ' 원' };

it.each([
  ['a digit typed at the end', '1,2345 원', 1234, 12345],
  ['a digit typed behind the sign', '1,234 원5', 1234, 12345],
  ['the sign deleted from the end', '1,234 ', 1234, 123],
  ['the last digit deleted', '1 ', 1, undefined],
  ['a digit deleted within', '1,34 원', 1234, 134],
  ['an empty field', '', 5, undefined],
  ['letters and a minus', '-12a', undefined, 12],
  ['more digits than a number holds', '12345678901234567', undefined, 123456789012345],
])('reads %s', (_case, typed, before, amount) => {
  expect(readAmount(typed, before, won)).toBe(amount);
});

it('shows an amount with its signs, and none without an amount', () => {
  expect(showAmount(1234567, { prefix: '₩ ' })).toBe('₩ 1,234,567');
  expect(showAmount(0, won)).toBe('0 원');
  expect(showAmount(undefined, won)).toBe('');
});
