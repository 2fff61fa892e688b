/*
 * Runs the range picker inside a small owner that keeps the applied range, going through bar,
 * popup and calendars as a user would. The popup writes its period with a hyphen and the bar with
 * a tilde, which tells the two apart in the queries.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { CommonData } from '#/core/commonData';
import { storeTime } from '#/core/time';
import { CalendarInput } from './CalendarInput';

const instant = (text: string) => storeTime(text).valueOf();

/** Keeps the applied range as the statistics screens do. */
function Statistics({ inheritsAtFirst = false }) {
  // The instants are computed while rendering, after `beforeEach` has set the time zone.
  const [range, setRange] = useState({
    startTimestamp: instant('2026-01-05 00:00'),
    endTimestamp: instant('2026-01-10 23:59:59.999'),
  });
  const [inheritCal, setInheritCal] = useState(inheritsAtFirst);
  const apply = (applied: typeof range) => {
    setRange(applied);
    // Makes the popup open with the new range the next time.
    setInheritCal(true);
  };
  return (
    <CalendarInput {...range} inheritCal={inheritCal} offInheritCal={() => setInheritCal(false)} onApply={apply} />
  );
}

/**
 * Awaited inside `act`, it gives pending updates a chance to finish before the test goes on.
 */
const loadedIcons = async () => {};
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
const isOn = (name: string) => screen.getByRole('button', { name }).props.accessibilityState.selected;

// New York is behind UTC, so a wrong clock would show: the last instant of January 10 there is
// already January 11 in UTC.
beforeEach(() => CommonData.getInstance().setTimezone('America/New_York'));
afterEach(() => CommonData.getInstance().setTimezone(''));

test('shows the applied range again, and gives it back unchanged', async () => {
  render(<Statistics inheritsAtFirst />);
  await act(loadedIcons);
  press('2026.01.05 ~ 2026.01.10');
  expect(screen.getByText(/2026\.01\.05 - 2026\.01\.10/)).toBeOnTheScreen();
  press('Search');
  expect(screen.getByText('2026.01.05 ~ 2026.01.10')).toBeOnTheScreen();
});

test('picks whole months, and forgets the choice with the kind of range', async () => {
  render(<Statistics />);
  await act(loadedIcons);
  press(/~/);
  expect(screen.getByRole('button', { name: 'Search' })).toBeDisabled();
  fireEvent.press(screen.getByRole('tab', { name: 'Monthly' }));
  // The later month is pressed first, so the picker has to put the two in order; February lies
  // between them and counts as chosen.
  press('Mar.');
  press('Jan.');
  expect([isOn('Jan.'), isOn('Feb.'), isOn('Mar.'), isOn('Apr.')]).toEqual([true, true, true, false]);
  press('Search');
  // Whole months were applied: the range runs to March 31, though only month names were pressed.
  press('2026.01.01 ~ 2026.03.31');
  expect(isOn('Feb.')).toBe(true);
  // Another kind of range drops both the choice and the inherited range, so there is nothing to
  // apply.
  fireEvent.press(screen.getByRole('tab', { name: 'Weekly' }));
  expect(screen.getByText('Select a start and end date')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Search' })).toBeDisabled();
});
