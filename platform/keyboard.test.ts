import { act, renderHook } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { useKeyboardHeight } from './keyboard';

// The library's own memory, fed by the events of its Android code.
jest.mock('react-native-keyboard-controller', () => {
  const { NativeModules } = jest.requireActual<typeof import('react-native')>('react-native');
  NativeModules.KeyboardController = { getConstants: () => ({}), addListener() {}, removeListeners() {} };
  return {
    ...jest.requireActual<object>('react-native-keyboard-controller/lib/commonjs/module'),
    ...jest.requireActual<object>('react-native-keyboard-controller/lib/commonjs/hooks/useKeyboardState'),
  };
});
jest.useFakeTimers();

const tell = (event: string, height: number) =>
  act(() => DeviceEventEmitter.emit(event, { height, endCoordinates: { height } }));
const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

test('a keyboard that closed while the app was away leaves no gap', () => {
  const { result } = renderHook(useKeyboardHeight);
  const open = () => {
    tell('KeyboardController::keyboardWillShow', 300);
    tell('keyboardDidShow', 280);
  };

  open();
  expect(result.current).toBe(300);
  // No event of the library's.
  tell('keyboardDidHide', 0);
  pass(1000);
  expect(result.current).toBe(0);

  // It closes and comes again within the time.
  open();
  tell('keyboardDidHide', 0);
  pass(100);
  open();
  pass(1000);
  expect(result.current).toBe(300);
});

test('a keyboard that comes again just then counts as open', () => {
  const { result } = renderHook(useKeyboardHeight);
  tell('KeyboardController::keyboardDidHide', 0);
  tell('keyboardDidHide', 0);
  pass(500);
  // On iOS the library tells of it before it moves, React Native once it stands.
  tell('KeyboardController::keyboardWillShow', 300);
  pass(250);
  tell('keyboardDidShow', 300);
  pass(1000);
  expect(result.current).toBe(300);
});
