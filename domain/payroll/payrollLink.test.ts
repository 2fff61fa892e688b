/*
 * Runs `linkPayroll` and `ensurePayrollLink` against mocked service calls and then reads the three
 * payroll keys back from the store. The linked workplace, its answered state and the newest try
 * live in the module and last from one test to the next. So each test enters a workplace id that
 * was not used before, which makes it count as another workplace and clears the keys. The count of
 * calls to `postStoreLink` shows whether a try was made or the stored answer was enough.
 */
import * as payroll from '#/api/clients/payrollTransfer';
import { getRoleId } from '#/api/clients/user';
import { noteRefusal } from '#/api/refusals';
import { AuthService } from '#/core/storage/AuthService';
import { ensurePayrollLink, linkPayroll } from './payrollLink';

jest.mock('#/api/clients/payrollTransfer', () => ({ postStoreLink: jest.fn(), postGiveOwner: jest.fn() }));
jest.mock('#/api/clients/user', () => ({ getRoleId: jest.fn() }));

const { postStoreLink, postGiveOwner } = jest.mocked(payroll);
/**
 * Can be awaited even where the service fails, because `linkPayroll` swallows the failure. Only
 * `ensurePayrollLink` lets it through.
 */
const link = (storeId: string) => linkPayroll({ kelvoUserId: '1', kelvoStoreId: storeId, storeName: '' });
/**
 * With `authenticated` true the answer is stored as it is. With false the role is asked for first,
 * and an owner goes on to `postGiveOwner`.
 */
const found = (storeId: number | null, authenticated = true) => ({ response: { storeId, userId: 9, authenticated } });
const stored = () =>
  Promise.all(
    ['store_id', 'user_id', 'authenticated'].map((key) => AuthService.getInstance().getItem(`payroll_${key}`)),
  );
/**
 * What the store holds once the link is cleared. These are texts: "null" means known to have no
 * link, while a missing key means that the host removed it.
 */
const unlinked = ['null', 'null', 'false'];

test("a failure leaves a workplace its own link, and never another's", async () => {
  postStoreLink.mockResolvedValueOnce(found(51)).mockRejectedValue('down');
  await link('A');
  await link('A');
  expect(await stored()).toEqual(['51', '9', 'true']);
  // B differs from A, so the keys are cleared before the call. The call then fails, and 51 must
  // not come back.
  await link('B');
  expect(await stored()).toEqual(unlinked);
});

test('a workplace about which the service could not be asked is asked about until it answers', async () => {
  postStoreLink.mockReset().mockRejectedValueOnce('down').mockRejectedValueOnce('still down');
  postStoreLink.mockResolvedValue(found(null, false));
  jest.mocked(getRoleId).mockResolvedValue({ data: 16 });
  await link('E');
  await expect(ensurePayrollLink()).rejects.toBe('still down');
  await ensurePayrollLink();
  // No third retry: the answer without a store id counts as an answer, and "null" is missing only
  // for callers that pass `isNeeded`.
  await ensurePayrollLink();
  expect(postStoreLink).toHaveBeenCalledTimes(3);

  // A link that is known already outlasts the failure, and nobody has to wait for another.
  postStoreLink.mockRejectedValueOnce('down');
  await link('E');
  await ensurePayrollLink();
  expect(postStoreLink).toHaveBeenCalledTimes(4);
});

test('a link that the host removed at a sign-out is found again, also after a failure', async () => {
  postStoreLink.mockReset().mockResolvedValueOnce(found(56)).mockRejectedValueOnce('down').mockResolvedValue(found(56));
  await link('F');
  // Deleting makes `getItem` give a real null. That alone makes the second visit to F start over,
  // since the ids are unchanged.
  for (const key of ['store_id', 'user_id', 'authenticated'])
    await AuthService.getInstance().deleteItem(`payroll_${key}`);
  await link('F');
  await ensurePayrollLink();
  expect(await stored()).toEqual(['56', '9', 'true']);
});

test.each(['postStoreLink', 'postGiveOwner'] as const)('a refusal by %s is an answer: not linked', async (refusing) => {
  postStoreLink.mockReset().mockResolvedValue(found(57, false));
  jest.mocked(getRoleId).mockResolvedValue({ data: 4 });
  // The refusal is noted on the very object that was passed in, because `link` looks it up by the
  // copy that it handed to both calls.
  jest.mocked(payroll[refusing]).mockImplementation((record) => {
    noteRefusal(record);
    return Promise.reject('refused');
  });
  await link(`refused by ${refusing}`);
  await ensurePayrollLink();
  // When `postGiveOwner` refuses, the 57 that the first call found is not stored either.
  expect(await stored()).toEqual(unlinked);
  expect(postStoreLink).toHaveBeenCalledTimes(1);

  // The next visit may find it in another mood, or get no answer.
  postStoreLink.mockReset().mockRejectedValue('down');
  await link('elsewhere');
  await expect(ensurePayrollLink()).rejects.toBe('down');
});

test('a late answer about the workplace that was left is dropped', async () => {
  // Replaced at once, since a promise runs its executor synchronously. Calling it later lets C's
  // answer arrive after D's.
  let answer = () => {};
  const late = new Promise<ReturnType<typeof found>>((resolve) => (answer = () => resolve(found(51))));
  postStoreLink.mockImplementation(async ({ kelvoStoreId }) => (kelvoStoreId === 'C' ? late : found(52)));
  const left = link('C');
  await link('D');
  answer();
  await left;
  // C's 51 arrives last, but the ids are compared again after the wait, so D's 52 stays.
  expect(await stored()).toEqual(['52', '9', 'true']);
});

test.each([
  [4, found(54), ['54', '9', 'true']],
  [6, found(null), unlinked],
  [16, found(54), ['53', '9', 'false']],
])('somebody with role %d whom the service does not know', async (role, ownersLink, keys) => {
  // Not authenticated, so the role decides: 4 stores the 54 of `postGiveOwner`, 6 gets no store id
  // from it and stays unlinked, and 16 keeps 53 without asking it.
  postStoreLink.mockResolvedValue(found(53, false));
  jest.mocked(getRoleId).mockResolvedValue({ data: role });
  postGiveOwner.mockResolvedValue(ownersLink);
  await link(`of ${role}`);
  expect(await stored()).toEqual(keys);
});
