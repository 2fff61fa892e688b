/*
 * Checks how a picked day is corrected, first on the plain function and then through the picker
 * with its wheels turned by hand.
 */
import { openPicker, WheelPicker, wheelPickerTouches } from '#/ui/wheelPicker/WheelPicker';
import { at, setClock } from '../engine/testRecords';
import { allowedEnd, repeatEndText, showRepeatEndPicker } from './repeatEnd';

beforeEach(() => setClock('America/New_York'));
afterEach(WheelPicker.hide);

// The earliest day is 9 March 2025 throughout. In the last row 31 February first becomes the 28th,
// which is then too early.
test.each([
  [[2027, 2, 29], '2027.2.28', false],
  [[2028, 2, 30], '2028.2.29', false],
  [[2025, 4, 31], '2025.4.30', false],
  [[2025, 3, 9], '2025.3.9', false],
  [[2025, 3, 8], '2025.3.9', true],
  [[2025, 2, 31], '2025.3.9', true],
])('%j ends a repetition on %s', ([year, month, day], text, isTooEarly) => {
  const allowed = allowedEnd({ year: year!, month: month!, day: day! }, { year: 2025, month: 3, day: 9 });
  expect([repeatEndText(allowed.end), allowed.isTooEarly]).toEqual([text, isTooEarly]);
});

test('the wheels begin on the next Sunday and come back to it, with one warning at a time', () => {
  // Never settles, so the first warning stays open and the second early pick must not add another.
  const warn = jest.fn(() => new Promise<void>(() => {}));
  const onConfirm = jest.fn();
  // The clocks go forward on that day.
  showRepeatEndPicker({ editorDate: at('03-10'), warn, onConfirm });
  // Index 15 is 16 March, one day before the earliest end.
  wheelPickerTouches.turn(3, 15);
  wheelPickerTouches.turn(2, 0);
  expect(openPicker()!.wheels.map(({ index }) => index)).toEqual([0, 1, 2, 16]);
  expect(warn).toHaveBeenCalledTimes(1);

  // April with the day wheel on 31 is confirmed as 30 April.
  wheelPickerTouches.turn(2, 3);
  wheelPickerTouches.turn(3, 30);
  wheelPickerTouches.confirm();
  expect(onConfirm).toHaveBeenCalledWith({ year: 2024, month: 4, day: 30 });
});
