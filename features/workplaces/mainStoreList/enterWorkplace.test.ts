/*
 * Checks what `enterWorkplace` leaves in storage and which scene it opens, for workplaces that
 * exist, that have yet to be made, or to which the user is only invited. The sales client is
 * mocked and the router is a stub, while storage and `CommonData` are reached through their shared
 * instances. Storage is therefore filled with known former values before each test, and a value
 * that is still the former one afterwards shows that nothing has replaced it.
 */
import { getAffiliatedStoreIdList } from '#/api/clients/sales';
import { CommonData } from '#/core/commonData';
import { connectRouter, type SceneRouter } from '#/core/scenes';
import { AuthService } from '#/core/storage/AuthService';
import type { StoreListItem } from '#/state/storeGroups';
import { enterWorkplace } from './enterWorkplace';

jest.mock('#/api/clients/sales');

const storage = AuthService.getInstance();
const open = jest.fn();
const create = jest.fn();

/**
 * Has an id and two different names by default, so that an expected '한빛카페' or '한빛' tells which of
 * the two names was used.
 */
const row = (module_type: string, more: Partial<StoreListItem> = {}) =>
  ({
    module_type,
    store_id: 15,
    store_name: '한빛카페',
    fakeStoreName: '한빛',
    isinvited: false,
    ...more,
  }) as StoreListItem;
/**
 * The missing id is what makes `enterWorkplace` call `create`.
 */
const unmade = { store_id: undefined, store_name: '' };

// `mockReset` also removes the replies that a single test has set, such as a rejecting `create`,
// so the usual replies 99 and [3, 15] have to be given again each time.
beforeEach(async () => {
  connectRouter({ open } as unknown as SceneRouter);
  open.mockReset();
  create.mockReset().mockResolvedValue(99);
  jest.mocked(getAffiliatedStoreIdList).mockReset().mockResolvedValue([3, 15]);
  await storage.setStoreId(1);
  await storage.setStoreName('former');
  await storage.setStoreGroupId(1);
  await storage.setSalesAffiliatedStoreList([1]);
});

/**
 * Reads in the order of the expected arrays: id, name, group, affiliated workplaces. All come back
 * as text, the list [3, 15] as '3,15'.
 */
const stored = async () => [
  await storage.getStoreId(),
  await storage.getStoreName(),
  await storage.getStoreGroupId(),
  await storage.getItem('salesAffiliatedStoreList'),
];

// After the row come the four stored values, the module type asked of `create`, and the scene. HR
// keeps group '1' because its path does not store the group. QUENDRIX is made as SALES because
// both map to that module type. For an invitation or an unknown module the id is '15' beside the
// name 'former', since the id is stored before anything is decided.
test.each<[string, StoreListItem, unknown[], string | undefined, string | undefined]>([
  ['an HR workplace', row('HR'), ['15', '한빛카페', '1', '1'], undefined, 'dashboard'],
  ['an HR workplace to be made', row('HR', unmade), ['99', '한빛', '1', '1'], 'HR', 'dashboard'],
  ['an expense workplace', row('EXPENSE'), ['15', '한빛카페', '7', '1'], undefined, 'costHome'],
  ['an expense workplace to be made', row('EXPENSE', unmade), ['99', '한빛', '7', '1'], 'EXPENSE', 'costHome'],
  [
    'one to be made, whatever the invitation',
    row('EXPENSE', { ...unmade, isinvited: true }),
    ['99', '한빛', '7', '1'],
    'EXPENSE',
    'costHome',
  ],
  [
    'an invited expense workplace',
    row('EXPENSE', { isinvited: true }),
    ['15', 'former', '1', '1'],
    undefined,
    'inviteExpense',
  ],
  ['a sales workplace', row('SALES'), ['15', '한빛카페', '7', '3,15'], undefined, 'salesHome'],
  ['a nameless sales workplace', row('SALES', { store_name: '' }), ['15', '한빛', '7', '3,15'], undefined, 'salesHome'],
  ['a sales workplace to be made', row('SALES', unmade), ['99', '한빛', '7', '99'], 'SALES', 'salesHome'],
  [
    'an invited call workplace',
    row('QUENDRIX', { isinvited: true }),
    ['15', 'former', '1', '1'],
    undefined,
    'inviteExpense',
  ],
  ['a call workplace', row('QUENDRIX'), ['15', '한빛카페', '7', '3,15'], undefined, 'salesHome'],
  ['a call workplace to be made', row('QUENDRIX', unmade), ['99', '한빛', '7', '99'], 'SALES', 'salesHome'],
  ['an unknown module', row('PARKING'), ['15', 'former', '1', '1'], undefined, undefined],
])('%s', async (_case, store, expected, made, scene) => {
  await enterWorkplace(store, 7, create);
  expect(await stored()).toEqual(expected);
  // Compares the whole list of calls, so a needless or repeated creation fails the case too.
  expect(create.mock.calls).toEqual(made ? [[{ moduleType: made, groupId: 7, storeName: '한빛' }]] : []);
  const properties = scene === 'inviteExpense' ? { selectedStoreId: 15 } : undefined;
  expect(open.mock.calls).toEqual(scene ? [[scene, properties]] : []);
});

