/*
 * Checks that an error that is not fatal is ignored, and that a fatal one is stored and the app
 * ended once the alert's button is pressed, not before.
 */
import { Alert, BackHandler } from 'react-native';
import { AuthService } from '#/core/storage/AuthService';
import { answerFatalError } from './fatalError';

const storage = AuthService.getInstance();
const stored = async () => [await storage.getCrashHistoryFlag(), await storage.getCrashLog()];

test.each([
  ['a message', new Error('Broken'), 'Broken'],
  ['a record', { message: { code: 7 } }, '{"code":7}'],
  ['no message', undefined, ''],
])('after a fatal error with %s the app keeps it, and only then ends', async (_case, error, log) => {
  const exit = jest.spyOn(BackHandler, 'exitApp').mockImplementation(() => {});
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  await storage.setCrashHistoryFlag('0');
  answerFatalError(error, false);
  expect(alert).not.toHaveBeenCalled();
  answerFatalError(error, true);
  expect(await storage.getCrashHistoryFlag()).toBe('0');
  // The button does not wait for the writing, so the timer below gives it time to finish. By then
  // `isEnding` is false again; otherwise the next case would show no alert.
  alert.mock.lastCall?.[2]?.[0]?.onPress?.();
  await new Promise((resolve) => setTimeout(resolve, 5));
  expect(await stored()).toEqual(['1', log]);
  expect(exit).toHaveBeenCalledTimes(1);
  exit.mockRestore();
  alert.mockRestore();
});
