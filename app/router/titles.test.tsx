/*
 * Checks the navigation bar titles and the minute clock against a frozen time. A table of cases
 * sets the workplace zone, draws a title and looks for its text and for the clock's label. Two
 * further tests follow a long title through layout events and the clock across the turn of a
 * minute. The zone lives in a shared singleton, so it is emptied after each test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { CommonData } from '#/core/commonData';
import { dayjs, zonedTime } from '#/core/time';
import { LiveClock } from './LiveClock';
import { clockAwareTitle, plainTitle, type TitleRenderer } from './titles';

const inZone = (zone: string) => CommonData.getInstance().setTimezone(zone);

// One millisecond before 05:08 UTC, so a step of 1 ms turns the minute. In Seoul, nine hours
// ahead, that is 14:07 on a Tuesday.
beforeEach(() => jest.useFakeTimers({ now: Date.UTC(2026, 2, 3, 5, 7, 59, 999) }));
afterEach(() => inZone(''));

/** Another name for a zone on the device's own clock, and one that is half an hour off every whole-hour zone. */
const sameClock = Intl.supportedValuesOf('timeZone').find(
  (zone) => zonedTime(zone).utcOffset() === dayjs().utcOffset(),
)!;
const otherClock = dayjs().utcOffset() === 330 ? 'Asia/Seoul' : 'Asia/Kolkata';

test.each<[string, TitleRenderer, string, string | undefined, string, boolean]>([
  ['own text before a workplace is chosen', clockAwareTitle(() => 'Policy'), '', undefined, 'Policy', false],
  ['no clock for the same offset', clockAwareTitle(() => 'Policy'), sameClock, '', 'Policy', false],
  ['a clock for another offset', clockAwareTitle(() => 'Policy'), otherClock, undefined, 'Policy', true],
  ['a given title first', clockAwareTitle(() => 'Policy'), otherClock, 'Night shift', 'Night shift', true],
  ['a given title alone', clockAwareTitle(), '', 'Photo', 'Photo', false],
  ['a plain title keeps its text', plainTitle(() => 'Search'), otherClock, 'Night shift', 'Search', false],
])('%s', (_name, title, zone, given, text, hasClock) => {
  // Must come before the render, because the title reads the zone once, for its first state.
  inZone(zone);
  render(title(given));
  expect(screen.getByRole('header')).toHaveTextContent(text);
  expect(screen.queryByText('Local time ') !== null).toBe(hasClock);
});

test('a title that needs a second line stays in the smaller type, until another takes its place', () => {
  const title = clockAwareTitle();
  const layOut = (lines: number) => {
    const height = lines * 22 * Dimensions.get('window').fontScale;
    fireEvent(screen.getByRole('header'), 'layout', { nativeEvent: { layout: { height } } });
  };
  render(title('Solicitud de aprobación de horas extra'));
  layOut(2);
  // In the smaller type the same text may fit on one line; going back to the larger type would
  // make it wrap again.
  layOut(1);
  expect(screen.getByRole('header')).toHaveStyle({ fontSize: 15 });

  // The text is the key of the fitted title, so another text mounts a fresh one that starts in the
  // larger type.
  screen.rerender(title('Horario'));
  layOut(1);
  expect(screen.getByRole('header')).toHaveStyle({ fontSize: 18 });
});

test('the clock shows the new minute as it begins, and stops when it is taken away', () => {
  render(<LiveClock timezone="Asia/Seoul" timeFormat="MM.DD (ddd) HH:mm" />);
  act(() => jest.advanceTimersByTime(0));
  expect(screen.getByText('03.03 (Tue) 14:07')).toBeTruthy();
  act(() => jest.advanceTimersByTime(1));
  expect(screen.getByText('03.03 (Tue) 14:08')).toBeTruthy();
  expect(jest.getTimerCount()).toBe(1);
  screen.unmount();
  expect(jest.getTimerCount()).toBe(0);
});
