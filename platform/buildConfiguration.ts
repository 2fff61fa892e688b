import Constants from 'expo-constants';
import { Platform } from 'react-native';

const entries = (Constants.expoConfig?.extra?.build ?? {}) as Record<string, string | undefined>;

/** Where the stand-in back ends are found: beside the page in a browser, on the developer's machine from a phone. */
const standinOrigin =
  Platform.OS === 'web' && typeof location !== 'undefined' ? location.origin : 'http://localhost:8081';

/** A named text fixed when the app was built; empty when the build has none. */
export function buildEntry(name: string): string {
  const value = entries[name] ?? '';
  return value.startsWith('/dev/') ? standinOrigin + value : value;
}
