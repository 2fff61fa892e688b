/*
 * Checks when a module creation is sent again after a failure, and when the earlier one is found
 * in the server's list instead. Both clients are mocked: makeStore plays the creation,
 * newStoreList the list as the server has it. Each test makes its own creator and, where there is
 * a second try, uses the same one for it, with the server's rows set anew in between.
 */
import { newStoreList } from '#/api/clients/store';
import { makeStore } from '#/api/clients/workplaceCreation';
import { failWithAlert } from '#/api/failure';
import { noteRefusal } from '#/api/refusals';
import { buildStoreGroups } from '#/state/storeGroups';
import { moduleCreator } from './moduleCreator';

jest.mock('#/api/clients/store');
jest.mock('#/api/clients/workplaceCreation');
// Rejects with the text itself, so that a test can look for words of the message in the rejection.
jest.mock('#/api/failure', () => ({ failWithAlert: jest.fn((text: string) => Promise.reject(text)) }));

/**
 * The cast lets a row with only a few fields stand where the client's full type is asked for.
 */
const row = (store_id?: number, module_type = 'HR') =>
  ({ store_id, store_name: '한빛', module_type, role_id: 4 }) as never;
const before = [{ store_group_id: 7, store_list: [row(15)] }];
const shown = buildStoreGroups(before);
const wanted = { moduleType: 'HR', groupId: 7, storeName: '한빛' } as const;
/**
 * Replaces the reply set before it, so a later call describes the server's whole list and adds
 * nothing to the earlier one. The rows stand in group 7 whatever group is wanted.
 */
const serverHas = (...rows: never[]) =>
  jest.mocked(newStoreList).mockResolvedValue({ store_module_list: [{ store_group_id: 7, store_list: rows }] });

// A reset also drops queued replies, so one that a test has left unused cannot answer in the next.
// The mock of failWithAlert is left alone and keeps its rejecting function.
beforeEach(() => {
  jest.mocked(makeStore).mockReset();
  jest.mocked(newStoreList).mockReset();
});

// Row 15 was there before the first try and row 20 only after it, so 20 is the lost creation. In
// the second case the shown list is empty, and only newStoreList can tell that row 15 is old.
test.each([
  ['loaded', shown],
  ['not loaded', []],
])('a creation whose answer got lost is found at the next try, not repeated, with the list %s', async (_case, list) => {
  const create = moduleCreator();
  serverHas(row(15));
  jest.mocked(makeStore).mockRejectedValueOnce('connection lost');
  await expect(create(wanted, list)).rejects.toBe('connection lost');
  serverHas(row(15), row(20));
  expect(await create(wanted, list)).toBe(20);
  expect(makeStore).toHaveBeenCalledTimes(1);
});

// Row 20 must not be taken for the lost creation: it has another type, or the server refused the
// request, or the next wish is for group 8 while the row stands in group 7. The answer 21 can come
// only from a second makeStore.
test.each([
  ['never arrived', false, [row(15), row(20, 'SALES')], wanted],
  ['was refused', true, [row(15), row(20)], wanted],
  ['was for another company', false, [row(15), row(20)], { ...wanted, groupId: 8 }],
])('a creation that %s is sent, whatever stands there', async (_case, isRefused, rows, next) => {
  const create = moduleCreator();
  // The refusal is noted on the very record that makeStore was given.
  jest.mocked(makeStore).mockImplementationOnce(async (_type, record) => {
    if (isRefused) noteRefusal(record);
    throw 'failed';
  });
  await expect(create(wanted, shown)).rejects.toBe('failed');
  serverHas(...rows);
  jest.mocked(makeStore).mockResolvedValueOnce({ data: 21 });
  expect(await create(next, shown)).toBe(21);
});

// Row 20 bears the first name and the second try another, so it is not simply answered with 20.
// The user gets a message, and makeStore stays at one call.
test('one that has arrived before its name was changed is told of, not made again', async () => {
  const create = moduleCreator();
  jest.mocked(makeStore).mockRejectedValueOnce('connection lost');
  await expect(create(wanted, shown)).rejects.toBe('connection lost');
  serverHas(row(15), row(20));
  await expect(create({ ...wanted, storeName: '한빛 2호점' }, shown)).rejects.toContain('이미 생성되었을');
  expect(makeStore).toHaveBeenCalledTimes(1);
});

test('a reply without an id is told as a failure', async () => {
  jest.mocked(makeStore).mockResolvedValueOnce({} as never);
  await expect(moduleCreator()(wanted, shown)).rejects.toBeDefined();
  expect(failWithAlert).toHaveBeenCalled();
});

// Without a list from before the first try, nothing shows whether row 20 is new. The second try
// therefore ends in a message and not in an id.
test('a module is created although the list could not be loaded, and its lost answer then stays open', async () => {
  const create = moduleCreator();
  jest.mocked(newStoreList).mockRejectedValueOnce('connection lost');
  jest.mocked(makeStore).mockRejectedValueOnce('connection lost');
  await expect(create(wanted, [])).rejects.toBe('connection lost');
  expect(makeStore).toHaveBeenCalledTimes(1);
  serverHas(row(20));
  await expect(create(wanted, [])).rejects.toContain('이미 생성되었을 수 있습니다.');
  expect(makeStore).toHaveBeenCalledTimes(1);
});
