/** The three things that staff can clock in with. */
import type { StoreDevice } from '#/api/clients/store';
import { textOf } from '#/core/serverValues';

/**
 * The app's own names, also used as scene choices and lookup keys. Wi-Fi and Bluetooth devices
 * keep the `device_type` they came with.
 */
export const DEVICE_TYPE = { WIFI: 'wifi', BLUETOOTH: 'bluetooth', BEACON: 'beacon' } as const;

export type DeviceKind = (typeof DEVICE_TYPE)[keyof typeof DEVICE_TYPE];

export const deviceLabels = { wifi: 'wifi', bluetooth: 'bluetooth', beacon: 'kelvoDevice' } as const;

export interface DevicesInUse {
  kind: DeviceKind;
  devices: StoreDevice[];
}

/** A workplace uses one kind: a beacon before Wi-Fi before Bluetooth. */
export function devicesInUse(all: readonly StoreDevice[]): DevicesInUse | undefined {
  const ofType = (type: string) => all.filter(({ device_type }) => device_type === type);
  // The set keeps the order of first appearance, and `flatMap` then gathers the devices type by
  // type. A bare 'BEACON' lacks the underscore and is left out.
  const beacons = [...new Set(all.map(({ device_type }) => textOf(device_type)))]
    .filter((type) => type.startsWith('BEACON_'))
    .flatMap(ofType)
    .map((beacon) => ({ ...beacon, device_type: DEVICE_TYPE.BEACON, device_key: 'Kelvo' }));
  // The order of this array is the precedence, as `find` stops at the first kind with a device.
  return [
    { kind: DEVICE_TYPE.BEACON, devices: beacons },
    { kind: DEVICE_TYPE.WIFI, devices: ofType('WiFi') },
    { kind: DEVICE_TYPE.BLUETOOTH, devices: ofType('BLUETOOTH') },
  ].find(({ devices }) => devices.length > 0);
}
