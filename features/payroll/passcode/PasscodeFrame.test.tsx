/*
 * Renders the service door with its back key and its way out replaced by mocks. The tests check
 * that the key and the iPhone button do the same, and that the status bar is set only while the
 * scene is on top.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Platform, StatusBar, Text } from 'react-native';
import { IsOnTopContext } from '#/core/ownScene';
import { strings } from '#/core/texts/strings';
import { leaveForLastTab } from '#/domain/tabBar/leaveForLastTab';
import { ServiceDoor } from './PasscodeFrame';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outside variables only if
 * their names begin with `mock`.
 */
const mockBackKeyHandlers: (() => boolean)[] = [];
jest.mock('#/platform/backKey', () => ({
  listen: (handler: () => boolean) => {
    mockBackKeyHandlers.push(handler);
    return () => {};
  },
}));
jest.mock('#/domain/tabBar/leaveForLastTab', () => ({ leaveForLastTab: jest.fn(async () => {}) }));

const door = (isOnTop = true) => (
  <IsOnTopContext value={isOnTop}>
    <ServiceDoor isBusy={false}>
      <Text>keypad</Text>
    </ServiceDoor>
  </IsOnTopContext>
);

test('an iPhone has a button for what the back key does', () => {
  const platform = jest.replaceProperty(Platform, 'OS', 'ios');
  render(door());
  mockBackKeyHandlers.at(-1)!();
  fireEvent.press(screen.getByLabelText(strings.close));
  // The calls stand in the order made above, first the key and then the button. Without the check
  // that `byKey` is defined, two missing calls would count as equal.
  const [byKey, byButton] = jest.mocked(leaveForLastTab).mock.calls;
  expect(byKey).toBeDefined();
  expect(byButton).toEqual(byKey);
  platform.restore();
  screen.unmount();
  // A fresh render, because the platform is read while rendering. It relies on the tests' own
  // platform being other than iOS.
  render(door());
  expect(screen.queryByLabelText(strings.close)).toBeNull();
});

test('the status bar is light only while the door is on top', () => {
  render(door());
  expect(screen.UNSAFE_getByType(StatusBar).props.barStyle).toBe('light-content');
  // The same door is rendered again rather than a new one, so this covers a door that gets another
  // scene on top of it.
  screen.rerender(door(false));
  expect(screen.UNSAFE_queryByType(StatusBar)).toBeNull();
});
