/*
 * Builds months from made-up records and schedules and checks what the calendar says of them:
 * title, badge, minutes and whether the date is hidden. The helpers take a day and a clock time of
 * March 2025 in the workplace's zone, so a case can be read without sums in milliseconds. A table
 * covers one night shift; a later test covers the sorting, matching and counting of a whole month.
 */
import type { StaffRoll, StaffSchedule } from '#/api/clients/schedules';
import { CommonData } from '#/core/commonData';
import { strings } from '#/core/texts/strings';
import { storeTime } from '#/core/time';
import { badgeOf, durationText, titleOf } from './itemTexts';
import { buildMonthRecords } from './monthItems';

// Has to run before `now` and the table of cases are worked out, since they turn clock times into
// instants while the file loads.
CommonData.getInstance().setTimezone('America/New_York');
beforeAll(() => strings.setLanguage('ko'));

/** "10 09:00" in March 2025. */
const at = (time: string) => storeTime(`2025-03-${time}`).valueOf();
/**
 * Falls between the shifts, so that the one on the 25th is still to come and is no absence.
 */
const now = at('20 12:00');

const schedule = (id: number, start: string, end: string, more: Partial<StaffSchedule> = {}): StaffSchedule => ({
  schedule_element_id: id,
  schedule_id: 50,
  start_time: at(start),
  end_time: at(end),
  schedule_type: 1,
  holiday_type: 0,
  schedule_template_name: '',
  ...more,
});

function roll(id: number | null, start: string | null, end: string | null): StaffRoll {
  const [start_time, end_time] = [start ? at(start) : null, end ? at(end) : null];
  const times = { start_time, end_time, start_time_e: start_time, end_time_e: end_time };
  // Each record is worth 100 minutes whatever its times, so a total tells how many were counted.
  return { rolls_id: 1, status: 'normal', schedule_element_id: id, adjust_work_minutes: 100, ...times };
}

test.each<[string, StaffRoll[], string | undefined]>([
  ['nothing', [], 'absence'],
  ['a clock-in on the dot', [roll(1, '10 22:00', '11 06:10')], undefined],
  ['a clock-in a second later', [roll(1, '10 22:00:01', '11 06:00')], 'late'],
  ['a record after a break', [roll(1, '10 22:00', '10 23:00'), roll(1, '10 23:30', '11 06:00')], 'late'],
  ['records that overlap', [roll(1, '10 22:00', '10 23:30'), roll(1, '10 23:30', '11 06:00')], 'dateCheck'],
  ['24 hours', [roll(1, '10 22:00', '11 22:00')], 'dateCheck'],
  ['a clock-in on the next day', [roll(1, '11 00:10', '11 06:00')], 'dateCheck'],
  ['only a clock-out, on its last day', [roll(1, null, '11 06:00')], undefined],
  ['only a clock-out, on another day', [roll(1, null, '10 23:00')], 'dateCheck'],
  ['only a clock-in', [roll(1, '10 21:50', null)], undefined],
])('a night shift with %s', (_case, rolls, badge) => {
  const { data } = buildMonthRecords(rolls, [schedule(1, '10 22:00', '11 06:00')], now);
  expect(data.map(badgeOf)).toEqual([badge]);
  expect(data[0]!.entries.map(({ Discord }) => Discord)).toEqual(rolls.map(() => badge === 'dateCheck'));
});

test('a month lists schedules, loose records and time off by their times, and counts them', () => {
  const { data, ...figures } = buildMonthRecords(
    [
      roll(null, '12 23:00', '13 01:00'),
      { ...roll(null, '03 09:10', '03 12:00'), schedule_id: 60 },
      { ...roll(null, '03 13:00', '03 18:00'), schedule_id: 60 },
      roll(4, null, '05 15:00'),
    ],
    [
      schedule(1, '25 09:00', '25 18:00'),
      schedule(2, '12 09:00', '12 18:00', { schedule_template_name: '교육', schedule_type: 3 }),
      schedule(3, '03 09:00', '03 18:00', { schedule_element_id: null, schedule_id: 60 }),
      schedule(4, '05 00:00', '05 23:59:59', { schedule_template_name: '연차', schedule_type: 2, holiday_type: 2 }),
    ],
    now,
  );
  // The clock-out on the 5th names the time off, which takes no records, so it becomes an item of
  // its own with its date hidden. The two records of the 3rd match by schedule id, as their
  // element id is null.
  expect(data.map((item) => [titleOf(item), badgeOf(item), item.Diff, item.hideDate])).toEqual([
    ['09:00 - 18:00', 'late', 200, false],
    ['휴무 하루종일 | 연차,유급', undefined, 0, false],
    ['일정없음', undefined, 100, true],
    ['교육 09:00 - 18:00', 'absence', 0, false],
    ['일정없음', 'dateCheck', 100, true],
    ['09:00 - 18:00', undefined, 0, false],
  ]);
  // Four records of 100 minutes make 400, those without a schedule included.
  expect(figures).toEqual({ totalTime: 400, late: 1, absent: 1, holiday: 1 });
});

test('a duration leaves out what is zero', () => {
  expect([0, 45, 120, 510].map(durationText)).toEqual(['', '45분', '2시간', '8시간 30분']);
});
