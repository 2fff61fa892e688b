/*
 * Pins down the rules in formValues by tables of inputs and results: names, times, repetition,
 * contents of time off, and the numbers that the kinds are saved under.
 */
import { strings } from '#/core/texts/strings';
import { HOLIDAY_TYPE, SCHEDULE_TYPE } from '#/domain/schedules/kinds';
import { changeSelection, emptySelection } from '../../engine/cells';
import { rowCells } from '../cellSelection';
import { cleanName, payKinds, timeOffContents, weekdayLabels, withEnd, withStart, workKinds } from './formValues';

// The first row loses hyphen, brackets and underscore, then the outer spaces. The heart and the
// family leave only joiners, a variation selector and a space behind, which counts as empty.
test.each([
  [' A-조 (오전)_1 ', 'A조 오전1'],
  ['출산,육아', '출산육아'],
  ['กะเช้า·Ⅳ ⓐ café 早番。', 'กะเช้า·Ⅳ ⓐ café 早番。'],
  ['?!😀', ''],
  ['❤️ 👨‍👩‍👧', ''],
])('the name "%s" is cleaned to "%s"', (typed, name) => {
  expect(cleanName(typed)).toBe(name);
});

// Only a later start moves the end, to one minute past itself; 23:59 carries on to 24:00, not
// 00:00.
test.each([
  ['10:30', '10:31'],
  ['10:00', '10:00'],
  ['08:00', '10:00'],
  ['23:59', '24:00'],
])('a start at %s leaves an end at ten at %s', (startTime, endTime) => {
  expect(withStart({ startTime: '09:00', endTime: '10:00' }, startTime)).toEqual({ startTime, endTime });
});

test.each([
  ['09:30', '10:00'],
  ['09:59', '10:00'],
  ['26:30', '26:30'],
  ['40:30', '40:00'],
])('after a start at 09:59 an end picked at %s is %s', (picked, endTime) => {
  expect(withEnd({ startTime: '09:59', endTime: '12:00' }, picked).endTime).toBe(endTime);
});

// An inner list holds the weekdays chosen in one row, with Sunday as 0. Empty rows are ignored and
// the others must match exactly: 0,6 beside 0 is already custom.
test.each([
  [[[0, 6], [], [0, 6]], ['weekend']],
  [[[1, 2, 3, 4, 5]], ['weekday']],
  [
    [
      [0, 3],
      [0, 3],
    ],
    ['sun', 'wed'],
  ],
  [[[1], [2]], ['custom']],
  [[[0, 6], [0]], ['custom']],
] as [number[][], ('weekend' | 'weekday' | 'sun' | 'wed' | 'custom')[]][])('the rows %j repeat on %j', (rows, keys) => {
  const data = rows.flatMap((days, row) => rowCells(row, days));
  expect(weekdayLabels(changeSelection(emptySelection(rows.length), { data }))).toEqual(
    keys.map((key) => strings[key]),
  );
});

// Types 0 and 3 keep the seven fixed contents, 1 adds two and 2 adds three. The parts follow the
// whole day off, so the last of type 2 is at index 3.
test('parts of a day off are offered as the workplace allows', () => {
  expect([0, 1, 2, 3].map((useType) => timeOffContents(useType).length)).toEqual([7, 9, 10, 7]);
  expect(timeOffContents(2)[3]).toBe('반반차');
});

test('each kind on offer is saved as its own', () => {
  const saved = [...workKinds(), ...payKinds()].map(({ label, workState, paidState }) => [
    label,
    SCHEDULE_TYPE[workState],
    HOLIDAY_TYPE[paidState],
  ]);
  expect(saved).toEqual([
    [strings.work, 1, 0],
    [strings.education, 3, 0],
    [strings.meetings, 4, 0],
    [strings.paid, 2, 2],
    [strings.unpaid, 2, 1],
  ]);
});
