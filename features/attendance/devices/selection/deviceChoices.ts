/*
 * Holds what the selection cards show; the order of the array is their order on the screen.
 */
import type { TextKey } from '#/core/texts/strings';
import type { ImageAssets } from '#/ui/images';
import { DEVICE_TYPE, type DeviceKind } from '../deviceKinds';

/**
 * Upper end of both ratings and the number of stars drawn, so a higher rating would look no
 * different from 3.
 */
export const mostStars = 3;

export interface DeviceChoice {
  kind: DeviceKind;
  image: keyof typeof ImageAssets;
  reliability: number;
  convenience: number;
  description: TextKey;
  /**
   * Left out where the card needs no warning.
   */
  warning?: TextKey;
}

export const deviceChoices: DeviceChoice[] = [
  { kind: DEVICE_TYPE.WIFI, image: 'wifiBig', reliability: 1, convenience: 3, description: 'wifiDescription' },
  {
    kind: DEVICE_TYPE.BLUETOOTH,
    image: 'bluetoothBig',
    reliability: 2,
    convenience: 2,
    description: 'bluetoothDescription',
  },
  {
    kind: DEVICE_TYPE.BEACON,
    image: 'beaconBig',
    reliability: 3,
    convenience: 1,
    description: 'kelvoDeviceDescription',
    warning: 'kelvoDeviceDescriptionWarning',
  },
];
