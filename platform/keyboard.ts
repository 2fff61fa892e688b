/** The keyboard that a phone puts over the lower part of the screen. */
import { DeviceEventEmitter, Keyboard } from 'react-native';
import { KeyboardController, useKeyboardState } from 'react-native-keyboard-controller';

/** How much it covers, counted from the screen's lower edge. */
export const useKeyboardHeight = (): number => useKeyboardState(({ isVisible, height }) => (isVisible ? height : 0));

/** Call it before something opens over the field that is typed in, and would lie below the keyboard. */
export const sendKeyboardAway = (): void => Keyboard.dismiss();

const longestWayOut = 600;
/** Gives the screen time to move back after the keyboard has gone. */
const settlingTime = 50;
const wait = (time: number) => new Promise<void>((resolve) => setTimeout(resolve, time));

/**
 * Sends the keyboard away, and acts once the screen has moved back; at once where there is no keyboard. For an action
 * that measures where something stands on the screen.
 */
export function afterKeyboard(action: () => void): void {
  if (!KeyboardController.isVisible()) return action();
  void Promise.race([KeyboardController.dismiss(), wait(longestWayOut)])
    .then(() => wait(settlingTime))
    .then(action);
}

/**
 * The library hears of a closed keyboard from its closing animation alone, and Android shows none to an app that the user
 * leaves. React Native asks the window itself. Where the two still differ after the time of an animation, and the library
 * has heard of no new keyboard on its way, it is told what it missed.
 */
Keyboard.addListener('keyboardDidHide', () => {
  const lastHeard = KeyboardController.state();
  setTimeout(() => {
    const hasHeardNothing = KeyboardController.isVisible() && KeyboardController.state() === lastHeard;
    if (hasHeardNothing && !Keyboard.isVisible())
      DeviceEventEmitter.emit('KeyboardController::keyboardDidHide', { ...KeyboardController.state(), height: 0 });
  }, longestWayOut);
});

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
