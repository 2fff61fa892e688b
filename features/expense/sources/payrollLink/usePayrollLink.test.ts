import { act } from '@testing-library/react-native';
import { legacy_createStore as createStore } from 'redux';
import { AuthService } from '#/core/storage/AuthService';
import { renderSceneHook, router } from '#/testing/scene';
import { tell } from '#/ui/alerts';
import { postPayrollSyncExpense } from '../../service/sources';
import { usePayrollLink } from './usePayrollLink';

jest.mock('#/ui/alerts');
jest.mock('#/ui/toast/showToast');
jest.mock('../../service/sources');

const hr = (store_id?: number) => ({ store_id, module_type: 'HR' });
const dataSource = [
  { storeGroupId: 12, storeList: [hr(3), hr(1), { store_id: 9, module_type: 'EXPENSE' }, hr(2), hr()] },
  { storeList: [hr(7)] },
];

test.each([
  ['a company', 12, [1, 2, 3]],
  ['a workplace outside any', null, [7, 3]],
])('%s sends the linked workplaces, then the chosen one, and can try again', async (_name, groupId, kelvoStoreIds) => {
  await AuthService.getInstance().setStoreGroupId(groupId);
  const post = jest.mocked(postPayrollSyncExpense).mockReset();
  post.mockRejectedValueOnce('refused').mockResolvedValue({ return_code: 200 });
  const onRefresh = jest.fn();
  const link = await renderSceneHook(() => usePayrollLink({ interlockAbleStoreList: [{ storeId: 3 }], onRefresh }), {
    store: createStore(() => ({ store: { dataSource } })),
  });
  act(() => link.current.toggle(3));
  await act(() => link.current.link());
  expect(router.pop).not.toHaveBeenCalled();
  await act(() => link.current.link());
  await act(() => new Promise((resolve) => setTimeout(resolve, 0)));
  expect(post).toHaveBeenLastCalledWith({ kelvoStoreIds });
  expect([onRefresh.mock.calls.length, router.pop.mock.calls.length]).toEqual([1, 1]);
});

test('nothing is unlinked while the workplaces are not known', async () => {
  await AuthService.getInstance().setStoreGroupId(12);
  const post = jest.mocked(postPayrollSyncExpense).mockReset();
  jest.mocked(tell).mockResolvedValue();
  const link = await renderSceneHook(() => usePayrollLink({ interlockAbleStoreList: [{ storeId: 3 }] }), {
    store: createStore(() => ({ store: { dataSource: [] } })),
  });
  expect(await act(() => link.current.link())).toMatchObject({ status: 'done' });
  expect(post).not.toHaveBeenCalled();
  expect(tell).toHaveBeenCalledTimes(1);
});
