/*
 * Runs the management hook against mocked services, to check its authority rule and how it treats
 * failed or incomplete replies.
 */
import { act } from '@testing-library/react-native';
import { getStoreDeviceInfo } from '#/api/clients/store';
import { getRoleId } from '#/api/clients/user';
import { strings } from '#/core/texts/strings';
import { alerts, renderSceneHook, router } from '#/testing/scene';
import { deleteDevicesBluetoothWifi } from '../devicesService';
import { useDeviceManagement } from './useDeviceManagement';

jest.mock('#/api/clients/store');
jest.mock('#/api/clients/user');
jest.mock('../devicesService');

const network = { device_id: 1, device_key: 'shop', device_type: 'WiFi' };

beforeEach(() => {
  // Role 4 has the authority to add and delete; the first test replaces it with 8, which has not.
  jest.mocked(getRoleId).mockResolvedValue({ data: 4 } as never);
  jest.mocked(getStoreDeviceInfo).mockResolvedValue({ device_list: [network] } as never);
});

test('without full authority the devices can be read, but neither deleted nor added', async () => {
  jest.mocked(getRoleId).mockResolvedValue({ data: 8 } as never);
  const hook = await renderSceneHook(() => useDeviceManagement());
  expect(hook.current.inUse?.devices).toEqual([network]);
  // The refusal comes before the confirmation, so the first alert is already `noPermission`, and
  // it is answered before the second press.
  await act(async () => hook.current.deleteDevice(network));
  await alerts.answer();
  await act(async () => hook.current.addDevice());
  expect(alerts.told()).toEqual([strings.noPermission, strings.noPermission]);
  expect(deleteDevicesBluetoothWifi).not.toHaveBeenCalled();
  expect(router.open).not.toHaveBeenCalled();
});

test('a list that failed to load is not taken for an empty one, and a reply without a list changes nothing', async () => {
  // Just the first load fails. The list expected at the end must therefore come from a load that
  // the press on add sets off; the later empty reply then has to leave it in place.
  jest.mocked(getStoreDeviceInfo).mockRejectedValueOnce('No network');
  const hook = await renderSceneHook(() => useDeviceManagement());
  await act(async () => hook.current.addDevice());
  expect(router.open).not.toHaveBeenCalled();
  jest.mocked(getStoreDeviceInfo).mockResolvedValue({} as never);
  await act(async () => hook.current.fetchStoreDeviceInfo());
  expect(hook.current.inUse?.devices).toEqual([network]);
});
