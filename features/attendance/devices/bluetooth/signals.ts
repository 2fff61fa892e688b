/** Which of the transmitters nearby can serve as a clock-in device. */
import type { BluetoothSignal } from '#/platform/bluetooth';
import type { BluetoothRegistration } from '../devicesService';

export const RSSI_CUT_OFF_LEVELS = { low: -80, mid: -70, high: -60 } as const;

export type ListedSignal = BluetoothSignal & { name: string };

/** The maker's own beacons are ordered, not found. */
const ownBeaconName = /^(Kelv.{10}|Kv.{10}\d{5})$/;

function isOffered(signal: BluetoothSignal): signal is ListedSignal {
  const { id, name, rssi } = signal;
  return !!id && !!name && typeof rssi === 'number' && rssi > RSSI_CUT_OFF_LEVELS.low && !ownBeaconName.test(name);
}

/** A transmitter keeps the place where it was first listed, so that no row moves under the finger. */
export function withSignal(signals: ListedSignal[], signal: BluetoothSignal): ListedSignal[] {
  if (!isOffered(signal)) return signals;
  if (!signals.some(({ id }) => id === signal.id)) return [...signals, signal];
  return signals.map((listed) => (listed.id === signal.id ? signal : listed));
}

export function strengthIcon(rssi: number): 'rss' | 'rss2' | 'rss3' | undefined {
  if (!rssi) return undefined;
  if (rssi > RSSI_CUT_OFF_LEVELS.high) return 'rss';
  return rssi > RSSI_CUT_OFF_LEVELS.mid ? 'rss2' : 'rss3';
}

/** Only Android's identifier is a MAC address; that of iOS would mean nothing to another phone. */
export function registrationOf({ id, name }: ListedSignal): BluetoothRegistration {
  return { device_key: name, force: 0, ...(id.length === 17 && { mac_address: id.toUpperCase() }) };
}
