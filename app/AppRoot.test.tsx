/*
 * Draws the whole root around a router that throws, once while drawing and once in an effect, and
 * checks the order of what follows: the alert first, then, after its button is pressed, the stored
 * message and the exit.
 */
import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Alert, BackHandler } from 'react-native';
import { AuthService } from '#/core/storage/AuthService';
import { strings } from '#/core/texts/strings';
import { settle } from '#/testing/scene';
import { AppRoot } from './AppRoot';

/**
 * Jest lifts `jest.mock` above this line and lets its factory use outer variables only when their
 * names begin with `mock`. The arrow calls it at draw time, so each case can set its own
 * behaviour.
 */
const mockRouter = jest.fn<null, []>();
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
jest.mock('./router/AppRouter', () => ({ AppRouter: () => mockRouter() }));

const broken = () => {
  throw new Error('Broken');
};

test.each([
  ['while drawing', broken],
  [
    'in an effect',
    function Scene() {
      useEffect(broken);
      return null;
    },
  ],
])('an error %s is told and kept before the app ends', async (_when, draw) => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const exit = jest.spyOn(BackHandler, 'exitApp').mockImplementation(() => {});
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  // Emptied first, so that 'Broken' can have come from this case alone.
  await AuthService.getInstance().setCrashLog('');
  mockRouter.mockImplementation(draw);
  render(<AppRoot usedLanguage="ko" />);
  expect(alert.mock.lastCall?.slice(0, 2)).toEqual([strings.notice, strings.quitApp]);
  expect(exit).not.toHaveBeenCalled();
  act(() => alert.mock.lastCall?.[2]?.[0]?.onPress?.());
  await settle();
  expect(await AuthService.getInstance().getCrashLog()).toBe('Broken');
  expect(exit).toHaveBeenCalledTimes(1);
  jest.restoreAllMocks();
});
