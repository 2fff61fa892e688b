/*
 * Checks that a late answer to the payroll inquiry opens the choice of workplaces only if the home
 * is still on top. The answer is held back, the home is left or not, and then the answer arrives.
 */
import { act } from '@testing-library/react-native';
import { openScene } from '#/core/scenes';
import { hold } from '#/testing/heldCall';
import { renderSceneHook, router } from '#/testing/scene';
import { getWithdrawalList } from '../../service/home';
import { getPayrollAuthorizationInquiry } from '../../service/sources';
import { useCashFlow } from './useCashFlow';

jest.mock('../../service/home');
jest.mock('../../service/sources');

const workplaces = [
  { storeId: 31, mapped: true },
  { storeId: 32, mapped: false },
];

test.each([
  ['opens over the home', false],
  ['no longer opens once the home was left', true],
])('the choice of workplaces to link %s', async (_name, isLeft) => {
  // The hook asks for the withdrawals before the other replies, so this failure ends its load
  // early and the later calls need no answers.
  jest.mocked(getWithdrawalList).mockRejectedValue('no network');
  const card = await renderSceneHook(() => useCashFlow({ refreshing: false, payRollStoreIdList: [31, 32] }));
  const answerLate = hold(getPayrollAuthorizationInquiry);
  act(() => void card.current.linkPayroll());
  if (isLeft) act(() => openScene('mainStoreList'));
  await answerLate({ response: { storeAuthInfos: workplaces } });

  expect(getPayrollAuthorizationInquiry).toHaveBeenCalledWith({ kelvoStoreIds: '31,32' });
  // Only workplace 32 is expected, since 31 is already mapped.
  const choice = ['selectStoreList', { interlockAbleStoreList: [workplaces[1]], onRefresh: expect.any(Function) }];
  expect(router.open.mock.calls).toEqual([isLeft ? ['mainStoreList', undefined] : choice]);
});
