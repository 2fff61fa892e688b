/*
 * Drives popups through their owners' state and through presses, and watches when they appear,
 * leave and report that they have gone. Back key handlers are collected in a shared list and time
 * stands still until a test moves it, so each stage of a closing popup can be looked at. Most
 * tests go through the ready-made popups, which rest on the same base, and two use the base
 * itself.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useKeyboardState } from 'react-native-keyboard-controller';
import { AppLayers } from '#/ui/layers/AppLayers';
import { BaseModal } from './BaseModal';
import { OneButtonTitleModal } from './modalKit';
import { OneButtonModal } from './OneButtonModal';
import { TwoButtonModal } from './TwoButtonModal';

/**
 * Handlers in the order they were registered, the newest last. The name must begin with "mock":
 * Jest moves `jest.mock` above the imports and lets its factory use outer variables with that
 * prefix.
 */
const mockBackKeyHandlers: (() => boolean)[] = [];
jest.mock('#/platform/backKey', () => ({
  listen: (handler: () => boolean) => {
    mockBackKeyHandlers.push(handler);
    // Ending a subscription takes out that one handler, so an empty list later proves that no
    // popup is still listening.
    return () => void mockBackKeyHandlers.splice(mockBackKeyHandlers.indexOf(handler), 1);
  },
}));

jest.useFakeTimers();

/**
 * Moves the animations on. `act` lets React finish the updates they cause before the next
 * expectation.
 */
const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

/** Two popups, of which the second comes when the first has gone. */
function Owner({ log }: { log: string[] }) {
  // Goes from "first" to "", then to "second" once the first popup reports it has gone, and to ""
  // again.
  const [open, setOpen] = useState('first');
  const close = () => setOpen('');
  return (
    <AppLayers>
      <Text>screen</Text>
      <OneButtonTitleModal
        isVisible={open === 'first'}
        title="first"
        btnText="next"
        onPress={close}
        onModalHide={() => {
          // Notes what is on screen at the very moment of the call, which a check after the test's
          // own steps could not tell.
          log.push(`first has gone, on screen: ${screen.queryByText('first') !== null}`);
          setOpen('second');
        }}
      />
      <OneButtonTitleModal
        isVisible={open === 'second'}
        title="second"
        btnText="end"
        onPress={close}
        onModalHide={() => log.push('second has gone')}
      />
    </AppLayers>
  );
}

it('closes only through its owner and tells when it has gone, also when another follows', () => {
  const log: string[] = [];
  render(<Owner log={log} />);
  pass(1000);
  // The popup has no `onPressOutside`, so the key changes nothing, yet the handler must answer
  // true: the press is used up and does not reach the screen below. Without any handler the result
  // would be undefined and the test would fail.
  act(() => expect(mockBackKeyHandlers.at(-1)?.()).toBe(true));
  pass(1000);
  expect(screen.getByText('first')).toBeTruthy();
  expect(screen.queryByText('screen')).toBeNull();

  fireEvent.press(screen.getByText('next'));
  // The owner has already taken `isVisible` back, but the box is still moving away, so nothing may
  // be told yet.
  expect(log).toEqual([]);
  pass(300);
  expect(log).toEqual(['first has gone, on screen: false']);
  expect(screen.getByText('second')).toBeTruthy();

  fireEvent.press(screen.getByText('end'));
  pass(300);
  expect(log).toHaveLength(2);
  // Both popups have ended their back key subscription on leaving.
  expect(mockBackKeyHandlers).toEqual([]);
  expect(screen.getByText('screen')).toBeTruthy();
});

it('does not tell of a popup that its owner brings back before it has gone', () => {
  const hasGone = jest.fn();
  const popup = (isVisible: boolean) => (
    <BaseModal isVisible={isVisible} onModalHide={hasGone}>
      <Text>content</Text>
    </BaseModal>
  );
  render(popup(true));
  screen.rerender(popup(false));
  // Short enough that the popup is still leaving when it is made visible again; the 1000 after
  // that would be ample for a wrong report to arrive.
  pass(100);
  screen.rerender(popup(true));
  pass(1000);
  expect(screen.getByText('content')).toBeTruthy();
  expect(hasGone).not.toHaveBeenCalled();
});

it('sends the keyboard of the screen below away, and makes room for that of its own fields', () => {
  const sendAway = jest.spyOn(Keyboard, 'dismiss');
  jest.mocked(useKeyboardState).mockReturnValue(300);
  const popup = (properties: { isVisible: boolean; avoidKeyboard?: boolean }) => (
    <BaseModal {...properties} style={{ paddingBottom: 7 }}>
      <Text>content</Text>
    </BaseModal>
  );
  // Finds the frame by the padding of 7 given above, as it has no text or label of its own to
  // search for.
  const frame = () =>
    screen
      .UNSAFE_getAllByType(View)
      .map(({ props }) => StyleSheet.flatten(props.style) ?? {})
      .find(({ paddingBottom }) => paddingBottom === 7);
  render(popup({ isVisible: false }));
  expect(sendAway).not.toHaveBeenCalled();
  screen.rerender(popup({ isVisible: true }));
  expect(sendAway).toHaveBeenCalledTimes(1);
  // The keyboard is 300 high here, but without `avoidKeyboard` the frame must stay where it is.
  expect(frame()).not.toHaveProperty('marginBottom');
  screen.rerender(popup({ isVisible: true, avoidKeyboard: true }));
  expect(frame()).toHaveProperty('marginBottom', 300);
  // Still one call: `isVisible` did not change in the last rerender, so a keyboard opened by the
  // popup's own field is not sent away.
  expect(sendAway).toHaveBeenCalledTimes(1);
  // Back to no keyboard for the tests that follow.
  jest.mocked(useKeyboardState).mockReturnValue(0);
});

it("brings the kit's buttons into reach where a large system font makes a popup higher than the screen", () => {
  render(<OneButtonTitleModal isVisible title="title" btnText="next" />);
  // Looks for the label inside the scrolling part; `findByProps` throws when it is not there.
  expect(screen.UNSAFE_getByType(ScrollView).findByProps({ children: 'next' })).toBeTruthy();
});

it('shows a close icon where there is something to close, and blocks disabled buttons', () => {
  const press = jest.fn();
  render(<OneButtonModal isVisible okText="ok" onPressButton={press} disable />);
  // One button means no close icon, since no `onPressClose` was given.
  expect(screen.getAllByRole('button')).toHaveLength(1);
  fireEvent.press(screen.getByText('ok'));

  render(<TwoButtonModal isVisible okText="ok" cancelText="no" disable onPressButton={press} onPressCancel={press} />);
  // The two answers and the close icon. `screen` now stands for this second render, not the first.
  expect(screen.getAllByRole('button')).toHaveLength(3);
  fireEvent.press(screen.getByText('ok'));
  fireEvent.press(screen.getByText('no'));
  // Both popups share one mock, so this covers the three presses together.
  expect(press).not.toHaveBeenCalled();
});
