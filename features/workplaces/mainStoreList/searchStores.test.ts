/*
 * Searches groups made by the real `buildStoreGroups` and checks which companies come back, with
 * which workplaces and in what order.
 */
import { buildStoreGroups } from '#/state/storeGroups';
import { searchStores } from './searchStores';

const row = (store_name: string, store_reg_num = '', more = {}) =>
  ({ store_name, store_reg_num, module_type: 'HR', role_id: 4, ...more }) as never;

/**
 * '123' is in the number of company 7, but only in names in company 3 and in the group without an
 * id, so one text meets both kinds of match. The groups are given as 7, 3, none and expected as 3,
 * 7, none, which shows the sorting.
 */
const groups = buildStoreGroups([
  { store_group_id: 7, store_list: [row('한빛카페 본점', '123-45-67890'), row('한빛카페 2호점')] },
  { store_group_id: 3, store_list: [row('Bakery 123'), row('Bakery Nord'), row('', '', { module_type: 'EXPENSE' })] },
  { store_list: [row('혼자 123'), row('Solo')] },
]);

/**
 * The EXPENSE row appears as '' yet is found by '123': its own name is empty, and the search goes
 * by the `fakeStoreName` instead.
 */
const names = (text: string) =>
  searchStores(groups, text).map(({ storeGroupId, storeList }) => [
    storeGroupId,
    ...storeList.map((s) => s.store_name),
  ]);

test.each([
  [
    'part of a number: the whole company, among name matches in company order',
    '123',
    [
      [3, 'Bakery 123', ''],
      [7, '한빛카페 본점', '한빛카페 2호점'],
      [undefined, '혼자 123'],
    ],
  ],
  ['part of a name: the matching workplaces alone', 'Nord', [[3, 'Bakery Nord']]],
  ['case counts', 'nord', []],
  ['nothing found', '없는 가게', []],
])('%s', (_case, text, expected) => expect(names(text)).toEqual(expected));

test('a company keeps its title when only a later workplace is found', () => {
  // The first workplace is filtered out of `storeList`, while the title fields are copied from the
  // unfiltered group.
  const [found] = searchStores(groups, '2호점');
  expect(found).toMatchObject({ entrepreneurName: '한빛카페 본점', companyRegNumber: '123-45-67890' });
});
