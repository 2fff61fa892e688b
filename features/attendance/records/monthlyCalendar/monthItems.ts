/** Matches a month's work records to their schedules, and counts what went wrong. */
import type { StaffRoll, StaffSchedule } from '#/api/clients/schedules';
import { textOf } from '#/core/serverValues';
import { HOLIDAY_TYPE, SCHEDULE_TYPE } from '#/domain/schedules/kinds';
import { dateOf, fullDay, isSameDate } from '../recordTimes';

/** A missing time is 0. */
export interface RollEntry {
  RollsId: number;
  Status: string;
  RollStartTimeLong: number;
  RollEndTimeLong: number;
  /** Its dates do not fit. */
  Discord: boolean;
}

/** A schedule with its records, a record that has no schedule, or time off. */
export interface DayScheduleItem {
  ScheduleType?: number;
  ScheduleStartTimeLong: number;
  ScheduleEndTimeLong: number;
  /** Where it stands in the month. */
  StandardStartTime: number;
  /** 1 for time off that is paid. */
  ScheduleSalary?: 0 | 1;
  /** The template's name. */
  Memo: string;
  /**
   * A shift that is still running or to come cannot be an absence yet.
   */
  IsPassed: boolean;
  entries: RollEntry[];
  /** The minutes of all its records that count as worked. */
  Diff: number;
  TotalDiscord: boolean;
  /** The item before it is of the same day. */
  hideDate: boolean;
}

export interface MonthRecords {
  data: DayScheduleItem[];
  /** Minutes. */
  totalTime: number;
  late: number;
  absent: number;
  holiday: number;
}

type Linked = StaffRoll | StaffSchedule;

/**
 * Typed as unknown so that `includes` also takes the undefined type of a record without a
 * schedule.
 */
const workTypes: readonly unknown[] = [SCHEDULE_TYPE.work, SCHEDULE_TYPE.edu, SCHEDULE_TYPE.out];
export const isWorkType = (scheduleType: number | undefined) => workTypes.includes(scheduleType);

/**
 * The element id wins; null and 0 fall through to the schedule's id.
 */
const elementIdOf = (linked: Linked) => linked.schedule_element_id || linked.schedule_id;

/**
 * A missing id counts as 0. Records with the same ids keep the order they came in, because the
 * sort is stable, and the check for overlaps compares neighbours in that order.
 */
const byIds = (one: Linked, other: Linked) =>
  (one.schedule_element_id ?? 0) - (other.schedule_element_id ?? 0) ||
  (one.schedule_id ?? 0) - (other.schedule_id ?? 0);

const minutesOf = (rolls: readonly StaffRoll[]) =>
  rolls.reduce((sum, roll) => sum + (roll.adjust_work_minutes || 0), 0);

const entryOf = (roll: StaffRoll, Discord: boolean): RollEntry => ({
  RollsId: roll.rolls_id,
  Status: roll.status,
  RollStartTimeLong: roll.start_time_e ?? 0,
  RollEndTimeLong: roll.end_time_e ?? 0,
  Discord,
});

function fitsDates({ start_time_e: start, end_time_e: end }: StaffRoll, schedule: StaffSchedule): boolean {
  // Without a clock-in, the clock-out has to lie on the schedule's last day. A record with neither
  // time does not fit.
  if (!start) return isSameDate(end, schedule.end_time);
  if (!isSameDate(start, schedule.start_time)) return false;
  // On a shift from the 10th 22:00 to the 11th 06:00, a clock-in on time may be followed by a
  // clock-out at 06:10, but not by one at 22:00 on the 11th, which makes exactly 24 hours.
  return !end || (dateOf(end) <= dateOf(schedule.end_time) && end - start < fullDay);
}

function overlapsItself(rolls: readonly StaffRoll[]): boolean {
  // `slice(1)` shifts the index, so `before` is the place of the preceding record. Starting at the
  // very instant that one ended counts as an overlap, and so does a later record without a
  // clock-in, whose 0 is not above any end.
  return rolls.slice(1).some((roll, before) => (roll.start_time_e ?? 0) <= (rolls[before]?.end_time_e ?? 0));
}

