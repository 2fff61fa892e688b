/*
 * Checks that recordsOf keeps only the objects of a list and throws without a list.
 */
import { recordsOf } from './serverValues';

test('a reply without its list cannot be read; holes in a list are passed over', () => {
  expect(recordsOf([null, { user_id: 1 }, 'x'] as object[])).toEqual([{ user_id: 1 }]);
  for (const list of [undefined, null, {}, 'x']) expect(() => recordsOf(list as never)).toThrow();
});
