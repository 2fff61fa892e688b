/*
 * Checks the rules behind the staff month without rendering anything: the status of a day, the
 * building of days and rows, badges, titles, the month's figures and the calendar grid. Small
 * builders make server data from short local times, and most tests send it through
 * `buildWorkRecordDays`, so the checks see rows as the cards do. The clock is fixed at one moment
 * in March 2025, and the time zone and language are set before the tests run.
 */
import type {
  StaffScheduleDay,
  StaffScheduleElement,
  StaffScheduleMemberInfo,
  WorkRecord,
} from '#/api/clients/staffSchedules';
import { CommonData } from '#/core/commonData';
import { strings } from '#/core/texts/strings';
import { storeTime } from '#/core/time';
import { hourMinuteFormatter, monthOf } from '../recordTimes';
import { calendarCells } from './calendarCells';
import { classifyDayWorkStatus } from './dayWorkStatus';
import { badgesOf, hasDoubtfulTotal, isOffSchedule } from './rowChecks';
import { scheduleTitleText } from './scheduleTitle';
import { buildWorkRecordDays } from './workRecordDays';
import { summaryOf, workTimeFigures } from './workSummary';

// A workplace whose clocks go forward on 9 March 2025, far from wherever the phone is.
CommonData.getInstance().setTimezone('America/New_York');
// The expected titles and figures are Korean texts.
beforeAll(() => strings.setLanguage('ko'));

/** "03-10 09:00" in 2025. */
const at = (time: string) => storeTime(`2025-${time}`).valueOf();
/**
 * Noon on 20 March leaves past days, a today with its shift still running, and days to come in the
 * same month.
 */
const now = at('03-20 12:00');
const march = monthOf(now);

/**
 * A null time stands for a missing clock-in or clock-out. The 240 minutes do not follow from the
 * times, so two records make 480 however long they are.
 */
const record = (start: string | null, end: string | null, more: Partial<WorkRecord> = {}): WorkRecord => ({
  rolls_id: 1,
  start_time_e: start ? at(start) : null,
  end_time_e: end ? at(end) : null,
  status: 'normal',
  adjust_work_minutes: 240,
  extra_work_time: 0,
  ...more,
});

/**
 * The date is that of the start by the workplace's clock, so a night shift belongs to the day on
 * which it begins. `rolls` is null unless given, which is not the same as an empty list.
 */
const shift = (start: string, end: string, rolls: WorkRecord[] | null = null): StaffScheduleElement => ({
  schedule_id: 1,
  schedule_element_id: 1,
  schedule_group_id: null,
  schedule_member_id: null,
  schedule_date: storeTime(at(start)).format('YYYYMMDD'),
  start_time: at(start),
  end_time: at(end),
  schedule_template_id: 0,
  schedule_template_name: null,
  schedule_type: 1,
  holiday_type: 0,
  rolls,
});

const dayShift = (rolls: WorkRecord[] | null = null, date = '03-10') => shift(`${date} 09:00`, `${date} 18:00`, rolls);
/**
 * Called without records this passes an empty list, whereas `dayShift()` passes null.
 */
const nightShift = (...rolls: WorkRecord[]) => shift('03-10 22:00', '03-11 06:00', rolls);
/**
 * Type 2 makes it time off; the name alone tells which kind.
 */
const leave = (name: string) => ({ ...dayShift(), schedule_type: 2, schedule_template_name: name });
const worked = record('03-10 09:00', '03-10 18:00');
const overtime = { ...worked, extra_work_time: 30 };

/**
 * The cast lets a test give only the fields it is about.
 */
function daysOf(schedule_map: Record<string, Partial<StaffScheduleDay> | null>, more = {}, period = march) {
  return buildWorkRecordDays({ schedule_map, ...more } as StaffScheduleMemberInfo, period, now);
}

/**
 * Index 9 is 10 March, the day on which the builders place their shifts by default. It is past, so
 * its rows are in `inactive`.
 */
const rowsOf = (schedule_list: StaffScheduleElement[], rolls_list: WorkRecord[] = [], more = {}) =>
  daysOf({ 20250310: { schedule_list, rolls_list } }, more)[9]!.schedules.inactive!;

