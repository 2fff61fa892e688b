/** Android's back key. */
import { setNativeBackEnabled } from 'expo-brownfield';
import { BackHandler, Platform } from 'react-native';

// Left alone, the host takes the key itself, and each press leaves the app. On iOS the call means the edge swipe.
if (Platform.OS === 'android') setNativeBackEnabled(false);

/**
 * Handlers are asked from the newest to the oldest until one answers that it has dealt with the press; when none does,
 * the app is left. Returns the way to stop listening.
 */
export function listen(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}
