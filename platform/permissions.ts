/** What the user has allowed the app. Limited access counts as allowed, and so does what a system never asks for. */
import { hasServicesEnabledAsync } from 'expo-location';
import { Platform } from 'react-native';
import {
  check,
  PERMISSIONS,
  request,
  requestMultiple,
  type Permission as SystemPermission,
} from 'react-native-permissions';

export type Permission =
  | 'location'
  | 'locationAlways'
  | 'camera'
  | 'photoLibrary'
  | 'bluetoothScan'
  | 'bluetoothConnect'
  | 'readAudio'
  | 'mediaLocation'
  | 'readStorage'
  | 'writeStorage';

/** Android's API level, or the major version of iOS. */
export const systemVersion = (): number => parseInt(String(Platform.Version), 10);

function systemPermission(permission: Permission): SystemPermission | undefined {
  const { ANDROID, IOS } = PERMISSIONS;
  const between = (first: number, last: number, name: SystemPermission) =>
    systemVersion() >= first && systemVersion() <= last ? name : undefined;
  const names: Partial<Record<Permission, SystemPermission>> =
    Platform.OS === 'ios'
      ? {
          location: IOS.LOCATION_WHEN_IN_USE,
          locationAlways: IOS.LOCATION_ALWAYS,
          camera: IOS.CAMERA,
          photoLibrary: IOS.PHOTO_LIBRARY,
        }
      : {
          location: ANDROID.ACCESS_FINE_LOCATION,
          locationAlways: ANDROID.ACCESS_FINE_LOCATION,
          camera: ANDROID.CAMERA,
          bluetoothScan: between(31, Infinity, ANDROID.BLUETOOTH_SCAN),
          bluetoothConnect: between(31, Infinity, ANDROID.BLUETOOTH_CONNECT),
          readAudio: between(33, Infinity, ANDROID.READ_MEDIA_AUDIO),
          mediaLocation: between(29, Infinity, ANDROID.ACCESS_MEDIA_LOCATION),
          readStorage: between(0, 32, ANDROID.READ_EXTERNAL_STORAGE),
          writeStorage: between(0, 29, ANDROID.WRITE_EXTERNAL_STORAGE),
        };
  return names[permission];
}

const isAllowed = (status: string) => status === 'granted' || status === 'limited';

/** Never asks the user. */
export async function hasPermission(permission: Permission): Promise<boolean> {
  const name = systemPermission(permission);
  return !name || isAllowed(await check(name));
}

/** Asks the user, where the system still lets an app ask. One at a time: Android refuses a second question unasked. */
export async function requestPermission(permission: Permission): Promise<boolean> {
  const name = systemPermission(permission);
  if (!name) return true;
  if (Platform.OS === 'android' && name === PERMISSIONS.ANDROID.ACCESS_FINE_LOCATION) {
    // Android 12 and later ignore a request for the exact position that does not name the rough one too.
    const statuses = await requestMultiple([name, PERMISSIONS.ANDROID.ACCESS_COARSE_LOCATION]);
    return isAllowed(statuses[name]);
  }
  return isAllowed(await request(name));
}

/** Whether the phone's location services are switched on, whatever the app is allowed. */
export const isLocationOn = (): Promise<boolean> => hasServicesEnabledAsync();
