/*
 * Holds the two steps of registering the phone's network: the first looks it up and opens the
 * confirmation, the second sends what was found. They share the ssid and bssid kept in state, so
 * the second relies on the first having stored them. Each step runs through a sender of its own.
 */
import { useState } from 'react';
import { registerWifi } from '#/api/clients/store';
import { EventTracker } from '#/core/analytics';
import { ignoreFailure } from '#/core/failures';
import type { SceneProps } from '#/core/scenes';
import { currentStoreId } from '#/core/storage/currentIds';
import { strings } from '#/core/texts/strings';
import { connectedWifi } from '#/platform/wifi';
import { tell } from '#/ui/alerts';
import { useSending } from '#/ui/loading/useSending';
import { mayReadWifi } from '../permissionChains';
import { createRegistration, useDeviceSending } from '../registration';
import { useCompletionNotice } from '../useCompletionNotice';
import { isUsableBSSID, refineBSSID } from './refineBSSID';

const pauseBetweenPopups = 800;

export function useWifiRegistration(properties: SceneProps['wifiRegister']) {
  const { walkThrough, walkThroughDelay = 1000 } = properties;
  const [{ ssid, bssid }, setNetwork] = useState({ ssid: '', bssid: '' });
  const [isModalVisible, setIsModalVisible] = useState(false);
  const completion = useCompletionNotice(walkThroughDelay);
  const attempt = useSending();
  const { isSending, send } = useDeviceSending(properties);
  // The initialiser runs once per mount, so a second press goes through the same function as the
  // first.
  const [placeRegistration] = useState(() => createRegistration(registerWifi));

  return {
    ssid,
    isModalVisible,
    isCompleteModalVisible: completion.isVisible,
    isSending,

    readNetwork: () =>
      void attempt.send(async () => {
        if (!(await mayReadWifi())) return;
        // A lookup that yields no network gives no address, and so ends at the same notice as a
        // withheld one.
        const network = await connectedWifi().catch(ignoreFailure);
        const address = refineBSSID(network?.bssid);
        if (!isUsableBSSID(address)) return tell(strings.noticeWifiConnect);
        // Reached only past the check, so the stored bssid is either the initial empty string or a
        // full address of 17 characters.
        setNetwork({ ssid: network?.ssid ?? '', bssid: address });
        setIsModalVisible(true);
      }),

    cancel: () => setIsModalVisible(false),

    register: () =>
      void send(async () => {
        const store_id = await currentStoreId();
        // The network's name serves as the device key. If this rejects, the steps below are
        // skipped and the confirmation stays open.
        await placeRegistration({ device_key: ssid, force: 0, mac_address: bssid, memo: '', store_id });
        EventTracker.track(walkThrough ? 'selectDevice_registerwifi_complete' : 'wifi_register_complete');
        setIsModalVisible(false);
        await completion.show(pauseBetweenPopups);
      }),
  };
}
