/*
 * Cuts companies of several sizes into sections, and those into lines, and checks that no
 * workplace is lost or repeated on the way.
 */
import type { StoreGroupRecord } from '#/state/storeGroups';
import { linesOf, sectionsOf } from './storeSections';

const company = (storeGroupId: number, size: number) =>
  ({ storeGroupId, storeList: Array.from({ length: size }, (_, index) => ({ store_id: index })) }) as StoreGroupRecord;

test('a large company is drawn in sections that together show each workplace once, under one title', () => {
  // With four to a section, the company of nine becomes 4 + 4 + 1, and its second and third
  // sections are continued ones.
  const sections = sectionsOf([company(1, 3), company(2, 9), company(3, 1)]);
  expect(sections.map(({ storeGroupId, isContinued }) => [storeGroupId, Boolean(isContinued)])).toEqual([
    [1, false],
    [2, false],
    [2, true],
    [2, true],
    [3, false],
  ]);
  // Ids start at 0 in each company, and lines are cut within a section, so an odd rest such as [2]
  // stands alone.
  const lines = sections.flatMap(linesOf).map((stores) => stores.map(({ store_id }) => store_id));
  expect(lines).toEqual([[0, 1], [2], [0, 1], [2, 3], [4, 5], [6, 7], [8], [0]]);
});
