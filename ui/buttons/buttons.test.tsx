/*
 * Checks which background FButton ends up with, and that a press guard around its action drops
 * repeated presses.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { StyleSheet, type ViewStyle } from 'react-native';
import { SUCCESS_TIMEOUT } from '#/core/configuration';
import { FButton, type FButtonProps } from './FButton';
import { usePressGuard } from './usePressGuard';

// The colour is read from the pressable body, not from the row around it.
it.each<[string, FButtonProps, string | undefined]>([
  ['the preset', { color: 'gray' }, '#9ea5ad'],
  ['the given colour over it', { color: 'gray', bgColor: '#007dff' }, '#007dff'],
  ['the preset for an empty colour', { color: 'blue', bgColor: '' }, '#007dff'],
  ['no colour from its style', { style: { backgroundColor: 'red' } }, '#fff'],
])('FButton takes %s', (_case, properties, colour) => {
  render(<FButton {...properties} />);
  const style = screen.getByRole('button').props.style as ViewStyle;
  expect(StyleSheet.flatten(style).backgroundColor).toBe(colour);
});

it('lets one press through until the action has ended and a moment has passed', async () => {
  jest.useFakeTimers();
  // Holds the resolver of each started save, so the test decides when an action ends.
  const finish: (() => void)[] = [];
  const save = jest.fn(() => new Promise<void>((resolve) => finish.push(resolve)));
  // `once` wraps `save` anew on each press; the presses still block each other because the guard
  // holds the state, not the wrapper.
  const { result } = renderHook(usePressGuard);
  render(
    <FButton onPress={() => void result.current(save)()}>
      <FButton.MainText>save</FButton.MainText>
    </FButton>,
  );
  const press = () => fireEvent.press(screen.getByText('save'));
  press();
  press();
  // Ending the action merely starts the timer, so the next press is still lost.
  await act(async () => finish[0]!());
  press();
  expect(save).toHaveBeenCalledTimes(1);
  // With the full delay over, the guard lets go and the second save can start.
  jest.advanceTimersByTime(SUCCESS_TIMEOUT);
  press();
  expect(save).toHaveBeenCalledTimes(2);
});
