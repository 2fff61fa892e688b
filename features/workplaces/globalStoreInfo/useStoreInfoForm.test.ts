/*
 * Follows one form through a failed load, a first press of save that only brings the stored
 * record, and a second press that sends it. The address differs between the page's copy and the
 * stored record, so the request shows which of them was used.
 */
import { act } from '@testing-library/react-native';
import { updateStoreInfo } from '#/api/clients/store';
import { renderSceneHook, router } from '#/testing/scene';
import { loadStoreInfo, type InterfaceProps } from './storeInfo';
import { useStoreInfoForm } from './useStoreInfoForm';

jest.mock('#/api/clients/store');
jest.mock('#/ui/toast/showToast');
// Only the load is replaced. `formOf`, `isAllValid` and `updateOf` stay real, which is why the
// mock comes after the spread.
jest.mock('./storeInfo', () => ({ ...jest.requireActual<object>('./storeInfo'), loadStoreInfo: jest.fn() }));

const page = {
  ...{ store_id: 4, store_name: 'Shop', store_phone: '2125550100', country_code: 'US', country_name: 'America' },
  ...{ address1: '1 Old St', address2: '', cityName: 'Town', region: 'State', postal_code: '100' },
} as InterfaceProps;

test('what the page had is not saved while the form could not load what is stored now', async () => {
  jest.mocked(loadStoreInfo).mockRejectedValueOnce('No network');
  const form = await renderSceneHook(() => useStoreInfoForm(page));
  act(() => form.current.change({ store_name: 'New name' }));
  expect(form.current).toMatchObject({ hasFailed: true, isAllFormValid: false, form: { address1: '1 Old St' } });
  jest.mocked(loadStoreInfo).mockResolvedValue({ ...page, address1: '2 New St', nick_id: '' });
  // Nothing is loaded at this press, so it loads again and sends nothing; the new address shows in
  // the form before it is saved.
  await act(async () => form.current.save());
  expect(updateStoreInfo).not.toHaveBeenCalled();
  expect(form.current.isAllFormValid).toBe(true);
  jest.mocked(updateStoreInfo).mockRejectedValue('No network');
  await act(async () => form.current.save());
  expect(jest.mocked(updateStoreInfo).mock.lastCall?.[0]).toMatchObject({
    store_name: 'New name',
    detail_address: '2 New St',
  });
  // It may have arrived all the same.
  await act(() => new Promise((resolve) => setTimeout(resolve, 5)));
  expect(router.refresh.mock.calls).toEqual([[{ needToUpdate: true }]]);
});
