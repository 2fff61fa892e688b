/** What must be allowed and switched on before the phone tells of the signals around it. */
import { Platform } from 'react-native';
import { strings, type TextKey } from '#/core/texts/strings';
import { showAlert } from '#/platform/alert';
import { hasPermission, isLocationOn, requestPermission, systemVersion, type Permission } from '#/platform/permissions';
import { tell } from '#/ui/alerts';

/** One of Android's conditions, from an API level on. */
interface Check {
  needs: Permission | 'locationServices';
  fromVersion: number;
  explanation: TextKey;
}

const location: Check = {
  needs: 'location',
  fromVersion: 0,
  explanation: 'requestAccessFineLocationPermissionDescriptionForOwner',
};

const scanChecks: Check[] = [
  location,
  { needs: 'locationServices', fromVersion: 23, explanation: 'requireLocationServicesForBeacon' },
  { needs: 'bluetoothScan', fromVersion: 31, explanation: 'requestBluetoothPermission' },
  { needs: 'bluetoothConnect', fromVersion: 31, explanation: 'requestBluetoothPermission' },
];

const wifiChecks: Check[] = [
  location,
  { needs: 'locationServices', fromVersion: 28, explanation: 'requireLocationServicesForWifiInfo' },
];

function agreesToBeAsked(explanation: string): Promise<boolean> {
  return new Promise((resolve) =>
    showAlert('', explanation, [
      { text: strings.cancel, style: 'cancel', onPress: () => resolve(false) },
      { text: strings.confirm, onPress: () => resolve(true) },
    ]),
  );
}

/** After each request all is checked from the start, whatever the answer was: only cancelling ends the attempt. */
async function passes(checks: Check[]): Promise<boolean> {
  for (const { needs, fromVersion, explanation } of checks) {
    if (systemVersion() < fromVersion) continue;
    if (needs === 'locationServices') {
      if (await isLocationOn()) continue;
      await tell(strings[explanation]);
      return false;
    }
    if (await hasPermission(needs)) continue;
    if (!(await agreesToBeAsked(strings[explanation]))) return false;
    await requestPermission(needs);
    return passes(checks);
  }
  return true;
}

/** When not, the user has been told why. iOS asks by itself when Bluetooth is first used. */
export async function mayScan(): Promise<boolean> {
  return Platform.OS === 'ios' || passes(scanChecks);
}

/** When not, the user has been told why. */
export async function mayReadWifi(): Promise<boolean> {
  if (Platform.OS !== 'ios') return passes(wifiChecks);
  if (systemVersion() < 13 || (await requestPermission('locationAlways'))) return true;
  await tell(strings.wifiInfoFailedLocationPermission);
  return false;
}
