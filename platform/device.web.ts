import Constants from 'expo-constants';
import { getLocales } from 'expo-localization';

const idKey = 'device_id';

export const appVersion = (): string => Constants.expoConfig?.version ?? '';
export const hasNotch = (): boolean => false;
export const deviceModel = (): string => 'Browser';
export const isIOS = false;

/** A browser has no id of its own: one is made up at the first visit. */
export function deviceId(): string {
  const known = localStorage.getItem(idKey);
  if (known) return known;
  const made = Array.from(crypto.getRandomValues(new Uint8Array(16)), (byte) =>
    byte.toString(16).padStart(2, '0'),
  ).join('');
  localStorage.setItem(idKey, made);
  return made;
}

export const deviceLanguage = (): string => getLocales()[0]?.languageCode ?? '';
export const deviceCountry = (): string => getLocales()[0]?.regionCode ?? '';

const { Temporal } = globalThis as { Temporal?: { Now: { timeZoneId(): string } } };

/**
 * Browsers without `Temporal` are asked by a date format. That first loads its language's data, and the app's first
 * call waits for it.
 */
export const deviceTimeZone = (): string =>
  Temporal?.Now.timeZoneId() ?? Intl.DateTimeFormat().resolvedOptions().timeZone;
