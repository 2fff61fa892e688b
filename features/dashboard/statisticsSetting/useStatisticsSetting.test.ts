/*
 * Saves an edited choice twice, the first time with one of two requests failing, and checks which
 * rows the second save sends. Between the two, the mocked read is changed to answer with the row
 * that the first save did make.
 */
import { act } from '@testing-library/react-native';
import { StoreSettingService } from '#/api/clients/storeSettings';
import { renderSceneHook, router } from '#/testing/scene';
import { useStatisticsSetting } from './useStatisticsSetting';

jest.mock('#/api/clients/storeSettings', () => ({
  ...jest.requireActual<object>('#/api/clients/storeSettings'),
  StoreSettingService: { getDashboardSetting: jest.fn(), setUserSetting: jest.fn() },
}));

const { getDashboardSetting, setUserSetting } = jest.mocked(StoreSettingService);

test('after a half-done save, rows that were made are changed and only the others are made', async () => {
  const preset = { env_id: 'ROLLS_ABNORMAL_RATE_ENABLED', env_type: 'BOOLEAN', value: '1', store_id: '0' };
  getDashboardSetting.mockResolvedValue({ data: [preset] });
  const setting = await renderSceneHook(() => useStatisticsSetting('101'));
  await act(async () => setting.current.toggle('total_work_time'));
  // Rows are sent in list order, so the success goes to the preset and the failure to the row that
  // the toggle appended.
  setUserSetting.mockResolvedValueOnce({}).mockRejectedValueOnce('Closed');
  await act(async () => setting.current.save());

  getDashboardSetting.mockResolvedValue({ data: [{ ...preset, store_id: 101, store_user_env_var_id: 7 }] });
  // Forgets the calls of the first save, so that only those of the second are compared.
  setUserSetting.mockClear();
  await act(async () => setting.current.save());
  expect(setUserSetting.mock.calls.map(([row]) => [row.env_id, row.store_user_env_var_id, row.value])).toEqual([
    ['ROLLS_ABNORMAL_RATE_ENABLED', 7, 1],
    ['TOTAL_WORK_TIME_ENABLED', undefined, 1],
  ]);
  await act(() => new Promise((resolve) => setTimeout(resolve, 5)));
  // Two saves but one refresh: the failed one must not announce an update.
  expect(router.refresh.mock.calls).toEqual([[{ update: true }]]);
});
