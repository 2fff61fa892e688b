/** The platform's secure key-value store that the app shares with its host. Values are texts; a missing key gives null. */
import { NativeModules } from 'react-native';
import type * as SecureKeyValueStore from 'react-native-sensitive-info';
import { buildEntry } from './buildConfiguration';

/**
 * The library's native part, called without the library's own wrapper. The wrapper copies the functions of the native
 * module, but today's React Native makes them only when they are read, so the copy is empty. Later versions of the
 * library cannot use an Android file of a given name.
 */
const nativeStore = NativeModules.RNSensitiveInfo as typeof SecureKeyValueStore;

/** The host keeps its values under the same two names: one for Android, one for iOS. */
const store = {
  sharedPreferencesName: buildEntry('SHARED_PREFERENCES_NAME'),
  keychainService: buildEntry('KEYCHAIN_SERVICE'),
};

export async function readSecure(key: string): Promise<string | null> {
  return (await nativeStore.getItem(key, store)) ?? null;
}

export async function writeSecure(key: string, value: string): Promise<void> {
  await nativeStore.setItem(key, value, store);
}

export async function deleteSecure(key: string): Promise<void> {
  await nativeStore.deleteItem(key, store);
}

export async function secureKeys(): Promise<string[]> {
  // Android gives a record where iOS gives a list in a list.
  const items: object = await nativeStore.getAllItems(store);
  return Array.isArray(items) ? items.flat().map(({ key }: { key: string }) => key) : Object.keys(items);
}
