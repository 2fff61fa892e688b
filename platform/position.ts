/** Where the device is. */
import {
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
  type LocationObjectCoords,
} from 'expo-location';

export type Coordinates = LocationObjectCoords;

/** Never asks the user. */
export async function mayReadPosition(): Promise<boolean> {
  return (await getForegroundPermissionsAsync()).granted;
}

/** Asks the user where the system still lets an app ask; the answer may be limited to a rough position. */
export async function requestPositionPermission(): Promise<boolean> {
  return (await requestForegroundPermissionsAsync()).granted;
}

/** Rejects with the platform's explanation when there is no position to be had. */
export async function currentPosition(): Promise<Coordinates> {
  return (await getCurrentPositionAsync()).coords;
}
