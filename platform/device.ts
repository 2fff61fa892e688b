/** What the phone tells of itself and of its owner's settings. */
import { getLocales } from 'expo-localization';
import { Platform } from 'react-native';
import DeviceInfo from 'react-native-device-info';

export const appVersion = (): string => DeviceInfo.getVersion();
export const deviceId = (): string => DeviceInfo.getUniqueIdSync();
export const hasNotch = (): boolean => DeviceInfo.hasNotch();
export const deviceModel = (): string => (isIOS ? DeviceInfo.getDeviceId() : DeviceInfo.getModel());

/** The platform's word in signatures and crash records. */
export const isIOS = Platform.OS === 'ios';

/** Language code of the first preferred locale, such as "ko". */
export const deviceLanguage = (): string => getLocales()[0]?.languageCode ?? '';
/** Two-letter country code of the device, such as "KR"; empty when it has none. */
export const deviceCountry = (): string => getLocales()[0]?.regionCode ?? '';
export const deviceTimeZone = (): string => Intl.DateTimeFormat().resolvedOptions().timeZone;
