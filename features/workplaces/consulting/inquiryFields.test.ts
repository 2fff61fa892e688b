/*
 * Checks what becomes of phone numbers and names while they are typed into the inquiry.
 */
import { readName, readPhone, withoutVowelDots } from './inquiryFields';

test.each([
  ['010', '010'],
  ['0101', '010-1'],
  ['010-1234-', '010-1234'],
  ['0111234567', '011-1234-567'],
  ['a010 12-345678', '010-1234-5678'],
  ['821012345678', '821-0123-45678'],
])('the number %s is written %s', (typed, shown) => {
  expect(readPhone(typed)).toBe(shown);
});

test('a name keeps its letters and what a syllable begins as while it is typed', () => {
  expect(['한 가람1', 'June Ash-down', '한ㄱㅏ'].map(readName)).toEqual(['한가람', 'JuneAshdown', '한ㄱ']);
  // Syllables that are only begun must pass readName unchanged, or typing could not go on; the
  // dots go later.
  const begun = ['ㅈ\u318d', 'ㅅ\u119e', '최ㅇ\u11a2'];
  expect(begun.map(readName)).toEqual(begun);
  expect(begun.map(withoutVowelDots)).toEqual(['ㅈ', 'ㅅ', '최ㅇ']);
});
