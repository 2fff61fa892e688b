import { Alert, AppState } from 'react-native';
import { showAlert } from './alert';

const returnToApp = jest.mocked(AppState.addEventListener).mock.calls.map(([, listener]) => listener);
const dialog = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
const shown = () => dialog.mock.calls.map(([, message]) => message);
const press = (call: number) => dialog.mock.calls[call]?.[2]?.[0]?.onPress?.();

beforeEach(() => void dialog.mockClear());

test('alerts wait their turn, and each is answered once', () => {
  const answers: string[] = [];
  const tell = (message: string, then?: () => void) =>
    showAlert('', message, [{ text: 'OK', onPress: () => [answers.push(message), then?.()] }]);
  tell('first', () => tell('third'));
  tell('second');
  expect(shown()).toEqual(['first']);
  press(0);
  press(0);
  expect(shown()).toEqual(['first', 'second']);
  press(1);
  press(2);
  expect(answers).toEqual(['first', 'second', 'third']);
});

test('an alert that went with the activity comes again when the app is back', () => {
  const onPress = jest.fn();
  showAlert('', 'lost', [{ text: 'OK', onPress }]);
  returnToApp.forEach((listener) => listener('active'));
  press(1);
  returnToApp.forEach((listener) => listener('active'));
  expect(shown()).toEqual(['lost', 'lost']);
  expect(onPress).toHaveBeenCalledTimes(1);
});
