/*
 * Checks how a series of taps becomes a range, and that a year's weeks are listed without gaps.
 * The taps run through `selectItem` alone, without any component.
 */
import { textOfDay } from './calendarDate';
import { noSelection, selectItem, type RangeUnit } from './rangeSelection';
import { monthsOfWeeks } from './yearWeeks';

/**
 * Goes down to the millisecond, so that `tap` strips the time only if it is exactly the start or
 * the end of a day; any other time stays in the text and fails the comparison.
 */
const shown = 'YYYY-MM-DD HH:mm:ss.SSS';

/** What stands after tapping these dates one after the other: the range to apply and how many items are lit. */
function tap(unit: RangeUnit, ...dates: string[]) {
  // Each tap works on the selection that the one before it left, as it does in the pickers.
  const selection = dates.reduce((before, date) => selectItem(unit, before, Date.parse(date)), noSelection);
  const range = selection.range?.map((instant) => textOfDay(instant, shown));
  return [
    range?.[0]?.replace(' 00:00:00.000', ''),
    range?.[1]?.replace(' 23:59:59.999', ''),
    selection.markedDays.length,
  ];
}

// Both ends count: 3 to 10 May are 8 days, and 28 February to 1 March 2024 are 3 because of the
// leap day. A third tap clears the range and starts no new one. A single month or week is a range
// at once, while a single day is lit but gives none.
test.each([
  ['day', ['2026-05-10'], [undefined, undefined, 1]],
  ['day', ['2026-05-10', '2026-05-03'], ['2026-05-03', '2026-05-10', 8]],
  ['day', ['2024-02-28', '2024-03-01'], ['2024-02-28', '2024-03-01', 3]],
  ['day', ['2026-05-10', '2026-05-10'], [undefined, undefined, 0]],
  ['day', ['2026-05-03', '2026-05-10', '2026-05-20'], [undefined, undefined, 0]],
  ['month', ['2026-03-01'], ['2026-03-01', '2026-03-31', 1]],
  ['month', ['2026-03-01', '2026-01-01'], ['2026-01-01', '2026-03-31', 3]],
  ['month', ['2024-02-01', '2023-11-01'], ['2023-11-01', '2024-02-29', 4]],
  ['month', ['2026-03-01', '2026-03-01'], [undefined, undefined, 0]],
  ['week', ['2024-12-30'], ['2024-12-30', '2025-01-05', 1]],
  ['week', ['2026-03-02', '2026-03-30'], ['2026-03-02', '2026-04-05', 5]],
] as const)('taps on a %s: %j', (unit, dates, expected) => {
  expect(tap(unit, ...dates)).toEqual(expected);
});

// Weeks at the turn of the year appear in both years: 12/29 - 01/04 closes 2025 and opens 2026.
// January 2028 has six, from the one starting on 27 December to the one starting on 31 January,
// which ends in February.
test.each([
  [2024, '01/01 - 01/07', 5, '12/30 - 01/05'],
  [2025, '12/30 - 01/05', 5, '12/29 - 01/04'],
  [2026, '12/29 - 01/04', 5, '12/28 - 01/03'],
  [2028, '12/27 - 01/02', 6, '12/25 - 12/31'],
])('lists the weeks of %i', (year, first, inJanuary, last) => {
  const months = monthsOfWeeks(year);
  const weeks = months.flatMap((month) => month.weeks);
  expect(months.map(({ month }) => month)).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12]);
  expect([weeks.length, weeks[0]?.text, months[0]?.weeks.length, weeks.at(-1)?.text]).toEqual([
    53,
    first,
    inJanuary,
    last,
  ]);
  // Steps of exactly seven days also show that a week lying across two months is listed once, not
  // under both.
  expect(weeks.every(({ value }, place) => value === weeks[0]!.value + place * 7 * 86_400_000)).toBe(true);
});
