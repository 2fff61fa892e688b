/*
 * Exercises the registration of a network when the first request fails without an answer. A shared
 * helper reads a network, sends it once and lets that request be rejected. The tests then leave
 * the scene or press again, and count the calls that follow.
 */
import { act } from '@testing-library/react-native';
import { getStoreDeviceInfo, registerWifi } from '#/api/clients/store';
import { noteSending } from '#/api/refusals';
import { popScene } from '#/core/scenes';
import { AuthService } from '#/core/storage/AuthService';
import { connectedWifi } from '#/platform/wifi';
import { renderSceneHook } from '#/testing/scene';
import { useWifiRegistration } from './useWifiRegistration';

jest.mock('#/api/clients/store');
jest.mock('#/platform/wifi');
jest.mock('../permissionChains', () => ({ mayReadWifi: async () => true }));

const register = jest.mocked(registerWifi);

async function registerOverLostAnswer(fetchStoreDeviceInfo = jest.fn()) {
  await AuthService.getInstance().setStoreId(101);
  jest.mocked(connectedWifi).mockResolvedValue({ ssid: 'shop', bssid: '00:1a:2b:3c:4d:5e' } as never);
  // The reset drops the calls of an earlier test, on which the counts below depend. The first call
  // is rejected; later ones fall through to the implementation that resolves.
  register.mockReset().mockRejectedValueOnce('No network');
  register.mockImplementation(async (network) => (noteSending(network), {} as never));
  const wifi = await renderSceneHook(() => useWifiRegistration({ fetchStoreDeviceInfo }));
  await act(async () => wifi.current.readNetwork());
  await act(async () => wifi.current.register());
  return wifi;
}

test('the device management hears of a registration whose answer was lost, also by the back key', async () => {
  const fetchStoreDeviceInfo = jest.fn();
  await registerOverLostAnswer(fetchStoreDeviceInfo);
  popScene();
  // Gives the work that leaving the scene sets off 5 ms of real time before the count is read.
  await act(() => new Promise((resolve) => setTimeout(resolve, 5)));
  expect(fetchStoreDeviceInfo).toHaveBeenCalledTimes(1);
});

// The listed key equals the ssid that the helper registered, so the count stays at 1; with an
// empty list the second press sends again and makes 2.
test.each([
  ['has arrived', [{ device_key: 'shop' }], 1],
  ['has not arrived', [], 2],
])('the next press after a lost answer looks whether the network %s', async (_name, device_list, calls) => {
  jest.mocked(getStoreDeviceInfo).mockResolvedValue({ device_list } as never);
  const wifi = await registerOverLostAnswer();
  await act(async () => wifi.current.register());
  expect(register).toHaveBeenCalledTimes(calls);
});
