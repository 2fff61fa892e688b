/*
 * Checks the passcode rules on slots filled the way the keypad fills them, one encrypted digit
 * after another. It covers the slots, the digest, the safety rule, the two entries, the shuffled
 * keys and the reading of refused logins.
 */
import { createHash } from 'node:crypto';
import { codesLength, initCodes, popCode, pushCode } from './codeSlots';
import { encryptDigit } from './encryptedDigit';
import { shuffledRows } from './keyLayout';
import { afterEntry, noPasscodeYet, type NewPasscode } from './newPasscode';
import { checkPasswordRequirement, checkSamePassword, getPassword } from './passcodeRules';
import { refusedLogin } from './refusedLogin';

// Real random bytes are needed: with constant ones the salts would repeat and the keys would not
// move.
jest.mock('#/platform/random', () => ({
  randomBytes: (count: number) => globalThis.crypto.getRandomValues(new Uint8Array(count)),
}));

const typed = (digits: string) =>
  [...digits].reduce((slots, digit) => pushCode(encryptDigit(digit), slots), initCodes());

test('a seventh digit and a backspace too many change nothing', () => {
  const [full, empty] = [typed('274185'), initCodes()];
  // Identity matters here, not just equality: takeKey knows by it that a key has changed nothing.
  expect(pushCode(encryptDigit('1'), full)).toBe(full);
  expect(popCode(empty)).toBe(empty);
  expect(popCode(full)).toEqual({ ...full, code5: '' });
  expect(codesLength(popCode(full))).toBe(5);
});

test('the same digits never look the same in the slots, and still compare and digest alike', () => {
  const [first, second] = [typed('070707'), typed('070707')];
  // Six slots twice make 12 different texts, because each digit is encrypted under a fresh salt.
  expect(new Set([...Object.values(first), ...Object.values(second)]).size).toBe(12);
  expect(checkSamePassword(first, second)).toBe(true);
  expect(checkSamePassword(first, typed('070708'))).toBe(false);
  expect(getPassword(first)).toBe(createHash('sha256').update('070707').digest('hex'));
});

// 890274 is safe because 9 to 0 is a step of -9, not a count up; 135791 because its steps are 2.
// In 270456 the digits 4, 5, 6 give two steps of 1 in a row.
test.each([
  ['890274', true],
  ['109274', true],
  ['135791', true],
  ['112233', true],
  ['121212', true],
  ['789051', false],
  ['532175', false],
  ['275551', false],
  ['270456', false],
])('%s is safe: %s', (digits, isSafe) => {
  expect(checkPasswordRequirement(typed(digits))).toBe(isSafe);
});

test('the fifth mismatch starts the new passcode over, and the first entry is gone', () => {
  let choice = afterEntry(noPasscodeYet(), typed('274185')) as NewPasscode;
  // afterEntry returns a new state and leaves choice as it was, so the mismatches below start from
  // the same point.
  expect(afterEntry(choice, typed('274185'))).toBe('confirmed');
  for (const mismatchCount of [1, 2, 3, 4]) {
    choice = afterEntry(choice, typed('123456')) as NewPasscode;
    expect(choice).toMatchObject({ stage: 'notSame', mismatchCount });
  }
  expect(afterEntry(choice, typed('274185'))).toBe('confirmed');
  expect(afterEntry(choice, typed('123456'))).toEqual(noPasscodeYet());
});

test('every digit can come to every place, and the corners stay', () => {
  const seen = new Set<string>();
  // A given digit misses a given place in all 400 rounds with a chance of 0.9 to the power 400,
  // about 5e-19.
  for (let round = 0; round < 400; round++) {
    const keys = shuffledRows().flat();
    expect([keys[9], keys[11], [...keys].sort().join('')]).toEqual(['', '-', '-0123456789']);
    keys.forEach((key, place) => seen.add(`${key} at ${place}`));
  }
  // Ten digits in ten places make 100 pairs, and the two fixed corners add 2.
  expect(seen.size).toBe(102);
});

// Code 1400 counts as a suspension with 6 wrong tries but not with 2, the limit being 5. toEqual
// ignores a wrongCount that is undefined.
test.each([
  [
    { return_code: 3000, data: 5 },
    { kind: 'wrong', wrongCount: 5 },
  ],
  [{ return_code: 1319 }, { kind: 'suspended' }],
  [
    { return_code: 1400, data: 6 },
    { kind: 'suspended', wrongCount: 6 },
  ],
  [{ return_code: 1400, data: 2 }, undefined],
  ['No network', undefined],
])('the failure %j is read as %j', (reason, refusal) => {
  expect(refusedLogin(reason)).toEqual(refusal);
});
