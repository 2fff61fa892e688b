/** The statistics, worked out from the work records at each call. */
import type { CommuteStat, LateStat } from '#/features/dashboard/statistics/statisticsClient';
import { hour, minute, momentOf, month, onClock } from '../../data/calendar';
import { fullName } from '../../data/people';
import { employed, type StaffMember } from '../../data/staff';
import { sum } from '../../data/sum';
import type { WorkRecord } from '../../data/workRecords';
import { signed, type Call } from '../../endpoint';
import { staffOf, storeOf } from '../../lookups';

/**
 * Both ends belong to the period, which is why a month is made to end one millisecond before the
 * next begins.
 */
type Period = [start: number, end: number];

const day = 24 * hour;

/**
 * Rounded to one decimal: 1 of 3 gives 333 / 10 = 33.3. A whole of 0 gives 0 instead of NaN.
 */
const percent = (part: number, whole: number) => (whole ? Math.round((part / whole) * 1000) / 10 : 0);

/** The highest first. */
const ranked = <Row>(rows: Row[], figure: (row: Row) => number) => [...rows].sort((a, b) => figure(b) - figure(a));

/** Everybody in employment, with the records that begin in the period. */
function staffIn(call: Call, [start, end]: Period) {
  const { store_id } = storeOf(call, call.ids.storeId);
  // Records are grouped by person in one pass, so that the whole table is not searched again for
  // each member of staff.
  const records = new Map<number, WorkRecord[]>();
  for (const record of Object.values(call.world.workRecords)) {
    // A record without a start is placed by its end, so a missed check-in still counts in the
    // period.
    const time = record.start_time ?? record.end_time ?? 0;
    if (record.store_id !== store_id || time < start || time > end) continue;
    records.set(record.user_id, [...(records.get(record.user_id) ?? []), record]);
  }
  // Members without any record stay in the result with an empty list; the callers have to reckon
  // with rows full of zeros.
  return staffOf(call, store_id)
    .filter(({ status }) => status === employed)
    .map((member) => {
      const { user_id, position } = member;
      const person = call.world.people[user_id]!;
      const row = { user_id, position, username: fullName(person), profile_img: person.profile_img };
      return { row, member, records: records.get(user_id) ?? [] };
    });
}

/**
 * A record stands for two checks, so a person with 10 records and 3 missed checks has 3 of 20, or
 * 15 percent. The store's two rates each look at one kind of check and divide by the number of
 * records instead.
 */
function missedChecks(call: Call, period: Period) {
  const staff = staffIn(call, period);
  // A missing time alone is not enough: the record must also be marked abnormal, so a shift still
  // running without that mark is not counted as a missed check.
  const missed = (records: WorkRecord[], time: 'start_time' | 'end_time') =>
    records.filter((record) => record.status === 'abnormal' && !record[time]).length;
  const rows = staff.map(({ row, records }) => {
    const rolls_abnormal = missed(records, 'start_time') + missed(records, 'end_time');
    const check_total = records.length * 2;
    return { ...row, rolls_abnormal, check_total, rolls_abnormal_rate: percent(rolls_abnormal, check_total) };
  });
  const all = staff.flatMap(({ records }) => records);
  const rates = {
    rolls_start_abnormal_rate: percent(missed(all, 'start_time'), all.length),
    rolls_end_abnormal_rate: percent(missed(all, 'end_time'), all.length),
  };
  return { rates, rows: ranked(rows, (row) => row.rolls_abnormal_rate) };
}

/** Asking the zone for each of thousands of records would take seconds: it is asked once a day. */
const offsets = new Map<string, number>();

/**
 * Compares the start with the member's weekly schedule for that weekday. Without a start, or
 * without a shift on that weekday, nobody is late.
 */
function isLate({ start_time }: WorkRecord, { schedules }: StaffMember, zone: string): boolean {
  if (!start_time) return false;
  const key = `${zone} ${Math.floor(start_time / day)}`;
  if (!offsets.has(key)) offsets.set(key, onClock(zone, start_time).utcOffset() * minute);
  // Moves the instant by the zone's offset, so that the UTC methods read the store's own clock:
  // Sunday 23:30 UTC at 540 minutes ahead reads as Monday 08:30. The result serves only for
  // reading weekday and time, as it is no longer the true instant.
  const onWall = new Date(start_time + offsets.get(key)!);
  const shift = schedules.find(({ dayType }) => dayType === onWall.getUTCDay());
  // Clock times with leading zeros sort as text. Seconds are cut off, so 09:00:59 is on time for a
  // shift at 09:00 and 09:01 is late.
  return shift !== undefined && onWall.toISOString().slice(11, 16) > shift.startTime;
}

const zoneOf = (call: Call) => storeOf(call, call.ids.storeId).timezone_id;
/**
 * Months are counted from the current one in the store's zone: 0 is the start of this month, 1 of
 * the next, -3 of the third before.
 */
const monthStart = (call: Call, months: number) => momentOf(`${month(months, zoneOf(call))}-01`, '00:00', zoneOf(call));

