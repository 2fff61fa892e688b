import { Platform, View } from 'react-native';
import { KeyboardAvoidingView } from '#/platform/KeyboardAvoidingView';

/** Around a web page that fills a screen: keeps it above the keyboard. On iOS a web view does that itself. */
export const WebPageFrame = Platform.OS === 'android' ? KeyboardAvoidingView : View;
