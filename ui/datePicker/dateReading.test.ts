/*
 * Checks how values become instants, how bounds and defaults apply, and how a turned wheel changes
 * the date. Zones with daylight saving are used on purpose, since errors in wall time stay hidden
 * where the offset is constant.
 */
import { CommonData } from '#/core/commonData';
import { storeTime } from '#/core/time';
import { deviceClock, getDate, type DateValue } from './dateReading';
import { changePart, wheelsOfDate } from './dateWheels';

/**
 * The zone sits in a singleton, so without the reset after each test it would last into the next
 * one.
 */
const inZone = (zone: string) => CommonData.getInstance().setTimezone(zone);
afterEach(() => inZone(''));

const bounds = { minDate: '2026-03-10', maxDate: '2026-03-20' };

// Bounds apply to the default and not to a given value: 1 May stays although the latest day is 20
// March, while a default of 1 April becomes 20 March. Now is fixed at 12:00 UTC, which is 08:00 in
// New York.
test.each<[string, DateValue, object, string]>([
  ['a text on the workplace wall', '2026-03-12', {}, '2026-03-12 00:00'],
  ['an instant as it is, whatever the bounds', new Date('2026-05-01T13:00:00Z'), bounds, '2026-05-01 09:00'],
  ['nothing as now', '', {}, '2026-03-15 08:00'],
  [
    'nothing as the default',
    undefined,
    { defaultDate: new Date('2026-03-12T16:00:00Z'), ...bounds },
    '2026-03-12 12:00',
  ],
  ['nothing as the earliest day', null, { defaultDate: '2026-01-01', ...bounds }, '2026-03-10 00:00'],
  ['nothing as the latest day', '', { defaultDate: '2026-04-01', ...bounds }, '2026-03-20 00:00'],
  ['a text in another format as nothing', 'soon', {}, '2026-03-15 08:00'],
])('reads %s', (_what, value, rules, expected) => {
  inZone('America/New_York');
  const reading = { clock: storeTime, format: 'YYYY-MM-DD', ...rules };
  expect(storeTime(getDate(value, reading, new Date('2026-03-15T12:00:00Z'))).format('YYYY-MM-DD HH:mm')).toBe(
    expected,
  );
});

test('reads what it shows in every format of the app', () => {
  inZone('America/New_York');
  for (const format of ['YYYY년 MM월 DD일 (dd) HH:mm', 'YYYY.MM.DD (dd) HH:mm', 'YYYY-MM-DD HH:mm']) {
    for (const clock of [storeTime, deviceClock]) {
      // In New York this is 02:12 UTC of the next day, so a slip into UTC would show as a wrong
      // date.
      const instant = clock('2026-12-02 21:12');
      expect(getDate(instant.format(format), { clock, format })).toEqual(instant.toDate());
    }
  }
});

// On 3 November 2024 half past one comes twice in New York. The offset in the text says which one
// is shown, and turning the minutes must keep it.
test.each([
  ['2026-03-07 09:05', 'date', 8, '2026-03-08 09:05 -04:00'],
  ['2026-11-01 09:05', 'month', 0, '2026-01-01 09:05 -05:00'],
  ['2026-03-31 12:00', 'month', 1, '2026-02-28 12:00 -05:00'],
  ['2024-02-29 12:00', 'year', 2025, '2025-02-28 12:00 -05:00'],
  ['2026-12-31 23:59', 'hour', 0, '2026-12-31 00:59 -05:00'],
  ['2024-11-03T01:30:25-05:00', 'minute', 45, '2024-11-03 01:45 -05:00'],
  ['2024-11-03T01:30:25-04:00', 'minute', 0, '2024-11-03 01:00 -04:00'],
] as const)('the wheels keep the wall clock: %s with %s %i is %s', (shown, part, value, expected) => {
  inZone('America/New_York');
  const turned = changePart(storeTime(shown), part, value, storeTime);
  expect(storeTime(turned).format('YYYY-MM-DD HH:mm Z')).toBe(expected);
  expect(turned.getTime() % 60_000).toBe(0);
});

// Minute 7 is not on a wheel of tens, so the wheel rests on the entry below it, 00.
test('offers the days of the month, and minutes at the interval', () => {
  const shown = storeTime('2024-02-10 14:07');
  const wheels = wheelsOfDate(shown, 'datetime', { firstYear: 2024, lastYear: 2025, minuteInterval: 10 });
  expect(wheels.map(({ items, index }) => [items.length, items[index]])).toEqual([
    [2, '2024'],
    [12, 'Feb.'],
    [29, '10'],
    [24, '14'],
    [6, '00'],
  ]);
});
