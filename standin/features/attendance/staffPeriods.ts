/** One staff member's schedules beside the work records: the days of a period, and the figures made of them. */
import type { StaffWorkingCounts, WorkingHoursStat } from '#/api/clients/attendanceStatistics';
import type * as client from '#/api/clients/staffSchedules';
import { hour, minute } from '../../data/calendar';
import { fullName } from '../../data/people';
import type { StaffMember } from '../../data/staff';
import { sum } from '../../data/sum';
import type { WorkRecord } from '../../data/workRecords';
import { beginOf } from '../../data/workRecords';
import type { World } from '../../data/world';
import { signed, unsigned, type Call } from '../../endpoint';
import { memberOf } from '../../lookups';
import { dateOf, scheduleOfRecord, schedulesOf, timeOff, type DaySchedule } from '../schedules/series';

const dayLength = 24 * hour;
const paid = 2;
/**
 * In minutes, for one leave: time off from midnight to midnight counts as 480, not 1440.
 */
const longestPaidLeave = 8 * 60;

/**
 * Planned minutes turned into hours: five schedules of 480 minutes give 2400 / 60 = 40.
 */
const weeklyHoursOf = ({ schedules }: StaffMember) => sum(schedules.map(({ workMin }) => workMin)) / 60;

/**
 * A record stands in one of the two lists at most. If its schedule begins outside the period it is
 * in neither, as it belongs to the period in which that schedule begins.
 */
interface Worked {
  schedules: (DaySchedule & { records: WorkRecord[] })[];
  unscheduled: WorkRecord[];
}

/** A record goes with its schedule, also where that begins on the other side of the period's edge. */
function workedIn(world: World, { store_id, user_id }: StaffMember, from: number, to: number): Worked {
  // Both edges belong to the period; the margin widens it equally on both sides.
  const isWithin = (time: number, margin = 0) => time >= from - margin && time <= to + margin;
  // Schedules and records are gathered a day beyond each edge, and only then cut to the period.
  // For a period from Monday 00:00, a check-in on Sunday at 23:55 can thus still go with the shift
  // that begins at midnight, and a record early on Monday that goes with Sunday's night shift is
  // not taken for unscheduled work.
  const nearby = schedulesOf(world, store_id, from - dayLength, to + dayLength, user_id);
  const records = Object.values(world.workRecords)
    .filter((record) => record.store_id === store_id && record.user_id === user_id)
    .filter((record) => isWithin(beginOf(record), dayLength))
    .sort((a, b) => beginOf(a) - beginOf(b));
  // Compares by identity, so the schedules asked about must be the very objects in `nearby`; the
  // copies made below would match nothing. Called with undefined, it gives the records for which
  // no schedule was found.
  const recordsOf = (schedule?: DaySchedule) => records.filter((one) => scheduleOfRecord(one, nearby) === schedule);
  return {
    schedules: nearby
      .filter(({ start_time }) => isWithin(start_time))
      .map((schedule) => ({ ...schedule, records: recordsOf(schedule) })),
    unscheduled: recordsOf(undefined).filter((record) => isWithin(beginOf(record))),
  };
}

/**
 * Scheduled records come first and the others after them, so the list as a whole is not in order
 * of time.
 */
const allRecords = ({ schedules, unscheduled }: Worked) => [...schedules.flatMap((one) => one.records), ...unscheduled];

/**
 * Work and overtime are separate sums of minutes, each rounded once at the end rather than per
 * record. Leave is cut to its longest length one by one before adding: two whole days off give 480
 * + 480 = 960.
 */
function minutesOf(worked: Worked) {
  const leave = worked.schedules.filter((one) => one.schedule_type === timeOff && one.holiday_type === paid);
  return {
    work: Math.round(sum(allRecords(worked).map((record) => record.adjust_work_minutes))),
    overtime: Math.round(sum(allRecords(worked).map((record) => record.extra_work_time))),
    paidLeave: sum(leave.map((one) => Math.min((one.end_time - one.start_time) / minute, longestPaidLeave))),
  };
}

const asSent = (record: WorkRecord): client.WorkRecord => ({
  ...record,
  start_time_e: record.start_time,
  end_time_e: record.end_time,
});

/**
 * Puts schedules and unscheduled records under their day, keyed without dashes: `2030-01-05`
 * becomes `20300105`. Days on which nothing falls get no key.
 */
function scheduleMapOf({ schedules, unscheduled }: Worked, zone: string) {
  const days: Record<string, client.StaffScheduleDay> = {};
  const compact = (date: string) => date.replaceAll('-', '');
  // Makes the day at its first use. Both lists stay null until something is put in, so a day with
  // unscheduled records only keeps a null `schedule_list`.
  const dayOf = (date: string) => (days[compact(date)] ??= { schedule_list: null, rolls_list: null });
  // `records` and `date` are taken out here so that the spread below does not send them along;
  // they go out as `rolls` and `schedule_date` instead.
  for (const { records, date, ...schedule } of schedules) {
    (dayOf(date).schedule_list ??= []).push({
      ...schedule,
      schedule_group_id: schedule.schedule_id,
      schedule_member_id: schedule.user_id,
      schedule_date: compact(date),
      rolls: records.length > 0 ? records.map(asSent) : null,
    });
  }
  // Such a record has no schedule to give it a date, so its beginning is read in the store's zone:
  // 23:30 UTC falls on the next day where clocks are nine hours ahead.
  for (const record of unscheduled) (dayOf(dateOf(zone, beginOf(record))).rolls_list ??= []).push(asSent(record));
  return days;
}

