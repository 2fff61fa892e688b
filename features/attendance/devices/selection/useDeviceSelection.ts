/*
 * Keeps the chosen kind of device and opens its set-up once the user's authority is confirmed. The
 * role is loaded in advance, so `proceed` can usually decide without another request.
 */
import { useState } from 'react';
import { EventTracker } from '#/core/analytics';
import { useOwnScene } from '#/core/ownScene';
import { navigateByAccount, openScene } from '#/core/scenes';
import { loadRoleId } from '#/domain/roles/loadRoleId';
import { checkFullAuthority } from '#/domain/roles/permission';
import { stepPropsOf } from '#/domain/walkthrough/steps';
import { useLoad } from '#/ui/loading/useLoad';
import { useSending } from '#/ui/loading/useSending';
import { DEVICE_TYPE, type DeviceKind } from '../deviceKinds';
import type { RegistrationProps } from '../registration';

function openSetUp(kind: DeviceKind, properties: RegistrationProps): void {
  const step = stepPropsOf(properties);
  if (kind === DEVICE_TYPE.BEACON) {
    // A beacon is ordered rather than registered, so this scene gets the shipping information but
    // no reload callback.
    return navigateByAccount('deviceRequest')({ ...step, isEnableShipping: step.dashboardInfo?.shipping });
  }
  const { fetchStoreDeviceInfo } = properties;
  openScene(kind === DEVICE_TYPE.WIFI ? 'wifiRegister' : 'bluetoothSetting', { ...step, fetchStoreDeviceInfo });
}

export function useDeviceSelection(properties: RegistrationProps) {
  const scene = useOwnScene();
  const role = useLoad(loadRoleId);
  const [selected, select] = useState<DeviceKind>();
  const { isSending, send } = useSending();

  const proceed = () =>
    void send(async () => {
      // The order matters: without a choice no role is asked for, and the scene is checked last
      // because the user may have left it while the role was loading.
      if (!selected || !checkFullAuthority(role.value ?? (await loadRoleId())) || !scene.isOnTop()) return;
      EventTracker.track('bt_selectDevice_select', { Device: selected });
      openSetUp(selected, properties);
    });

  return { isLoading: role.isLoading || isSending, selected, select, proceed };
}
