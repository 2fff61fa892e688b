/*
 * Runs the same codes through both lookups. Unknown or missing codes must give an empty text,
 * never undefined.
 */
import { getPayTypeText, getPositionName } from './positionName';

test('only the full list of positions knows pay by the week, the year and the job', () => {
  expect([4, 5, 6].map(getPositionName)).toEqual(['주급', '연봉', '건별']);
  expect([4, 5, 6].map(getPayTypeText)).toEqual(['', '', '']);
  expect([0, 7, null, undefined].map(getPositionName)).toEqual(['', '', '', '']);
});
