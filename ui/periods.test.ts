/*
 * Pins down that getDates lists UTC days with both ends, and that getWeeks adds one.
 */
import { getDates, getWeeks } from './periods';

const at = (text: string) => Date.parse(text);

// Midnight at +09:00 is 15:00 UTC of the day before, hence 30 April in the third case.
it.each([
  ['one day', '2023-05-01T00:00Z', '2023-05-01T00:00Z', ['2023-05-01']],
  ['both ends', '2023-02-27T00:00Z', '2023-03-01T00:00Z', ['2023-02-27', '2023-02-28', '2023-03-01']],
  ['days of UTC', '2023-05-01T00:00+09:00', '2023-05-01T00:00+09:00', ['2023-04-30']],
  ['nothing when it ends before it starts', '2023-05-02T00:00Z', '2023-05-01T00:00Z', []],
])('a period gives %s', (_case, start, end, days) => {
  expect(getDates(at(start), at(end), 'YYYY-MM-DD')).toEqual(days);
});

// Six days hold no whole week, so 0 + 1 = 1; fourteen hold two, so 2 + 1 = 3.
it('counts whole weeks and one', () => {
  expect(getWeeks(at('2023-05-01'), at('2023-05-07'))).toBe(1);
  expect(getWeeks(at('2023-05-01'), at('2023-05-15'))).toBe(3);
});
