/** Listens for the Bluetooth Low Energy transmitters near the phone. */
import { Platform } from 'react-native';
import BleManager from 'react-native-ble-manager';

/** One advertisement of a transmitter. */
export interface BluetoothSignal {
  /** On Android its MAC address; iOS gives an identifier of its own. */
  id: string;
  name?: string | null;
  /** Strength in dBm. */
  rssi: number;
}

export interface Scan {
  seconds: number;
  /** Also for each repeated advertisement. */
  onSignal: (signal: BluetoothSignal) => void;
  onFailure: () => void;
}

let started: Promise<void> | undefined;

/** Call it ahead of the first question: iOS asks for its permission now, and takes a moment to know the adapter's state. */
export function startBluetooth(): Promise<void> {
  // Each start of the library registers its receivers anew.
  started ??= BleManager.start({ showAlert: false }).catch((reason: unknown) => {
    started = undefined;
    throw reason;
  });
  return started;
}

/** Whether Bluetooth is on. Android asks the user to turn it on; iOS lets no app do that. */
export async function ensureBluetoothOn(): Promise<boolean> {
  try {
    await startBluetooth();
    if (Platform.OS === 'ios') return String(await BleManager.checkState()) === 'on';
    await BleManager.enableBluetooth();
    return true;
  } catch {
    return false;
  }
}

/** Scans until the time is up or the function that this gives is called. Android ends an app that lacks the permissions. */
export function scanForSignals({ seconds, onSignal, onFailure }: Scan): () => void {
  const discoveries = BleManager.onDiscoverPeripheral(onSignal);
  BleManager.scan({ serviceUUIDs: [], seconds, allowDuplicates: true }).catch(onFailure);
  return () => {
    discoveries.remove();
    // It fails only where there is no Bluetooth, and so no scan.
    BleManager.stopScan().catch(() => {});
  };
}
