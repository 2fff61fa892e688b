/*
 * Checks that deleting in the second week counts days from that week's Sunday and leaves the other
 * staff's rows alone.
 */
import { changeSelection } from '../../engine/cells';
import { createSample, deleteSelected, nextWeek, repeatUntil, type Sample } from './sampleWeeks';
import { cellToDelete } from './steps';

const filled = ({ workData }: Sample) =>
  workData.map(({ weekArray }) => weekArray.map(({ list }) => list.length).join(''));

test.each([
  [false, '11111111101100'],
  [true, '11111111100000'],
])('deleting next Tuesday, with all that follow: %s', (isAll, secondRow) => {
  // Days 0 to 11 are filled. On the second page weekday 2 is day 9, so either that one is emptied
  // or 9 to 13.
  const repeated = nextWeek(repeatUntil(createSample(), 11));
  const selectedCell = changeSelection(repeated.selectedCell, { data: [cellToDelete] });
  const none = '0'.repeat(14);
  expect(filled(deleteSelected({ ...repeated, selectedCell }, isAll))).toEqual([
    none,
    secondRow,
    ...Array<string>(6).fill(none),
  ]);
});
