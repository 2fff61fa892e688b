/** Schedules beside the work records: a month's summary, a day's groups, and one person's period. */
import type { CalendarReply, DayReply, ScheduleDayGroup, ScheduleDayMember, StaffRoll } from '#/api/clients/schedules';
import { hour } from '../../data/calendar';
import { fullName } from '../../data/people';
import { retired, type StaffMember } from '../../data/staff';
import type { WorkRecord } from '../../data/workRecords';
import { beginOf } from '../../data/workRecords';
import { staffKey } from '../../data/world';
import { signed, type Call } from '../../endpoint';
import { memberOf, staffOf, storeOf } from '../../lookups';
import { worksOnAnyDay } from './editing';
import { dateOf, momentOn, scheduleOfRecord, schedulesOf, timeOff, type DaySchedule } from './series';

/**
 * Both bounds count, which is why the callers that work by whole days end a range at one less than
 * the next midnight.
 */
const recordsIn = ({ world }: Call, storeId: number, from: number, to: number) =>
  Object.values(world.workRecords).filter(
    (record) => record.store_id === storeId && beginOf(record) >= from && beginOf(record) <= to,
  );

/** People who have the same shift on the same day stand together. */
function groupsOf(schedules: readonly DaySchedule[]): DaySchedule[][] {
  // A Map keeps the order in which keys were first set, so groups come out in the order of their
  // first schedule, and no group is ever empty.
  const groups = new Map<string, DaySchedule[]>();
  for (const schedule of schedules) {
    // The start and end are moments, not clock times, so the same shift on two days makes two
    // groups. The template's id is left out: two templates with equal name, times and type share a
    // group.
    const key = [
      schedule.schedule_template_name,
      schedule.start_time,
      schedule.end_time,
      schedule.schedule_type,
    ].join();
    // `push` returns the new length, at least 1, so the condition holds only when the key has no
    // group yet.
    if (!groups.get(key)?.push(schedule)) groups.set(key, [schedule]);
  }
  return [...groups.values()];
}

function summary(call: Call): CalendarReply {
  const { store_id, timezone_id } = storeOf(call, call.ids.storeId);
  const from = Number(call.query.get('start_time'));
  // The end is stretched to the last moment of its day at the workplace, while the start is used
  // as it was sent.
  const to = momentOn(dateOf(timezone_id, Number(call.query.get('end_time'))), '24:00', timezone_id) - 1;
  const days: Record<string, { scheduleSummaryList: { color: string }[]; abnormalRollFlag: boolean }> = {};
  // A day gets its entry when something is first noted for it, so days with neither schedules nor
  // abnormal records are missing from the reply. The key is the date without its dashes.
  const dayOf = (date: string) =>
    (days[date.replaceAll('-', '')] ??= { scheduleSummaryList: [], abnormalRollFlag: false });
  // One colour is noted for each group, not for each person: three people on one shift give a
  // single entry.
  for (const [first] of groupsOf(schedulesOf(call.world, store_id, from, to))) {
    dayOf(first!.date).scheduleSummaryList.push({ color: first!.color });
  }
  for (const record of recordsIn(call, store_id, from, to)) {
    // An abnormal record can be the only thing that creates a day; its list of colours then stays
    // empty.
    if (record.status === 'abnormal') dayOf(dateOf(timezone_id, beginOf(record))).abnormalRollFlag = true;
  }
  return { data: { summery: Object.keys(days).length > 0 ? days : null } };
}

/**
 * `work_flag` tells a late start: it is 1 only if the record begins after `due`, so starting at
 * that very moment gives 0. A missing start counts as 0, and without `due` the Infinity keeps the
 * flag at 0.
 */
function dayMember(call: Call, member: StaffMember, record?: WorkRecord, due = Infinity): ScheduleDayMember {
  const person = call.world.people[member.user_id]!;
  return {
    user_id: member.user_id,
    user_name: fullName(person),
    profile_img: person.profile_img,
    position: member.position,
    resign: member.status === retired,
    status: record?.status ?? null,
    work_flag: (record?.start_time ?? 0) > due ? 1 : 0,
    commute_start_time: record?.start_time ?? null,
    commute_end_time: record?.end_time ?? null,
  };
}

