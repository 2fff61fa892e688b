/** Android's back key. */
import { BackHandler } from 'react-native';

/**
 * Handlers are asked from the newest to the oldest until one answers that it has dealt with the press; when none does,
 * the app is left. Returns the way to stop listening.
 */
export function listen(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}
