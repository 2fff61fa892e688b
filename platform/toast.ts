/** The short toast of the platform; iOS has none, so there the app draws it. */
import { Platform, ToastAndroid } from 'react-native';

export const showPlatformToast: ((message: string) => void) | undefined =
  Platform.OS === 'android' ? (message) => ToastAndroid.show(message, ToastAndroid.SHORT) : undefined;
