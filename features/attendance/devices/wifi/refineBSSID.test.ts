/*
 * Checks how the short groups of an address are padded and which results count as usable; each
 * row's refined value is also the input of the second check.
 */
import { isUsableBSSID, refineBSSID } from './refineBSSID';

test.each([
  ['0:1a:2b:3c:4d:5e', '00:1a:2b:3c:4d:5e', true],
  ['a:b:c:d:e:F', '0a:0b:0c:0d:0e:0F', true],
  ['A0:1a:2B:3c:4d:5e', 'A0:1a:2B:3c:4d:5e', true],
  ['a:b:c:d:e', 'a:b:c:d:e', false],
  ['a:b:c:d:e:fff', '0a:0b:0c:0d:0e:fff', false],
  ['02:00:00:00:00:00', '02:00:00:00:00:00', false],
  ['', '', false],
  [null, null, false],
])('%s becomes %s, which can be registered: %s', (reported, refined, isUsable) => {
  expect(refineBSSID(reported)).toBe(refined);
  expect(isUsableBSSID(refined)).toBe(isUsable);
});
