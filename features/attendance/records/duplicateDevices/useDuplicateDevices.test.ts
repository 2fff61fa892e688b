/*
 * Runs the hook with both API clients mocked and checks what happens when an answer is lost. One
 * case loses the answer to a confirmation, the other the first answer about the role. In both, the
 * hook has to ask again instead of giving up.
 */
import { act } from '@testing-library/react-native';
import { confirmRollsDeviceDuplicate, getDeviceDuplicateList } from '#/api/clients/workRecords';
import { getRoleId } from '#/api/clients/user';
import { alerts, renderSceneHook, router } from '#/testing/scene';
import { useDuplicateDevices } from './useDuplicateDevices';

jest.mock('#/api/clients/workRecords');
jest.mock('#/api/clients/user');

const phone = { create_at: 1, parent_uuid: 'phone', store_id: 101 };
/**
 * `listed` holds one phone and `none` an empty `mapList`, the answer on which the hook closes the
 * scene.
 */
const [listed, none] = [{ mapList: [{ deviceList: phone }] }, { mapList: [] }] as never[];

beforeEach(() => {
  jest.mocked(getRoleId).mockResolvedValue({ data: 4 } as never);
});

test('a confirmation whose answer is lost is looked for, and the last one closes the scene', async () => {
  // The load on mounting takes the first answer, the reload after the rejected confirmation takes
  // the second.
  jest.mocked(getDeviceDuplicateList).mockResolvedValueOnce(listed!).mockResolvedValueOnce(none!);
  jest.mocked(confirmRollsDeviceDuplicate).mockRejectedValue('No network');
  const review = await renderSceneHook(() => useDuplicateDevices({ store_id: 101 }));
  await act(async () => review.current.confirm(review.current.duplicateList[0]!));
  expect(router.pop).toHaveBeenCalledTimes(1);
  await act(() => new Promise((resolve) => setTimeout(resolve, 5)));
  expect(router.refresh.mock.calls).toEqual([[{ update: true }]]);
});

test('records are not kept from an owner whose role got no answer', async () => {
  jest.mocked(getDeviceDuplicateList).mockResolvedValue(listed!);
  // The load on mounting gets the rejection, so `role.value` is missing and `edit` must ask a
  // second time, which yields 4.
  jest
    .mocked(getRoleId)
    .mockRejectedValueOnce('No network')
    .mockResolvedValue({ data: 4 } as never);
  const review = await renderSceneHook(() => useDuplicateDevices({ store_id: 101 }));
  await act(async () => review.current.edit({ rolls_id: 5, user_id: 7, start_time_e: 9000 } as never));
  expect(router.open).toHaveBeenCalledWith('workRecordAndCalendarEdit', expect.objectContaining({ staff_id: 7 }));
  expect(alerts.told()).toEqual([]);
});
