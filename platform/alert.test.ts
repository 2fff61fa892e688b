/*
 * Tests the queue of alert.ts with the phone's dialog replaced by a mock that only records. Each
 * opening, repeated ones included, becomes one recorded call: `shown` lists their messages in
 * order, and `press` runs the first button of the opening with that number, counted from 0. The
 * queue is module state that `mockClear` does not touch, so a test has to answer each alert it
 * shows, or the next test's alerts would wait behind it.
 */
import { Alert, AppState } from 'react-native';
import { showAlert } from './alert';

/**
 * alertDialog.ts registers its listener while it is being imported, so the mock already holds it
 * here.
 */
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
  // The queue has moved on, so this second press of the same button finds another alert in front
  // and does nothing.
  press(0);
  expect(shown()).toEqual(['first', 'second']);
  press(1);
  press(2);
  expect(answers).toEqual(['first', 'second', 'third']);
});

test('the same news, told by several while it waits, is read once for all of them', () => {
  const answers: string[] = [];
  const fail = (message: string, call: number) =>
    showAlert('', message, [{ text: 'OK', onPress: () => answers.push(`${message} ${call}`) }]);
  const ask = () => showAlert('', 'offline', [{ text: 'Cancel' }, { text: 'OK' }]);
  for (const call of [1, 2, 3]) fail('offline', call);
  fail('refused', 4);
  // Two buttons keep it from joining the waiting alert with the same words: it gets a place of its
  // own, behind 'refused'.
  ask();
  fail('offline', 5);
  expect(answers).toEqual([]);
  press(0);
  expect(answers).toEqual(['offline 1', 'offline 2', 'offline 3', 'offline 5']);
  fail('offline', 6);
  for (const dialog of [1, 2, 3]) press(dialog);
  expect(shown()).toEqual(['offline', 'refused', 'offline', 'offline']);
  expect(answers.slice(4)).toEqual(['refused 4', 'offline 6']);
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
