/** A browser cannot listen for transmitters: the signals come from the played phone. */
import type { BluetoothSignal, Scan } from './bluetooth';
import { playedPhone } from './browserHost';

declare module './browserHost' {
  interface PlayedPhone {
    /** When it is off, the user is asked to turn it on, and does so unless it `staysOff`. */
    bluetooth: 'on' | 'off' | 'staysOff';
    /** Each advertises again and again while a scan runs. */
    bluetoothSignals: BluetoothSignal[];
    isScanning: boolean;
  }
}

const advertisingInterval = 200;

export async function startBluetooth(): Promise<void> {}

export async function ensureBluetoothOn(): Promise<boolean> {
  const phone = playedPhone();
  if (phone?.bluetooth === 'off') phone.bluetooth = 'on';
  return phone?.bluetooth === 'on';
}

export function scanForSignals({ seconds, onSignal }: Scan): () => void {
  const phone = playedPhone();
  const advertising = setInterval(
    () => phone?.bluetoothSignals.forEach((signal) => onSignal({ ...signal })),
    advertisingInterval,
  );
  const timeUp = setTimeout(stop, seconds * 1000);
  function stop() {
    clearInterval(advertising);
    clearTimeout(timeUp);
    if (phone) phone.isScanning = false;
  }
  if (phone) phone.isScanning = true;
  return stop;
}
