/*
 * Checks the segment widths on a track of 200 and the room kept for unit texts.
 */
import { barSegments, unitAllowance } from './barSegments';

// An extra part of 0 disappears, but an unusable progress keeps its place with width 0.
test.each([
  [{ progress: 0.25 }, [50]],
  [{ progress: 40, paidVac: 0, addWork: 10 }, [80, 20]],
  [{ progress: 1, addWork: 0 }, [2]],
  [{ progress: 1.5 }, [300]],
  [{ progress: NaN, paidVac: 5, addWork: Infinity }, [0, 10]],
])('%j fills %j of 200', (values, widths) => {
  expect(barSegments(values, 'red', 200).map(({ width }) => width)).toEqual(widths);
});

test('a longer unit takes more of the track', () => {
  expect([undefined, '15%', '1.5%', '12.555%', '12.5555%'].map(unitAllowance)).toEqual([0, 50, 76, 76, 90]);
});