function lateness(call: Call, period: Period): LateStat {
  const zone = zoneOf(call);
  // Used twice: for the period asked about, and for the average, which rests on the three full
  // months before the current one whatever that period is. With 6 late starts in those months the
  // average is 2.
  const rowsIn = (within: Period) =>
    staffIn(call, within).map(({ row, member, records }) => ({
      ...row,
      rolls_start_lately: records.filter((record) => isLate(record, member, zone)).length,
      rolls_total: records.length,
    }));
  const totalOf = (rows: ReturnType<typeof rowsIn>) => sum(rows.map((row) => row.rolls_start_lately));
  const rows = ranked(rowsIn(period), (row) => row.rolls_start_lately);
  // The first row exists even when nobody was late, so its figure is tested before its name is
  // given.
  return {
    total_lately: totalOf(rows),
    average_lately: totalOf(rowsIn([monthStart(call, -3), monthStart(call, 0) - 1])) / 3,
    best_later: rows[0]?.rolls_start_lately ? rows[0].username : '',
    commuteLatelyStatList: rows,
  };
}

/**
 * In hours, where 0 means that no maximum is in force; callers test for that. A store that has
 * neither setting gets 52. The switch is compared as text, so 1 and '1' both turn it on.
 */
function weeklyMaximum(call: Call): number {
  const { settings } = storeOf(call, call.ids.storeId);
  const isInForce = String(settings.WEEKLY_WORKING_HOURS_ENABLED?.value ?? '1') === '1';
  return isInForce ? Number(settings.WEEKLY_WORKING_HOURS?.value ?? 52) : 0;
}

/**
 * Overtime comes on top of the adjusted minutes: 2400 + 150 = 2550, shown as 42 hours and 30
 * minutes.
 */
function workTime(call: Call, period: Period): CommuteStat {
  const rows = staffIn(call, period).map(({ row, records }) => {
    const extra = sum(records.map((record) => record.extra_work_time));
    const total = sum(records.map((record) => record.adjust_work_minutes)) + extra;
    const clock = { hour: Math.floor(total / 60), minute: total % 60 };
    return { ...row, ...clock, total_actually_work_time: total, total_vacation_time: 0, total_extra_work_time: extra };
  });
  const maximum = weeklyMaximum(call) * 60;
  // The lower bound is left out and the upper one belongs to the range, so nobody is in both
  // lists. With 52 hours the maximum is 3120 minutes: 3121 is over, 3120 is almost over, and 2340,
  // exactly three quarters, is in neither. Without a maximum both lists are empty.
  const namesBetween = (least: number, most: number) =>
    rows
      .filter(({ total_actually_work_time: total }) => maximum && total > least && total <= most)
      .map(({ username }) => username);
  // The long and the short worker are chosen by overtime, not by total time. With no staff both
  // are undefined, and with one person both are the same.
  const byOvertime = ranked(rows, (row) => row.total_extra_work_time);
  return {
    weekly_working_hours: maximum / 60,
    long_time_worker: byOvertime[0]?.username,
    short_time_worker: byOvertime.at(-1)?.username,
    over_time_worker: namesBetween(maximum, Infinity),
    almost_over_time_worker: namesBetween(maximum * 0.75, maximum),
    work_time_stat: ranked(rows, (row) => row.total_actually_work_time),
    average_of_working_time_to_minutes: Math.floor(
      sum(rows.map((row) => row.total_actually_work_time)) / (rows.length || 1),
    ),
  };
}

/** This month; the working time is this week's where a week has a maximum. */
function forHome(call: Call) {
  const thisMonth: Period = [monthStart(call, 0), monthStart(call, 1) - 1];
  const today = onClock(zoneOf(call));
  // Goes back to Monday, with Sunday as the last day of the week: Monday (1) gives 0 days,
  // Wednesday (3) gives 2, Sunday (0) gives 6.
  const monday = momentOf(today.subtract((today.day() + 6) % 7, 'day').format('YYYY-MM-DD'), '00:00', zoneOf(call));
  const { rates, rows } = missedChecks(call, thisMonth);
  // `rows` has the highest rate of missed checks first, so the best commuter is looked for at its
  // end. People without records have a rate of 0 as well and are left out, or they would win
  // without having worked.
  const commute_stat: CommuteStat = {
    ...workTime(call, weeklyMaximum(call) ? [monday, monday + 7 * day - 1] : thisMonth),
    abnormal_king: rows[0]?.rolls_abnormal ? rows[0].username : '',
    best_commuter: rows.filter(({ check_total }) => check_total > 0).at(-1)?.username,
    store_abnormal_commute_stat: rates,
    staff_abnormal_commute_stat: rows,
  };
  return { rolls_stat: { commute_stat, late_stat: lateness(call, thisMonth), commute_standard_time: Date.now() } };
}

const path = '/v1/schedule/stats/:storeId';

/**
 * Makes an endpoint that reads the period from the query and adds the store's service type to the
 * answer. A time that is missing is read as 0, so the caller has to send both.
 */
function forPeriod(subject: string, answer: (call: Call, period: Period) => object) {
  return signed('GET', `${path}/${subject}`, (call) => ({
    ...answer(call, [Number(call.query.get('start_time')), Number(call.query.get('end_time'))]),
    service_type: storeOf(call, call.ids.storeId).service_type,
  }));
}

export const statisticsEndpoints = [
  signed('GET', `${path}/commute`, forHome),
  forPeriod('commute/abnormal', (call, period) => {
    const { rates, rows } = missedChecks(call, period);
    return { abnormal_stat_vo: { ...rates, abnormalCommuteStatVOS: rows } };
  }),
  forPeriod('commute/detail', (call, period) => ({ commute_stat_vo: workTime(call, period) })),
  forPeriod('late', (call, period) => ({ late_stat_vo: lateness(call, period) })),
];
