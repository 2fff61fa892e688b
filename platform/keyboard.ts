/** The keyboard that a phone puts over the lower part of the screen. */
import { Keyboard } from 'react-native';

/** Told whenever the keyboard has come, with its height, or has gone, with 0. Returns the way to stop. */
export function listenToKeyboard(listener: (height: number) => void): () => void {
  const subscriptions = [
    Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => listener(endCoordinates.height)),
    Keyboard.addListener('keyboardDidHide', () => listener(0)),
  ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
}
