/*
 * Checks, with a mocked platform and faked timers, which orientation and status bar the hook last
 * asked for as scenes come, are covered and go.
 */
import { render } from '@testing-library/react-native';
import { IsOnTopContext } from '#/core/ownScene';
import { lockOrientation, setStatusBarHidden } from '#/platform/orientation';
import { useOrientation } from './useOrientation';

jest.mock('#/platform/orientation', () => ({ lockOrientation: jest.fn(), setStatusBarHidden: jest.fn() }));
jest.useFakeTimers();

function Editor() {
  useOrientation('landscape', { hidesStatusBar: true });
  return null;
}

const scene = (key: string, isOnTop: boolean) => (
  <IsOnTopContext key={key} value={isOnTop}>
    <Editor />
  </IsOnTopContext>
);

/**
 * Pending timers run first, so a delayed turn back to portrait counts as done.
 */
function phone() {
  jest.runAllTimers();
  return [jest.mocked(lockOrientation).mock.lastCall?.[0], jest.mocked(setStatusBarHidden).mock.lastCall?.[0]];
}

test('the phone lies on its side only while such a scene is on top', () => {
  const { rerender, unmount } = render(scene('tutorial', true));
  // The new `key` unmounts one scene and mounts the next in a single step: the turn back is
  // scheduled, then cancelled in time.
  rerender(scene('editor', true));
  expect(phone()).toEqual(['landscape', true]);
  expect(lockOrientation).not.toHaveBeenCalledWith('portrait');
  rerender(scene('editor', false));
  expect(phone()).toEqual(['portrait', false]);
  rerender(scene('editor', true));
  expect(phone()).toEqual(['landscape', true]);
  unmount();
  expect(phone()).toEqual(['portrait', false]);
});
