/** The Wi-Fi network that the phone is on. The systems name it only to an app that may know the phone's position. */
import NetInfo, { NetInfoStateType } from '@react-native-community/netinfo';

export interface WifiNetwork {
  ssid: string | null;
  /** The access point's hardware address, as the system writes it. */
  bssid: string | null;
}

/** Nothing when the phone is on none. */
export async function connectedWifi(): Promise<WifiNetwork | undefined> {
  // Left alone, the library would keep asking an outside server whether the internet can be reached.
  NetInfo.configure({ shouldFetchWiFiSSID: true, reachabilityShouldRun: () => false });
  const state = await NetInfo.fetch('wifi');
  // After the first question the library still takes a moment to learn whether the phone is connected. The names are
  // always current.
  if (state.type !== NetInfoStateType.wifi || !state.details.bssid) return undefined;
  return { ssid: state.details.ssid, bssid: state.details.bssid };
}