// The last number is a value of `DayWorkStatus`. Several cases hold null against an empty list: no
// records at all is a day off, an empty list of them counts as worked. The quarter day is there
// because 반반차 also contains 반차, and would come out as 6 if the half day were tried first.
test.each<[string, StaffScheduleElement[] | null, WorkRecord[] | null, number]>([
  ['nothing', null, null, 0],
  ['an empty list of records', null, [], 1],
  ['overtime without a schedule', null, [worked, overtime], 3],
  ['an empty list of schedules', [], null, 2],
  ['a missed shift, whatever was worked beside it', [dayShift()], [worked], 4],
  ['a shift of today', [dayShift(null, '03-20')], null, 2],
  ['a day off', [leave('주휴무')], null, 0],
  ['annual leave', [dayShift(), leave('연차')], null, 5],
  ['a shift that is only named like leave', [{ ...dayShift(), schedule_template_name: '연차' }], null, 4],
  ['a half day', [leave('오전반차')], null, 6],
  ['a quarter day', [leave('반반차')], null, 7],
  ['a half day and work', [leave('오전반차'), dayShift([overtime])], null, 8],
  ['a quarter day and work', [leave('반반차'), dayShift([worked])], null, 9],
  ['a shift with overtime', [dayShift([overtime])], null, 3],
  ['a shift with an empty list of records', [dayShift([])], [overtime], 1],
])('the status of a day with %s', (_day, schedules, records, status) => {
  // `now` is handed in, so the result does not depend on the day the test is run.
  expect(classifyDayWorkStatus(schedules, records, now)).toBe(status);
});

describe('the days of a month', () => {
  test('begin at the workplace’s midnight, also across a change of the clocks', () => {
    // One entry lies outside March and the other is null. Neither may add a day or change a
    // status.
    const days = daysOf({ 20250401: { schedule_list: [dayShift(null, '04-01')] }, 20250302: null });
    expect(days.map(({ date }) => Number(date))).toEqual(Array.from({ length: 31 }, (_, index) => index + 1));
    // Midnight moves from 05:00 to 04:00 UTC because 9 March has only 23 hours. Days built by
    // adding 24 hours would begin at 01:00 from the 10th on.
    expect(days.map(({ dateKey }) => new Date(dateKey).toISOString()).slice(8, 10)).toEqual([
      '2025-03-09T05:00:00.000Z',
      '2025-03-10T04:00:00.000Z',
    ]);
    expect(days.every(({ status }) => status === 0)).toBe(true);
    // Today without a plan is still an `inactive` row; from tomorrow on the empty slot is
    // `active`.
    expect(days[19]!.schedules).toEqual({ inactive: [expect.objectContaining({ isEmptySlot: true, isToday: true })] });
    expect(days[20]!.schedules).toEqual({ active: [expect.objectContaining({ isEmptySlot: true })] });
  });

  test('list schedules by their start, and records without one last', () => {
    // The night shift is given first, so the order in the result comes from sorting. The day
    // shift's 480 is the sum of its two records.
    const rows = rowsOf([nightShift(), dayShift([worked, overtime])], [record('03-10 06:00', '03-10 07:00')]);
    expect(rows.map((row) => [row.schedule_start_time, row.total_adjust_work_minutes, row.isAbsent])).toEqual([
      [at('03-10 09:00'), 480, false],
      [at('03-10 22:00'), 0, true],
      [null, 240, false],
    ]);
  });

  test('keep a night shift at the month’s end, and call nobody absent before a shift is over', () => {
    const days = daysOf({
      20250320: { schedule_list: [dayShift(null, '03-20')] },
      20250331: { schedule_list: [shift('03-31 22:00', '04-01 06:00')] },
    });
    // At noon the shift from 09:00 to 18:00 has begun but is not over, so it is neither absent nor
    // to come.
    expect(days[19]!.schedules.inactive).toMatchObject([{ isAbsent: false, isAfter: false }]);
    // The shift ends in April, yet stays with the day it starts on.
    expect(days[30]!.schedules.inactive).toMatchObject([{ isAbsent: false, isAfter: true, schedule_type: 1 }]);
  });

  test.each([
    ['02-10 00:00', true],
    ['01-10 00:00', false],
  ])('know whether %s is as recent as last month', (time, isRecent) => {
    // Seen from 20 March, February is recent and January is not. The flag is true for the recent
    // one.
    expect(daysOf({}, {}, monthOf(at(time)))[0]!.schedules.inactive![0]!.isBeforeMonth).toBe(isRecent);
  });

  test.each([
    [true, 241, true],
    [true, 240, false],
    [false, 241, false],
  ])('with the check %s and a minimum of %i minutes doubt 240: %s', (check, minimum, isDoubted) => {
    const rule = { check_min_working_time: check, min_working_time: minimum };
    // The same record stands once in a shift and once without a schedule, so both kinds of row are
    // checked. The minimum itself is enough: 240 is doubted at 241, not at 240.
    expect(rowsOf([dayShift([worked])], [worked], rule).map(hasDoubtfulTotal)).toEqual([isDoubted, isDoubted]);
  });
});

