/*
 * Checks that a failed role load does not count as lacking authority.
 */
import { act } from '@testing-library/react-native';
import { getRoleId } from '#/api/clients/user';
import { alerts, renderSceneHook, router } from '#/testing/scene';
import { DEVICE_TYPE } from '../deviceKinds';
import { useDeviceSelection } from './useDeviceSelection';

jest.mock('#/api/clients/user');

test('an owner whose role got no answer is not refused: the press asks again', async () => {
  // The load on opening takes the rejection, so `proceed` has no role and asks again; that second
  // call gets 4, and the Wi-Fi scene opens without an alert.
  jest
    .mocked(getRoleId)
    .mockRejectedValueOnce('No network')
    .mockResolvedValue({ data: 4 } as never);
  const selection = await renderSceneHook(() => useDeviceSelection({ walkThrough: 'card' }));
  act(() => selection.current.select(DEVICE_TYPE.WIFI));
  await act(async () => selection.current.proceed());
  expect(router.open).toHaveBeenCalledWith('wifiRegister', expect.objectContaining({ walkThrough: 'card' }));
  expect(alerts.told()).toEqual([]);
});
