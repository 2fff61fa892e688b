import { CommonData } from '#/core/commonData';
import { strings } from '#/core/texts/strings';

const textKeys = ['noDeviceUse', 'wifiUse', 'beaconUse', 'bluetoothUse'] as const;

/** What the chosen workplace's staff clock in with; nothing for a kind of device that the app does not know. */
export function commuteTypeText(): string | undefined {
  const key = textKeys[CommonData.getInstance().getCommuteDevice()];
  return key && strings[key];
}