describe('the badges of a day’s rows', () => {
  // Each text holds one row's badges, and an empty one means none. A missing clock-in counts as
  // time 0, which makes the record span decades and asks for a date check. The shift left after
  // midnight began 30 minutes late but gets only the date check, as that one displaces `late`.
  // Rows that touch at 18:00 do not overlap, because the comparison is strict.
  test.each<[string, StaffScheduleElement[], WorkRecord[], string[]]>([
    ['on time to the minute', [dayShift([worked])], [], ['']],
    ['late', [dayShift([record('03-10 09:01', '03-10 18:00')])], [], ['late']],
    ['still at work', [dayShift([record('03-10 08:55', null)])], [], ['']],
    ['absent', [dayShift()], [], ['absence']],
    ['no clock-in', [dayShift([record(null, '03-10 18:00')])], [], ['dateCheck']],
    ['a night shift as planned', [nightShift(record('03-10 21:55', '03-11 06:10'))], [], ['']],
    ['a night shift begun late', [nightShift(record('03-10 22:05', '03-11 06:10'))], [], ['late']],
    ['a night shift of 24 hours', [nightShift(record('03-10 21:55', '03-11 21:55'))], [], ['dateCheck']],
    ['a day shift left after midnight', [dayShift([record('03-10 09:30', '03-11 00:30')])], [], ['dateCheck']],
    ['a night without a schedule', [], [record('03-10 22:00', '03-11 06:00')], ['dateCheck']],
    ['a second record inside the first', [dayShift([worked, record('03-10 12:00', '03-10 13:00')])], [], ['dateCheck']],
    ['rows that overlap', [dayShift([worked])], [record('03-10 17:00', '03-10 20:00')], ['dateCheck', 'dateCheck']],
    ['a row inside another', [dayShift([worked])], [record('03-10 12:00', '03-10 13:00')], ['dateCheck', 'dateCheck']],
    ['rows that only touch', [dayShift([worked])], [record('03-10 18:00', '03-10 20:00')], ['', '']],
  ])('%s', (_case, schedules, unscheduled, badges) => {
    const rows = rowsOf(schedules, unscheduled);
    // Every row is checked against all rows of its day, so an overlap marks both sides.
    expect(rows.map((row) => badgesOf(row, rows).join())).toEqual(badges);
  });

  test('a clock-out is wrong only where it leaves the dates of a schedule', () => {
    const night = record('03-10 22:00', '03-11 06:00');
    // One record is put into three rows: it ends on the 11th, which is wrong for the day shift,
    // right for the night shift, and not judged without a schedule.
    const rows = rowsOf([dayShift([night]), nightShift(night)], [night]);
    expect(rows.map((row) => isOffSchedule(row.rollsVOList[0]!, row))).toEqual([true, false, false]);
  });
});

// An end at 06:00 on the next day is written as 6 + 24 = 30:00, also in the night when an hour is
// skipped. On 9 March, 00:00 to 23:59 lasts only 22 hours 59 minutes and must still count as a
// whole day, so its hours are left out. Pay kind 2 is paid, 1 unpaid, and 0 adds nothing, not even
// the name.
test.each<[string | null, string, string, number | null, number, string]>([
  ['야간', '03-10 22:00', '03-11 06:00', 1, 0, '{{야간}} (22:00 - 30:00)'],
  ['야간', '03-08 22:00', '03-09 06:00', 1, 0, '{{야간}} (22:00 - 30:00)'],
  [null, '03-10 09:00', '03-10 18:30', 3, 0, '{{09:00 - 18:30}}'],
  ['연차', '03-10 00:00', '03-10 23:59', 2, 2, '{{휴무 | 연차, 유급}}'],
  ['연차', '03-09 00:00', '03-09 23:59', 2, 2, '{{휴무 | 연차, 유급}}'],
  ['오전반차', '03-10 09:00', '03-10 13:00', 2, 1, '{{휴무 (09:00 - 13:00) | 오전반차, 무급}}'],
  ['주휴무', '03-10 00:00', '03-10 23:59', 2, 0, '{{휴무}}'],
  [null, '03-10 09:00', '03-10 18:00', null, 0, '{{일정없음}}'],
])('the title of %s from %s', (title, start, end, type, payKind, text) => {
  expect(scheduleTitleText(title, at(start), at(end), type, payKind)).toBe(text);
});

