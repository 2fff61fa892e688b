/*
 * Checks where the opened list may reach, with a field whose measured place each test sets through
 * `top`. The expected edges are worked out from the window of the test environment.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, StyleSheet, View } from 'react-native';
import { KeyboardController } from 'react-native-keyboard-controller';
import { DropDown } from './DropDown';

jest.useFakeTimers();

const { height: windowHeight } = Dimensions.get('window');
const fieldHeight = 50;
/**
 * Read at the moment of measuring, so a test can move the field after the press.
 */
let top = 0;

beforeEach(() => {
  (View.prototype as { measureInWindow: unknown }).measureInWindow = (tell: (...box: number[]) => void) =>
    tell(20, top, 200, fieldHeight);
});

function open(): void {
  const items = ['서울', '부산'].map((label) => ({ label, value: label }));
  render(<DropDown items={items} selectedIndex={-1} onChange={() => {}} placeholder="지역" />);
  fireEvent.press(screen.getByRole('combobox'));
}

/** From where to where the opened list may reach. */
function reach() {
  const frame = screen
    .UNSAFE_getAllByType(View)
    .map(({ props }) => StyleSheet.flatten(props.style) ?? {})
    .find(({ justifyContent, paddingLeft }) => justifyContent && paddingLeft === 20)!;
  // A list below its field has only a padding at the top, so its frame counts as window-high; one
  // above has a height of its own.
  const { height = windowHeight, paddingTop = 0, paddingBottom = 0 } = frame;
  return [paddingTop, Number(height) - Number(paddingBottom)];
}

// Below: 100 + 50 + 4 = 154. Above: only 6 remain under the field, so the frame ends 4 over its
// top edge, at the window height less 64.
test.each([
  ['below its field', 100, [154, windowHeight]],
  ['above a field near the lower edge', windowHeight - 60, [0, windowHeight - 64]],
])('the list opens %s', (_place, fieldTop, expected) => {
  top = fieldTop;
  open();
  expect(reach()).toEqual(expected);
});

test('the field is measured where it stands without the keyboard, even if nobody tells that it has gone', async () => {
  jest.mocked(KeyboardController.isVisible).mockReturnValueOnce(true);
  // This promise never settles, so the list can open only if the waiting has a time limit.
  jest.mocked(KeyboardController.dismiss).mockReturnValueOnce(new Promise(() => {}));
  top = 100;
  open();
  // Moved after the press: measuring too early would give 154 instead of 454.
  top = 400;
  expect(screen.queryByText('서울')).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(reach()).toEqual([454, windowHeight]);
});
