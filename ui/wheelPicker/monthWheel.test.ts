/*
 * Checks which years and months `showMonthWheel` offers, where its wheels start and what it
 * answers. No host is rendered: the tests read the wheels from the store with `openPicker` and
 * turn or confirm them through `wheelPickerTouches`.
 */
import { CommonData } from '#/core/commonData';
import { storeTime } from '#/core/time';
import { showMonthWheel } from './monthWheel';
import { openPicker, WheelPicker, wheelPickerTouches } from './WheelPicker';

const onConfirm = jest.fn();
const show = (first: string, last: string, selected = last) =>
  showMonthWheel({ first: storeTime(first), last: storeTime(last), selected: storeTime(selected), onConfirm });
const offered = () => openPicker()!.wheels.map(({ items }) => items.join(' '));
const chosen = () => openPicker()!.wheels.map(({ items, index }) => items[index]);

beforeEach(() => CommonData.getInstance().setTimezone('America/New_York'));
afterEach(WheelPicker.hide);

test('the first and the last year offer only their months within the limits', () => {
  show('2023-10-31', '2025-02-01');
  expect(offered()).toEqual(['2023 2024 2025', '1 2']);
  wheelPickerTouches.turn(0, 1);
  expect(offered()[1]).toBe('1 2 3 4 5 6 7 8 9 10 11 12');
  wheelPickerTouches.turn(0, 0);
  expect(offered()[1]).toBe('10 11 12');
});

// In the second case the first month lies after the last, so the last serves as both limits and a
// single month is left.
test.each([
  ['both limits in one year', '2025-03-20', '2025-05-02', ['2025', '3 4 5']],
  ['a first month that is still to come', '2026-01-01', '2025-05-02', ['2025', '5']],
])('%s', (_case, first, last, wheels) => {
  show(first, last);
  expect(offered()).toEqual(wheels);
});

// A month outside the limits is moved to the nearer limit before the wheels are set: 2020 becomes
// October 2023, 2030 becomes February 2025.
test.each([
  ['2024-07-31', ['2024', '7']],
  ['2020-01-01', ['2023', '10']],
  ['2030-01-01', ['2025', '2']],
])('from %s the wheels start on the nearest month', (selected, wheels) => {
  show('2023-10-31', '2025-02-01', selected);
  expect(chosen()).toEqual(wheels);
});

test('the answer is the start of the month at the workplace', () => {
  show('2023-10-31', '2025-02-01', '2024-07-31');
  wheelPickerTouches.confirm();
  // Midnight on 1 July in New York is 04:00 UTC in summer time.
  expect(onConfirm.mock.lastCall[0].toISOString()).toBe('2024-07-01T04:00:00.000Z');
});
