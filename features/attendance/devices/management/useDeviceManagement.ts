/*
 * Loads the role and the devices of the current store, and offers adding and deleting to those
 * with full authority. Role and list come from one load, so a failure of either counts as a failed
 * load. A deletion reloads the list, and the scene for adding a device receives
 * `fetchStoreDeviceInfo` to do the same.
 */
import { useRef, useState } from 'react';
import { getStoreDeviceInfo, type StoreDevice } from '#/api/clients/store';
import { EventTracker } from '#/core/analytics';
import { openScene } from '#/core/scenes';
import { listOf } from '#/core/serverValues';
import { currentStoreId } from '#/core/storage/currentIds';
import { strings } from '#/core/texts/strings';
import { loadRoleId } from '#/domain/roles/loadRoleId';
import { checkFullAuthority } from '#/domain/roles/permission';
import type { WalkThroughWorkplace } from '#/domain/walkthrough/steps';
import { showAlert } from '#/platform/alert';
import { useLoad } from '#/ui/loading/useLoad';
import { useSending } from '#/ui/loading/useSending';
import { devicesInUse } from '../deviceKinds';
import { deleteDevicesBluetoothWifi } from '../devicesService';

function confirmsDeletion(): Promise<boolean> {
  // Settles when one of the two buttons is pressed; cancelling gives false rather than a
  // rejection, so it is not treated as a failure.
  return new Promise((resolve) =>
    showAlert(strings.areYouDeleting, strings.areYouDeletingDescription, [
      { text: strings.delete, onPress: () => resolve(true) },
      { text: strings.cancel, style: 'cancel', onPress: () => resolve(false) },
    ]),
  );
}

export function useDeviceManagement(dashboardInfo?: WalkThroughWorkplace) {
  const [roleId, setRoleId] = useState(0);
  const { isSending, send } = useSending();

  // A reply without a list changes nothing.
  const lastList = useRef<StoreDevice[]>([]);
  const list = useLoad(async () => {
    setRoleId(await loadRoleId());
    const { device_list } = await getStoreDeviceInfo({ store_id: await currentStoreId() });
    if (device_list) lastList.current = listOf(device_list);
    return lastList.current;
  });

  // Undefined both before the first load and for a list without a usable device, which is why
  // `isKnown` is returned separately.
  const inUse = list.value && devicesInUse(list.value);
  const fetchStoreDeviceInfo = () => void list.reload();

  return {
    inUse,
    isKnown: list.value !== undefined,
    hasFailed: list.hasFailed,
    isBusy: list.isLoading || isSending,
    fetchStoreDeviceInfo,

    addDevice() {
      list.whenLoaded(() => {
        if (!checkFullAuthority(roleId)) return;
        EventTracker.track('bt_addDevice');
        openScene('selectDevice', { fetchStoreDeviceInfo, dashboardInfo });
      });
    },

    deleteDevice({ device_id }: StoreDevice) {
      // Checked before the sending starts, so that a user without authority is not asked to
      // confirm first.
      if (!checkFullAuthority(roleId)) return;
      void send(async ({ waitFor }) => {
        // Counts the press, even if the user then cancels.
        EventTracker.track('bt_deviceInUse_delete', { Device: inUse?.kind });
        if (!(await waitFor(confirmsDeletion()))) return;
        // Also after a lost answer: the device may be gone.
        await deleteDevicesBluetoothWifi(await currentStoreId(), { device_id }).finally(list.reload);
        // Reached only if the deletion succeeded. `inUse` is still the value from the render of
        // the press, so the kind is known although the device is gone.
        EventTracker.track('device_deleted', { Device: inUse?.kind });
      });
    },
  };
}
