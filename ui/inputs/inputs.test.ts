/*
 * Checks which addresses `CheckEmail` accepts, with most rows breaking one rule each.
 */
import { CheckEmail } from './CheckEmail';

// The row with "\n" holds because `$` without the `m` flag matches at the very end, not before a
// last line break.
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
