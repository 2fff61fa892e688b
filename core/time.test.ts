/*
 * Checks `storeTime` by instant and by wall clock in named zones. The zone is state shared through
 * `CommonData`: every test sets it with `inZone`, and it is emptied after each one. Two date
 * functions of the engine are disabled before any test runs, and stay so for the whole file, so a
 * result that leaned on them would show here.
 */
import { CommonData } from './commonData';
import { dayjs, isDateText, storeTime } from './time';

// The phones' script engine does without the first, and cannot read what the second writes.
delete (Intl.DateTimeFormat.prototype as Partial<Intl.DateTimeFormat>).formatToParts;
Date.prototype.toLocaleString = () => 'no date';

const inZone = (zone: string) => CommonData.getInstance().setTimezone(zone);
const shown = 'YYYY-MM-DD HH:mm Z';

afterEach(() => inZone(''));

test('reads a text without an offset as the time on the workplace wall, an instant as itself', () => {
  inZone('America/New_York');
  expect(storeTime('2026-07-01 09:00').toISOString()).toBe('2026-07-01T13:00:00.000Z');
  expect(storeTime('01.07.2026 09:00', 'DD.MM.YYYY HH:mm').toISOString()).toBe('2026-07-01T13:00:00.000Z');
  // Months in a list count from 0, so this is January, when New York is five hours behind UTC.
  expect(storeTime([2026, 0, 31]).format(shown)).toBe('2026-01-31 00:00 -05:00');
  expect(storeTime(Date.UTC(2026, 6, 1, 13)).format(shown)).toBe('2026-07-01 09:00 -04:00');
  expect(storeTime('2026-07-01T13:00:00Z').format(shown)).toBe('2026-07-01 09:00 -04:00');
  inZone('Asia/Seoul');
  expect(storeTime('2026-07-01 09:00').toISOString()).toBe('2026-07-01T00:00:00.000Z');
});

test('an offset that the format names is kept, and a number with a format is read by it', () => {
  inZone('America/New_York');
  // The format ends in `Z`, so the text's own offset decides: 22:00 at +09:00 is 13:00 UTC, which
  // is 09:00 in New York.
  expect(storeTime('01.07.2026 22:00 +09:00', 'DD.MM.YYYY HH:mm Z').format(shown)).toBe('2026-07-01 09:00 -04:00');
  expect(storeTime(20260701, 'YYYYMMDD').format(shown)).toBe('2026-07-01 00:00 -04:00');
});

test('a value written in full names its own instant', () => {
  inZone('America/New_York');
  const instant = Date.UTC(2026, 6, 1, 13);
  expect(storeTime(instant).format()).toBe('2026-07-01T09:00:00-04:00');
  expect(JSON.stringify(storeTime(instant))).toBe('"2026-07-01T13:00:00.000Z"');
  // The bracketed `x` is literal text and must survive the filling in of the timestamps.
  expect(storeTime(instant).format('x X [x]')).toBe(`${instant} ${instant / 1000} x`);
});

test('steps and settings keep the wall clock over the change to summer time and back', () => {
  inZone('America/New_York');
  const beforeSpring = storeTime('2026-03-07 09:00');
  // Clocks go forward at 02:00 on 8 March, so this day has 23 hours: a step of one day keeps
  // 09:00, one of 24 hours lands on 10:00.
  expect(beforeSpring.add(1, 'day').format(shown)).toBe('2026-03-08 09:00 -04:00');
  expect(beforeSpring.add(24, 'hour').format(shown)).toBe('2026-03-08 10:00 -04:00');
  expect(beforeSpring.add(1, 'month').subtract(1, 'month').format(shown)).toBe('2026-03-07 09:00 -05:00');
  expect(beforeSpring.endOf('month').format(shown)).toBe('2026-03-31 23:59 -04:00');
  expect(storeTime('2026-11-02 00:30').startOf('month').format(shown)).toBe('2026-11-01 00:00 -04:00');
  expect(storeTime('2026-03-31 12:00').date(1).format(shown)).toBe('2026-03-01 12:00 -05:00');
  // The clocks go back on 1 November, so these midnights are 25 hours apart and still count as one
  // day.
  expect(storeTime('2026-11-02').diff(storeTime('2026-11-01'), 'day')).toBe(1);
});

test('a zone that this phone does not know leaves the device’s clock', () => {
  inZone('America/New_York');
  inZone('Mars/Phobos');
  expect(storeTime(0).format(shown)).toBe(dayjs(0).format(shown));
});

test('offers strict reading, weeks and ordinals', () => {
  inZone('Asia/Seoul');
  expect(storeTime('2026-2-30', 'YYYY-MM-DD', true).isValid()).toBe(false);
  expect(storeTime('2026-02-28', 'YYYY-MM-DD', true).isValid()).toBe(true);
  // 2026 begins on a Thursday, which gives it 53 ISO weeks.
  expect(storeTime('2026-12-31').isoWeek()).toBe(53);
  expect(storeTime('2026-12-27').format('Do')).toBe('27th');
  // Read loosely, 30 February rolls over to 2 March, and writing that back no longer gives the
  // same text.
  expect(isDateText('2026-02-30', 'YYYY-MM-DD')).toBe(false);
});

// Lord Howe moves its clocks by half an hour, which a calculation in whole hours would miss.
test.each(['Asia/Seoul', 'America/New_York', 'Australia/Lord_Howe'])(
  'every hour of a year is shown as %s has it, whatever the clock of the device does then',
  (zone) => {
    inZone(zone);
    // Swedish short style writes `2026-07-01 09:00`, the same shape as the format below, so the
    // texts can be compared directly.
    const clock = new Intl.DateTimeFormat('sv-SE', { timeZone: zone, dateStyle: 'short', timeStyle: 'short' });
    const hours = Array.from({ length: 365 * 24 }, (_, hour) => Date.UTC(2026, 0, 1, hour));
    expect(hours.filter((hour) => storeTime(hour).format('YYYY-MM-DD HH:mm') !== clock.format(hour))).toEqual([]);
    // The shift that shows the wall clock must come off again in `valueOf`, also in the hour that
    // occurs twice.
    expect(hours.filter((hour) => storeTime(hour).valueOf() !== hour)).toEqual([]);
  },
);
