/*
 * Checks the crop and fit arithmetic with small worked sizes, including a picture so narrow that
 * scaling would round its width to nothing.
 */
import { fitWithin, middleOf } from './pictureGeometry';

test('a cut takes the middle, in the wanted shape', () => {
  const square = { width: 118, height: 118 };
  // The scale is 300/118, so the part is 300 square and the 100 spare columns split into 50 each
  // side.
  expect(middleOf({ width: 400, height: 300 }, square)).toEqual({ originX: 50, originY: 0, width: 300, height: 300 });
  expect(middleOf({ width: 30, height: 90 }, square)).toEqual({ originX: 0, originY: 30, width: 30, height: 30 });
});

test.each([
  [4000, 3000, 1000, 750],
  [400, 300, 400, 300],
  [1, 9000, 1, 1000],
])('%i by %i fits within 1000 as %i by %i', (width, height, fittedWidth, fittedHeight) => {
  const fitted = fitWithin({ width, height }, { width: 1000, height: 1000 });
  expect(fitted).toEqual({ width: fittedWidth, height: fittedHeight });
});
