import { act } from '@testing-library/react-native';
import { alerts, renderSceneHook, router } from '#/testing/scene';
import { showToast } from '#/ui/toast/showToast';
import {
  getBankAccountList,
  getRegisteredBanks,
  postBankAccountRegister,
  type LinkedFinanceAccount,
} from '../../service/sources';
import { useAccountPick } from './useAccountPick';

jest.mock('../../service/sources');
jest.mock('#/ui/toast/showToast');

const account = { accountName: '입출금', accountNumber: '110-1' };
const register = jest.mocked(postBankAccountRegister);

async function chooseAccount() {
  jest.mocked(getBankAccountList).mockResolvedValue({ success: true, response: { accountList: [account] } });
  jest.mocked(showToast).mockClear();
  register.mockReset();
  const pick = await renderSceneHook(() => useAccountPick({ route: 'accountCard', kindType: 0, financeId: 4 }));
  await act(async () => pick.current.choice.toggle(0));
  return () => act(async () => pick.current.register());
}

const links = () => [router.popTo.mock.calls.length, jest.mocked(showToast).mock.calls.length];

test.each([
  ['a no with the code of a success', { success: false, return_code: 200 }, 0],
  ['a success that is told by its code alone', { return_code: 200 }, 1],
])('an account is linked unless the bank refuses it: %s', async (_name, reply, expected) => {
  const press = await chooseAccount();
  register.mockResolvedValue({ ...reply, response: null });
  await press();
  expect(register).toHaveBeenLastCalledWith(4, account);
  expect(links()).toEqual([expected, expected]);
  expect(alerts.told()).toHaveLength(1 - expected);
});

test.each([
  [[{ financeId: 4, accountList: [{ accountNumber: '1101' }] }], 1],
  [[{ financeId: 5, accountList: [{ accountNumber: '110-1' }] }], 2],
])('after a lost answer it is linked once: with %j on the server', async (linked, calls) => {
  const press = await chooseAccount();
  register.mockRejectedValueOnce('no network').mockResolvedValue({ return_code: 200, response: null });
  jest.mocked(getRegisteredBanks).mockResolvedValue({ success: true, response: linked as LinkedFinanceAccount[] });
  await press();
  await press();
  expect(register).toHaveBeenCalledTimes(calls);
  expect(links()).toEqual([1, 1]);
});
