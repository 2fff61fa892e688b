/*
 * Checks the wheel picker at two levels: the plain position functions, where turning the year
 * changes the months, and the mounted host, driven by accessibility actions, presses and the back
 * key. The screen tests open the picker through `WheelPicker`, read a wheel's entry from
 * `aria-valuetext` and then look at the owner's callbacks. The open picker lives in module state,
 * not in the rendered tree, so it is hidden after each test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { WheelPicker, type WheelPickerOptions } from './WheelPicker';
import { WheelPickerHost } from './WheelPickerHost';
import { turnWheel, wheelsOn, type WheelColumn } from './wheelPositions';

const monthsOf: Record<string, string[]> = {
  2024: ['10', '11', '12'],
  2025: ['1', '2', '3', '4', '5', '6', '7', '8', '9', '10', '11', '12'],
  2026: ['1', '2', '3'],
};
const months: WheelColumn[] = [Object.keys(monthsOf), ([year]) => monthsOf[year!]!];

// From '4' in 2024, `nearest` widens its search around index 3 and meets '10' at distance 6. From
// '12' in 2026 it goes nine entries down to '3'. '2' has the same index in 2025 and 2026 and is
// kept without a search.
test.each([
  [['2025', '12'], '2024', '12'],
  [['2025', '4'], '2024', '10'],
  [['2025', '12'], '2026', '3'],
  [['2025', '2'], '2026', '2'],
])('the months follow the year: %j turned to %s', (start, year, month) => {
  // Keys that look like whole numbers come out in ascending order, so '2026' is index 2 here and
  // on the year wheel alike.
  const turned = turnWheel(months, wheelsOn(months, start), 0, Object.keys(monthsOf).indexOf(year));
  expect(turned.map(({ items, index }) => items[index])).toEqual([year, month]);
});

describe('on the screen', () => {
  const options = (): WheelPickerOptions => ({
    columns: [['Until when?'], ['28', '29', '30', '31'], ['a.m.', 'p.m.']],
    selected: ['', '30', 'p.m.'],
    labels: ['', 'day', 'half'],
    onChange: jest.fn(),
    onConfirm: jest.fn(),
    onCancel: jest.fn(),
    onHide: jest.fn(),
  });
  // `act` lets the host render the store's change before the next query.
  const show = (wanted: WheelPickerOptions) => act(() => WheelPicker.show(wanted));
  const turn = (label: string, actionName: string) =>
    fireEvent(screen.getByLabelText(label), 'accessibilityAction', { nativeEvent: { actionName } });
  const valueOf = (label: string) => screen.getByLabelText(label).props['aria-valuetext'];

  beforeEach(() => {
    jest.useFakeTimers();
    render(<WheelPickerHost />);
  });
  afterEach(() => {
    act(WheelPicker.hide);
    jest.useRealTimers();
  });

  test('reports each turn, lets the owner move the wheels, and confirms what they show', () => {
    const picker = options();
    // `turn` has stored '31' before it calls this, so `select` works on the new wheels; 'half' is
    // given no text and stays on 'p.m.'.
    picker.onChange = jest.fn(({ texts }) => {
      if (texts[1] === '31') WheelPicker.select(['', '28']);
    });
    show(picker);
    expect([valueOf('day'), valueOf('half')]).toEqual(['30', 'p.m.']);
    turn('day', 'increment');
    expect(picker.onChange).toHaveBeenCalledWith({ texts: ['Until when?', '31', 'p.m.'], indexes: [0, 3, 1] });
    expect([valueOf('day'), valueOf('half')]).toEqual(['28', 'p.m.']);
    // On '28' the wheel is at index 0: row -1 is clamped to 0, which is no change, so `onChange`
    // stays at one call.
    turn('day', 'decrement');
    expect(picker.onChange).toHaveBeenCalledTimes(1);
    fireEvent.press(screen.getByText('29'));
    fireEvent.press(screen.getByRole('button', { name: 'OK' }));
    expect(picker.onConfirm).toHaveBeenCalledWith({ texts: ['Until when?', '29', 'p.m.'], indexes: [0, 1, 1] });
    expect([picker.onHide, picker.onCancel].map((call) => jest.mocked(call!).mock.calls.length)).toEqual([1, 0]);
    expect(screen.queryByLabelText('day')).toBeNull();
  });

  test('an owner can open it again from its answer', () => {
    const again = options();
    // The store is emptied before `onCancel` runs, so closing the old picker cannot take the new
    // one with it; only the old `onHide` follows.
    const picker = { ...options(), onCancel: () => WheelPicker.show(again) };
    show(picker);
    fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
    expect(WheelPicker.isShown()).toBe(true);
    fireEvent.press(screen.getByRole('button', { name: 'OK' }));
    expect(again.onConfirm).toHaveBeenCalledTimes(1);
    expect(picker.onConfirm).not.toHaveBeenCalled();
  });

  test('the back key cancels it, the dark layer hides it, and nothing opens without entries', () => {
    // The spy has to be there before the picker is shown, because the sheet registers its back
    // handler on mounting.
    const listen = jest.spyOn(BackHandler, 'addEventListener');
    const picker = { ...options(), hasDimLayer: true };
    show(picker);
    const pressBack = listen.mock.lastCall![1] as () => boolean;
    act(() => expect(pressBack()).toBe(true));
    expect(WheelPicker.isShown()).toBe(false);
    expect(picker.onCancel).toHaveBeenCalledTimes(1);
    show(picker);
    fireEvent.press(screen.getByRole('button', { name: 'Close' }));
    // One call comes from the back key and one from the dark layer, which hides without
    // cancelling.
    expect(picker.onHide).toHaveBeenCalledTimes(2);
    expect(picker.onCancel).toHaveBeenCalledTimes(1);
    show({ ...options(), columns: [[]] });
    expect(WheelPicker.isShown()).toBe(false);
  });
});
