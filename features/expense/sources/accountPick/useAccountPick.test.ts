import { act } from '@testing-library/react-native';
import { renderSceneHook, router } from '#/testing/scene';
import { showToast } from '#/ui/toast/showToast';
import { getBankAccountList, postBankAccountRegister } from '../../service/sources';
import { useAccountPick } from './useAccountPick';

jest.mock('../../service/sources');
jest.mock('#/ui/toast/showToast');

test.each([
  ['a no with the code of a success', { success: false, return_code: 200 }, 0],
  ['a success that is told by its code alone', { return_code: 200 }, 1],
])('an account is linked unless the bank refuses it: %s', async (_name, reply, links) => {
  const account = { accountName: '입출금', accountNumber: '110-1' };
  jest.mocked(getBankAccountList).mockResolvedValue({ success: true, response: { accountList: [account] } });
  jest.mocked(postBankAccountRegister).mockResolvedValue({ ...reply, response: null });
  jest.mocked(showToast).mockClear();
  const pick = await renderSceneHook(() => useAccountPick({ route: 'accountCard', kindType: 0, financeId: 4 }));
  await act(async () => pick.current.choice.toggle(0));
  await act(async () => pick.current.register());
  expect(postBankAccountRegister).toHaveBeenLastCalledWith(4, account);
  expect([router.popTo.mock.calls.length, jest.mocked(showToast).mock.calls.length]).toEqual([links, links]);
});