test('an HR workplace brings its clock and kind, and one without a clock takes the former one away', async () => {
  const workplace = CommonData.getInstance();
  await enterWorkplace(row('HR', { timezone_id: 'Asia/Tokyo', service_type: 2 }), 7, create);
  expect([workplace.getStoreId(), workplace.getTimezone(), workplace.getServiceType()]).toEqual([
    '15',
    'Asia/Tokyo',
    2,
  ]);
  // The kind is kept twice, as a number in `CommonData` and as text in storage.
  expect(await storage.getServiceType()).toBe('2');
  // This row has neither a time zone nor a kind, so both fall back to '' and 0. Were missing
  // values skipped instead, 'Asia/Tokyo' and 2 would remain from the entry above.
  await enterWorkplace(row('HR', unmade), 7, create);
  expect([workplace.getStoreId(), workplace.getTimezone(), workplace.getServiceType()]).toEqual(['99', '', 0]);
});

test.each<[string, Partial<StoreListItem>, string]>([
  ['EXPENSE', { timezone_id: 'Asia/Seoul' }, 'Asia/Seoul'],
  ['SALES', unmade, ''],
])('%s does not keep the clock of a workplace abroad that was open before', async (module, more, zone) => {
  // Plants a foreign zone in the shared `CommonData`, which the second entry has to replace with
  // its own zone, or with '' if it has none.
  await enterWorkplace(row('HR', { timezone_id: 'America/New_York' }), 7, create);
  await enterWorkplace(row(module, more), 7, create);
  expect(CommonData.getInstance().getTimezone()).toBe(zone);
});

test('nothing opens, and no name is written, when the workplace cannot be made', async () => {
  create.mockRejectedValue('refused');
  await expect(enterWorkplace(row('HR', unmade), 7, create)).rejects.toBe('refused');
  // The id is expected to remain '1' although `enterWorkplace` stores the row's id before it calls
  // `create`: that id is undefined here.
  expect(await stored()).toEqual(['1', 'former', '1', '1']);
  expect(open).not.toHaveBeenCalled();
});

test.each([
  ['a new workplace', row('EXPENSE', unmade)],
  ['the sales workplaces beside it', row('SALES')],
])('a reply about %s that comes after another user has signed in opens nothing', async (_case, store) => {
  let isWanted = true;
  // The reply itself turns the flag, so `isWanted` still says yes when the request goes out and no
  // when it is asked after the wait. The first case stops after `create`, the second after the
  // list of affiliated workplaces.
  const late = async () => {
    isWanted = false;
    return 99;
  };
  create.mockImplementation(late);
  jest.mocked(getAffiliatedStoreIdList).mockImplementation(async () => [await late()]);
  await enterWorkplace(store, 7, create, () => isWanted);
  expect(open).not.toHaveBeenCalled();
  // In the second case the id, name and group were already written before the reply came; the list
  // is what must no longer be stored.
  expect(await storage.getItem('salesAffiliatedStoreList')).toBe('1');
});
