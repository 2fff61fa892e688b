/*
 * Runs actions straight through `rootReducer`, with no workers and no server, and compares the
 * state that comes out. Most cases build a server list from `row` and `group` and pass it to
 * `loaded`, which applies it to a state that is already loading. The grouping, sorting and naming
 * are thus seen through the reducer, just as a reply would cause them. Reducers return new states,
 * so `initial` and `loading` can be shared by the tests.
 */
import { getStoreList, getStoreProfile, isSaveReset, newPostNumber } from './actions';
import { rootReducer } from './rootState';
import type { StoreState } from './store';

const row = (store_id: number | undefined, module_type: string, role_id: number, store_name = `store ${store_id}`) => ({
  store_id,
  store_name,
  store_reg_num: '123-45-67890',
  role_id,
  module_type,
});
const group = (store_group_id: unknown, ...store_list: object[]) => ({ store_group_id, store_list });
const initial = rootReducer(undefined, { type: 'none' });
/**
 * Both loading flags are true here, so a test that later finds them false proves that the reply
 * reset them.
 */
const loading = rootReducer(initial, getStoreList.REQUEST({ refreshing: true }));

/**
 * The cast lets malformed lists through, which the types would refuse.
 */
function loaded(store_module_list: unknown): StoreState {
  return rootReducer(loading, getStoreList.SUCCESS({ store_module_list } as never)).store;
}

// With id 12 the first row gives the name, and no owner is looked for. With a null id the first
// row with an owner's role does: role 4 counts as one, 16 and 18 do not, hence `store 2` in the
// second case.
test.each([
  [
    'a company lends its first name to every module',
    [group(12, row(1, 'HR', 16), row(2, 'EXPENSE', 4))],
    ['store 1', 'store 1'],
  ],
  [
    'without a company the owned workplace does',
    [group(null, row(1, 'HR', 16), row(2, 'SALES', 4))],
    ['store 2', 'store 2'],
  ],
  ['without either the first one does', [group(null, row(1, 'HR', 16), row(2, 'HR', 18))], ['store 1', 'store 1']],
])('%s', (_case, modules, names) => {
  const { dataSource } = loaded(modules);
  expect(dataSource.flatMap(({ storeList }) => storeList.map(({ fakeStoreName }) => fakeStoreName))).toEqual(names);
});

test('groups stand by id, then those without one; HR workplaces are gathered in the order of the server', () => {
  // Taking the key out makes the id undefined, which sorts after null.
  const { store_group_id: _, ...nameless } = group(0, row(9, 'SALES', 4));
  const modules = [
    nameless,
    group(7, row(1, 'HR', 4), row(2, 'EXPENSE', 4)),
    group(null, row(3, 'HR', 4)),
    group(3, row(4, 'HR', 4)),
  ];
  const state = loaded(modules);
  expect(state.dataSource.map(({ storeGroupId }) => storeGroupId)).toEqual([3, 7, null, undefined]);
  // This list is not sorted. A group without HR rows stays in it with an empty list, as the first
  // one does, whose only row is SALES.
  expect(state.payRollStoreGroupIdList).toEqual([
    { groupId: undefined, storeList: [] },
    { groupId: 7, storeList: [1] },
    { groupId: null, storeList: [3] },
    { groupId: 3, storeList: [4] },
  ]);
  expect(state).toMatchObject({ isInit: false, isSpinnerShow: false, refreshing: false, listEmptyMessageIndex: -1 });
  expect(loaded([])).toMatchObject({ dataSource: [], listEmptyMessageIndex: 0 });
});

test('names and numbers of odd rows are texts, to be shown and searched', () => {
  const odd = { ...row(1, 'HR', 4), store_name: { ko: '가게' }, store_reg_num: 1234567890 };
  const [shown] = loaded([group(12, odd)]).dataSource;
  expect(shown).toMatchObject({ entrepreneurName: '', companyRegNumber: '1234567890' });
  // The shown name is taken from the row after its conversion to text, so an object becomes an
  // empty text in both fields.
  expect(shown!.storeList[0]).toMatchObject({ store_name: '', fakeStoreName: '' });
});

// Each of these makes the grouping throw: a value without `map`, a null group, a group with no
// rows or no row list. In the last case a good group comes first, and it must not be kept on its
// own.
test.each([
  [undefined],
  [null],
  ['text'],
  [{}],
  [[null]],
  [[group(1)]],
  [[{ store_group_id: 1 }]],
  [[group(1, row(1, 'HR', 4)), group(2)]],
])('a list of %j leaves the one before and ends the spinner', (list) => {
  expect(loaded(list)).toEqual({ ...initial.store, isSpinnerShow: false, refreshing: false });
});

test.each([
  [
    { profileVO: { first_name: '가람', last_name: '한', profile_img: 'a.png' } },
    { name: '한가람', profileImage: 'a.png' },
  ],
  [{ profileVO: { first_name: 'June', last_name: null, profile_img: null } }, { name: 'June', profileImage: '' }],
  [{ profileVO: null }, { name: '', profileImage: '' }],
  [{}, { name: '', profileImage: '' }],
])('the profile of %j is shown as %j', (reply, shown) => {
  expect(rootReducer(initial, getStoreProfile.SUCCESS(reply as never)).store).toMatchObject(shown);
});

test('an action changes its own slice alone', () => {
  const changed = rootReducer(initial, newPostNumber(3));
  expect(changed.route.isNewPostNumber).toBe(3);
  // The same object, not an equal one: a slice returns its state untouched for actions that it
  // does not know.
  expect(changed.store).toBe(initial.store);
  expect(isSaveReset.SUCCESS()).toEqual({ type: 'IS_SAVE_RESET_SUCCESS', payload: {} });
  // An explicit 0 is kept, and only a missing argument becomes an empty object.
  expect(isSaveReset.SUCCESS(0).payload).toBe(0);
});
