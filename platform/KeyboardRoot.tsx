/** Follows the keyboard for all views below it. Android draws edge to edge and no longer shrinks the window for it. */
export { KeyboardProvider as KeyboardRoot } from 'react-native-keyboard-controller';