function dayGroups(call: Call): DayReply {
  const { store_id, timezone_id } = storeOf(call, call.ids.storeId);
  const date = call.query.get('date')!;
  const [from, to] = [momentOn(date, '00:00', timezone_id), momentOn(date, '24:00', timezone_id) - 1];
  const schedules = schedulesOf(call.world, store_id, from, to);
  // A night shift without a clock-in is known by its clock-out on the next morning.
  const records = recordsIn(call, store_id, from, to + 16 * hour);
  // The schedule objects themselves are the keys, so the groups below must be built from this same
  // `schedules` array. Records that match no schedule end up under undefined, which is not looked
  // up; of two records for one schedule the later in the list wins.
  const recordOf = new Map(records.map((record) => [scheduleOfRecord(record, schedules), record]));

  // The first schedule speaks for its group in the heading, `schedule_id` included, because the
  // others agree with it in name, times and type.
  const groups = groupsOf(schedules).map((group): ScheduleDayGroup => {
    const { schedule_id, schedule_template_name, color, start_time, end_time, schedule_type } = group[0]!;
    const members = group.map((one) =>
      dayMember(call, call.world.staff[staffKey(store_id, one.user_id)]!, recordOf.get(one), start_time),
    );
    const times = { schedule_start_time: start_time, schedule_end_time: end_time };
    const heading = { schedule_id, tabs_name: schedule_template_name, color, schedule_type, ...times };
    return { ...heading, join_count: members.length, members };
  });

  // `records` reaches 16 hours into the next day for the night shifts, so the day's end is applied
  // again here. Otherwise tomorrow's morning record could appear beside somebody without a
  // schedule today.
  const recordOfDay = (userId: number) => records.find((record) => record.user_id === userId && beginOf(record) <= to);
  // Time off is a schedule too, so people on leave are listed under `scheduleHoliday` and not
  // here.
  const members = staffOf(call, store_id)
    .filter((member) => worksOnAnyDay(member, date) && !schedules.some(({ user_id }) => user_id === member.user_id))
    .map((member) => dayMember(call, member, recordOfDay(member.user_id)));
  const wholeDay = { schedule_start_time: from, schedule_end_time: to };
  const heading = { schedule_id: 0, tabs_name: '일정 없음', color: '', schedule_type: 0, ...wholeDay };
  return {
    today_work_tab_vo: {
      scheduleWorkingToday: groups.filter(({ schedule_type }) => schedule_type !== timeOff),
      scheduleHoliday: groups.filter(({ schedule_type }) => schedule_type === timeOff),
      noScheduleToday: { ...heading, join_count: members.length, members },
    },
  };
}

function periodOfPerson(call: Call) {
  const { start_time: from, end_time: to } = call.body;
  const { store_id, user_id } = memberOf(call, call.body.store_id, call.ids.userId);
  // Narrowed to the one person, so that a record cannot be matched with a colleague's schedule.
  const schedules = schedulesOf(call.world, store_id, from, to, user_id);
  const rolls = recordsIn(call, store_id, from, to)
    .filter((record) => record.user_id === user_id)
    .sort((a, b) => beginOf(a) - beginOf(b))
    .map((record): StaffRoll => {
      // A record that matches no schedule is still returned, with null for both ids.
      const { schedule_id = null, schedule_element_id = null } = scheduleOfRecord(record, schedules) ?? {};
      const times = { start_time_e: record.start_time, end_time_e: record.end_time };
      return { ...record, ...times, schedule_id, schedule_element_id };
    });
  return { rolls, schedules };
}

/**
 * The two `rolls` paths have the same shape and differ in method: GET takes a workplace's id in
 * the middle, POST a user's, with the workplace in the body.
 */
export const dayEndpoints = [
  signed('GET', '/v1/schedule/:storeId/summary', summary),
  signed('GET', '/v1/schedule/:storeId/rolls', dayGroups),
  signed('POST', '/v1/schedule/:userId/rolls', periodOfPerson),
];