/** One doubtful record puts all of its schedule's in doubt. */
function scheduleItem(schedule: StaffSchedule, rolls: readonly StaffRoll[], now: number): DayScheduleItem {
  const TotalDiscord = overlapsItself(rolls) || rolls.some((roll) => !fitsDates(roll, schedule));
  return {
    ScheduleType: schedule.schedule_type,
    ScheduleStartTimeLong: schedule.start_time,
    ScheduleEndTimeLong: schedule.end_time,
    StandardStartTime: schedule.start_time,
    ScheduleSalary: schedule.holiday_type === HOLIDAY_TYPE.paid ? 1 : 0,
    Memo: textOf(schedule.schedule_template_name),
    IsPassed: now > schedule.end_time,
    entries: rolls.map((roll) => entryOf(roll, TotalDiscord)),
    Diff: minutesOf(rolls),
    TotalDiscord,
    hideDate: false,
  };
}

function unscheduledItem(roll: StaffRoll): DayScheduleItem {
  const { start_time_e: start, end_time_e: end } = roll;
  // With no schedule to allow a night shift, both times must lie on one date. The length then
  // matters only on a day of 25 hours, when the clocks go back. One time alone is not doubted.
  const TotalDiscord = Boolean(start && end && (!isSameDate(start, end) || end - start >= fullDay));
  const time = start || end || 0;
  return {
    ScheduleStartTimeLong: time,
    ScheduleEndTimeLong: 0,
    StandardStartTime: time,
    Memo: '',
    IsPassed: true,
    entries: [entryOf(roll, TotalDiscord)],
    Diff: minutesOf([roll]),
    TotalDiscord,
    hideDate: false,
  };
}

/**
 * True of past time off as well, so callers have to rule that out first.
 */
export const isAbsence = (item: DayScheduleItem) => item.IsPassed && item.entries.length === 0;

/** A second is enough, and each record counts: also one that begins after a break. */
export const isLate = (item: DayScheduleItem) =>
  item.entries.some((entry) => entry.RollStartTimeLong > item.ScheduleStartTimeLong);

export function buildMonthRecords(
  rolls: readonly StaffRoll[],
  schedules: readonly StaffSchedule[],
  now = Date.now(),
): MonthRecords {
  // Copies, because `sort` would reorder the caller's arrays.
  const sortedRolls = [...rolls].sort(byIds);
  const sortedSchedules = [...schedules].sort(byIds);
  const work = sortedSchedules.filter(({ schedule_type }) => isWorkType(schedule_type));
  const timeOff = sortedSchedules.filter(({ schedule_type }) => !isWorkType(schedule_type));
  // Without the first test, two missing ids would equal each other and link a record to a strange
  // schedule.
  const belongsTo = (roll: StaffRoll, schedule: StaffSchedule) =>
    Boolean(elementIdOf(roll)) && elementIdOf(roll) === elementIdOf(schedule);
  const rollsOf = (schedule: StaffSchedule) => sortedRolls.filter((roll) => belongsTo(roll, schedule));

  const workItems = work.map((schedule) => scheduleItem(schedule, rollsOf(schedule), now));
  // Records tied to no work schedule, even those that name time off, stand as items of their own.
  // Items with equal starts keep this order: work, loose records, time off.
  const items = [
    ...workItems,
    ...sortedRolls.filter((roll) => !work.some((schedule) => belongsTo(roll, schedule))).map(unscheduledItem),
    ...timeOff.map((schedule) => scheduleItem(schedule, [], now)),
  ].sort((one, other) => one.StandardStartTime - other.StandardStartTime);

  // Dates are hidden by comparison with the item before, so this must follow the sort. The total
  // comes from the records themselves, which counts each once even where two schedules share an
  // id. `late` and `absent` count shifts: two late records of one shift make one.
  return {
    data: items.map((item, place) => ({
      ...item,
      hideDate: isSameDate(item.ScheduleStartTimeLong, items[place - 1]?.ScheduleStartTimeLong),
    })),
    totalTime: minutesOf(rolls),
    late: workItems.filter(isLate).length,
    absent: workItems.filter(isAbsence).length,
    holiday: timeOff.length,
  };
}
