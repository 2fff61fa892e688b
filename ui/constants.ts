/** Facts of the device and names that do not change while the app runs. */
import { Platform } from 'react-native';
import { appVersion as readAppVersion, deviceId, deviceModel, isIOS } from '#/platform/device';

export const appVersion = readAppVersion();
export const osType = isIOS ? 'iOS' : 'ANDROID';
export const osVersion = Platform.Version;
export const uuid = deviceId();
export const deviceName = `${deviceModel()} ${osVersion}`;

export const barStyle = { darkContent: 'dark-content', lightContent: 'light-content' } as const;

/** Single faces by name, for text styles that ask for one rather than for a weight. */
export const fontFamily = {
  bold: 'AppleSDGothicNeo-Bold',
  light: 'AppleSDGothicNeo-Light',
  medium: 'AppleSDGothicNeo-Medium',
  regular: 'AppleSDGothicNeo-Regular',
  semiBold: 'AppleSDGothicNeo-SemiBold',
  thin: 'AppleSDGothicNeo-Thin',
  ultraLight: 'AppleSDGothicNeo-UltraLight',
} as const;

export const fontSize = { small: 14, medium: 16, large: 18 } as const;