/**
 * The three totals are sent side by side and not added up, unlike in `weekOfWork`, whose total
 * contains overtime and paid leave.
 */
function memberInfo(call: Call): client.StaffScheduleMemberInfo {
  const { world, query } = call;
  const member = memberOf(call, query.get('store_id'), call.ids.userId);
  const worked = workedIn(world, member, Number(query.get('search_start_date')), Number(query.get('search_end_date')));
  const { work, overtime, paidLeave } = minutesOf(worked);
  return {
    user_info_vo: { username: fullName(world.people[member.user_id]!), position: member.position },
    total_working_time: work,
    total_overtime: overtime,
    total_holiday_time: paidLeave,
    weekly_working_hours: weeklyHoursOf(member),
    min_working_time: 60,
    check_min_working_time: true,
    schedule_map: scheduleMapOf(worked, world.stores[member.store_id]!.timezone_id),
  };
}

/** Overtime often begins where its schedule ends, so touching it is enough. */
function coveringSchedule(call: Call) {
  const { store_id, user_id } = memberOf(call, call.query.get('store_id'), call.ids.userId);
  // A parameter that is missing, empty or not a number becomes 0 or NaN and is dropped, so one of
  // the two times is enough for a search.
  const times = ['commute_start_time', 'commute_end_time'].map((name) => Number(call.query.get(name))).filter(Boolean);
  if (times.length === 0) return {};
  // An hour is added on both sides. For overtime from 18:00 to 20:00 the search runs from 17:00 to
  // 21:00, so a shift that ended at 17:00 still fits and one that ended at 16:59 does not.
  const [from, to] = [Math.min(...times) - hour, Math.max(...times) + hour];
  // Asks from a day earlier, so that a shift begun the evening before is looked at too; the test
  // of `end_time` then drops those that were already over. Time off cannot cover work, and of
  // several fitting shifts the first in the list is taken.
  const schedule = schedulesOf(call.world, store_id, from - dayLength, to, user_id).find(
    ({ schedule_type, end_time }) => schedule_type !== timeOff && end_time >= from,
  );
  return schedule ? { schedule_info: { start_time: schedule.start_time, end_time: schedule.end_time } } : {};
}

/**
 * The total is split into hours and minutes after adding: 2400 of work, 90 of overtime and 480 of
 * leave make 2970, sent as 49 hours and 30 minutes.
 */
function weekOfWork(call: Call): WorkingHoursStat {
  const { store_id, userId, statistics_start_time, statistics_end_time } = call.body;
  const member = memberOf(call, store_id, userId);
  const person = call.world.people[member.user_id]!;
  const worked = workedIn(call.world, member, statistics_start_time, statistics_end_time);
  const { work, overtime, paidLeave } = minutesOf(worked);
  const total = work + overtime + paidLeave;
  return {
    weekly_working_hours: weeklyHoursOf(member),
    work_time_stat: {
      total_actually_work_time: total,
      total_vacation_time: paidLeave,
      total_extra_work_time: overtime,
      hour: Math.floor(total / 60),
      minute: total % 60,
      user_id: member.user_id,
      username: fullName(person),
      profile_img: person.profile_img,
      position: member.position,
    },
  };
}

/** Counted over the last two months, which is as far back as the records go. */
function workingCounts(call: Call): StaffWorkingCounts {
  const member = memberOf(call, call.query.get('store_id'), call.query.get('staff_user_id'));
  const now = Date.now();
  // The period ends now, so shifts that have yet to begin are not counted.
  const worked = workedIn(call.world, member, now - 61 * dayLength, now);
  const shifts = worked.schedules.filter(({ schedule_type }) => schedule_type !== timeOff);
  const zone = call.world.stores[member.store_id]!.timezone_id;
  // Lateness is judged by a shift's earliest record, so coming back after a break does not count,
  // and a record without a start is not late. An absence counts only once the shift is over:
  // without a record, a shift from 09:00 to 18:00 becomes one at 18:00. Two records on one date
  // make one working day.
  return {
    has_schedule: shifts.length > 0,
    late_count: shifts.filter(({ records, start_time }) => (records[0]?.start_time ?? 0) > start_time).length,
    absence_count: shifts.filter(({ records, end_time }) => records.length === 0 && end_time <= now).length,
    working_day: new Set(allRecords(worked).map((record) => dateOf(zone, beginOf(record)))).size,
  };
}

export const staffPeriodEndpoints = [
  signed('GET', '/v1/schedule/staff/scheduleByCommute/:userId', coveringSchedule),
  signed('GET', '/v1/schedule/staff/:userId/list', (call) => ({ member_info: memberInfo(call) })),
  unsigned('POST', '/api/v3/stat/getWorkingHoursStat', (call) => ({ entity: weekOfWork(call) })),
  signed('GET', '/api/v3/stat/getStaffWorkingCntStat', (call) => ({ mapList: [workingCounts(call)] })),
];