test('worked minutes are written with hours only where there are any', () => {
  // 510 minutes are 8 × 60 + 30. A string or NaN gives null, not a wrong text.
  expect([59, 60, 510, '5', NaN].map(hourMinuteFormatter)).toEqual(['59분', '1시간 0분', '8시간 30분', null, null]);
});

describe('the month’s figures', () => {
  // The three times are minutes, the last figure is hours a week.
  const figures = (work: number, extra: number, leaveMinutes: number, weeklyWorkingHours: number, period = march) =>
    workTimeFigures(
      {
        username: '김가온',
        position: 1,
        totalWorkingTime: work,
        totalOvertime: extra,
        totalHolidayTime: leaveMinutes,
        weeklyWorkingHours,
      },
      period,
    );

  test('hold the time worked against the contracted hours', () => {
    // The total takes in all three: 8400 + 150 + 480 = 9030 minutes, or 150 hours 30. March is
    // held against 5 × 40 = 200 hours, which are 12000 minutes, so 2970 remain, or 49 hours 30.
    // Work is 70% of that, overtime 1.25% and leave 4%, and the bar gets 1 for the overtime.
    expect(figures(8400, 150, 480, 40)).toEqual({
      username: '김가온(시급직)',
      valueString: '총 150시간 30분',
      subValueString: '연장근무 2시간 30분',
      remainTimeString: '49시간 30분 남음',
      maxHourString: '200시간',
      progress: 70,
      addWork: 1,
      paidVac: 4,
    });
    // February 2025 has 28 days, which makes 4 × 40 hours.
    expect(figures(0, 0, 0, 40, monthOf(at('02-10 00:00'))).maxHourString).toBe('160시간');
  });

  test('are read each from its own total', () => {
    // Three different numbers, so that a total read from the wrong field shows.
    const totals = { total_working_time: 8400, total_overtime: 150, total_holiday_time: 480 };
    expect(summaryOf({ ...totals, weekly_working_hours: 40 } as StaffScheduleMemberInfo)).toMatchObject({
      totalWorkingTime: 8400,
      totalOvertime: 150,
      totalHolidayTime: 480,
      weeklyWorkingHours: 40,
    });
  });

  test.each([0, 1])('fill the bar when %i hours a week are exceeded', (hours) => {
    // 290 + 710 = 1000 minutes are more than the 300 that one hour a week allows in March, and
    // more than 0. The bar is then measured by the time worked itself, giving 29 and 71, and the
    // time left stops at zero.
    expect(figures(290, 710, 0, hours)).toMatchObject({
      progress: 29,
      addWork: 71,
      remainTimeString: '0시간 0분 남음',
    });
  });

  test('are zero before the first load, and blank where the server left one out', () => {
    expect(workTimeFigures(undefined, march)).toMatchObject({
      username: '직원이름()',
      valueString: '총 0시간 0분',
      maxHourString: '',
      progress: 0,
    });
    // NaN stands for a total the server left out. Texts that depend on it are blank, and the bar
    // gets 0 instead of NaN.
    expect(figures(NaN, 30, 0, 40)).toMatchObject({ valueString: '', remainTimeString: '', progress: 0 });
  });
});

// 1 March 2025 is a Saturday, so six days of February come before it, and 6 + 31 + 5 = 42.
// February 2026 begins on a Sunday and has 28 days, so nothing precedes it and 14 cells follow.
test.each([
  ['2025-03-01', '23 24 25 26 27 28', '1 2 3 4 5'],
  ['2026-02-01', '', '1 2 3 4 5 6 7 8 9 10 11 12 13 14'],
])('the calendar of %s is filled up to six weeks', (month, before, after) => {
  const cells = calendarCells(daysOf({}, {}, monthOf(storeTime(month).valueOf())));
  // Status 10 is the filler and keeps its number, while each day of the month becomes a bar. The
  // greedy split then takes out everything from the first bar to the last and leaves the fillers
  // on both sides.
  const shown = cells.map(({ number, status }) => (status === 10 ? number : '|')).join(' ');
  expect(shown.split(/\|.*\|/).map((fillers) => fillers.trim())).toEqual([before, after]);
});
