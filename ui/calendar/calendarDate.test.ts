/*
 * Checks the way between days, which are 00:00 UTC of a date, and the instants at which they begin
 * and end at the workplace, then the grid of a month.
 */
import { CommonData } from '#/core/commonData';
import { dayOf, endOfDay, monthGrid, startOfDay, textOfDay } from './calendarDate';

// The time zone sits in a shared instance and would otherwise carry over into the next test.
afterEach(() => CommonData.getInstance().setTimezone(''));

// The two New York days are those on which the clocks change: 8 March lasts 23 hours and 1
// November 25, so adding 24 hours to the start would miss the end.
test.each([
  ['Asia/Seoul', '2026-01-05', '2026-01-04T15:00:00.000Z', '2026-01-05T14:59:59.999Z'],
  ['America/New_York', '2026-03-08', '2026-03-08T05:00:00.000Z', '2026-03-09T03:59:59.999Z'],
  ['America/New_York', '2026-11-01', '2026-11-01T04:00:00.000Z', '2026-11-02T04:59:59.999Z'],
  ['Pacific/Kiritimati', '2026-12-31', '2026-12-30T10:00:00.000Z', '2026-12-31T09:59:59.999Z'],
  // Its clocks go from 00:00 straight to 01:00.
  ['America/Santiago', '2024-09-08', '2024-09-08T04:00:00.000Z', '2024-09-09T02:59:59.999Z'],
])('in %s %s lasts from %s to %s', (zone, date, start, end) => {
  CommonData.getInstance().setTimezone(zone);
  const day = Date.parse(date);
  expect([startOfDay(day), endOfDay(day)].map((instant) => new Date(instant).toISOString())).toEqual([start, end]);
  expect([dayOf(Date.parse(start)), dayOf(Date.parse(end))]).toEqual([day, day]);
});

// February 2026 begins on a Sunday, so no day comes before it; August begins on a Saturday and has
// six before it.
test.each([
  [2026, 2, '2026-02-01', '2026-03-14'],
  [2026, 8, '2026-07-26', '2026-09-05'],
  [2026, 12, '2026-11-29', '2027-01-09'],
])('shows the month %i-%i from %s to %s', (year, month, first, last) => {
  const days = monthGrid(year, month);
  expect([days.length, days[0]?.dateString, days.at(-1)?.dateString]).toEqual([42, first, last]);
  expect(days.every(({ timestamp, dateString }) => textOfDay(timestamp) === dateString)).toBe(true);
});
