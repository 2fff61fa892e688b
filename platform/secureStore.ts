/** The platform's secure key-value store that the app shares with its host. Values are texts; a missing key gives null. */
import SensitiveInfo from 'react-native-sensitive-info';
import { buildEntry } from './buildConfiguration';

/** The host keeps its values under the same two names: one for Android, one for iOS. */
const store = {
  sharedPreferencesName: buildEntry('SHARED_PREFERENCES_NAME'),
  keychainService: buildEntry('KEYCHAIN_SERVICE'),
};

export async function readSecure(key: string): Promise<string | null> {
  return (await SensitiveInfo.getItem(key, store)) ?? null;
}

export async function writeSecure(key: string, value: string): Promise<void> {
  await SensitiveInfo.setItem(key, value, store);
}

export async function deleteSecure(key: string): Promise<void> {
  await SensitiveInfo.deleteItem(key, store);
}

export async function secureKeys(): Promise<string[]> {
  const items = (await SensitiveInfo.getAllItems(store)) as unknown;
  if (Array.isArray(items)) return (items.flat() as { key: string }[]).map((item) => item.key);
  return Object.keys(items as object);
}
