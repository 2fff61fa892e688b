/** Turns the server's schedules and records into the days of a period, each with its status and its rows. */
import type {
  StaffScheduleDay,
  StaffScheduleElement,
  StaffScheduleMemberInfo,
  WorkRecord,
} from '#/api/clients/staffSchedules';
import { recordsOf } from '#/core/serverValues';
import { storeTime, type Dayjs } from '#/core/time';
import { HOLIDAY_TYPE, isTimeOff } from '#/domain/schedules/kinds';
import { dateOf, type Period, type RecordTime } from '../recordTimes';
import { classifyDayWorkStatus, DayWorkStatus } from './dayWorkStatus';

export interface RowRecord {
  roll_start_time_e: RecordTime;
  roll_end_time_e: RecordTime;
  rolls_id: number;
  status: string;
}

/** A record of the row that was pressed. */
export interface PressedRecord {
  startTime: RecordTime;
  endTime: RecordTime;
  rollsId: number;
  status: string;
  /** The clock-in, else the clock-out. */
  standardTime: RecordTime;
}

interface PlaceInTime {
  isToday: boolean;
  /** On the first day of last month, or later. */
  isBeforeMonth: boolean;
  /** On a date after today. */
  isAfter: boolean;
}

/** A schedule with its records, or a record that has no schedule. */
export interface WorkRecordRow extends PlaceInTime {
  schedule_id: number | null;
  schedule_element_id: number | null;
  schedule_title: string | null;
  schedule_type: number | null;
  /** Whether time off is paid: one of `HOLIDAY_TYPE`. */
  schedule_type_detail: number;
  schedule_start_time: number | null;
  schedule_end_time: number | null;
  stateActive: 'inactive' | 'active';
  rollsVOList: RowRecord[];
  total_adjust_work_minutes: number | null;
  isAbsent: boolean;
  /** Despite its name, a record's flag is true when the clock-in was on time. */
  isLate: boolean[] | false;
  isWarningMinWorkingTime: boolean;
  /** The row only stands in for a day that has none. */
  isEmptySlot?: true;
}

export interface WorkRecordDay {
  /** The instant at which the day begins. */
  dateKey: number;
  date: string;
  day: string;
  status: DayWorkStatus;
  /** Rows are `inactive`, also those of days to come; `active` is only the empty slot of such a day. */
  schedules: { inactive?: WorkRecordRow[]; active?: WorkRecordRow[] };
}

type UnplacedRow = Omit<WorkRecordRow, keyof PlaceInTime>;
type IsTooShort = (minutes: number) => boolean;

const blankRow: UnplacedRow = {
  schedule_id: null,
  schedule_element_id: null,
  schedule_title: null,
  schedule_type: null,
  schedule_type_detail: HOLIDAY_TYPE.work,
  schedule_start_time: null,
  schedule_end_time: null,
  stateActive: 'inactive',
  rollsVOList: [],
  total_adjust_work_minutes: null,
  isAbsent: false,
  isLate: false,
  isWarningMinWorkingTime: false,
};

function rowOfRecords(records: readonly WorkRecord[], isTooShort: IsTooShort): UnplacedRow {
  const minutes = records.reduce((sum, record) => sum + (record.adjust_work_minutes || 0), 0);
  return {
    ...blankRow,
    rollsVOList: records.map(({ start_time_e, end_time_e, rolls_id, status }) => ({
      roll_start_time_e: start_time_e,
      roll_end_time_e: end_time_e,
      rolls_id,
      status,
    })),
    total_adjust_work_minutes: minutes,
    isWarningMinWorkingTime: isTooShort(minutes),
  };
}

function rowOfSchedule(schedule: StaffScheduleElement, isTooShort: IsTooShort, now: number): UnplacedRow {
  const { rolls, start_time, end_time } = schedule;
  return {
    ...rowOfRecords(rolls ?? [], isTooShort),
    ...(!rolls && { total_adjust_work_minutes: null }),
    schedule_id: schedule.schedule_id,
    schedule_element_id: schedule.schedule_element_id,
    schedule_title: schedule.schedule_template_name,
    schedule_type: schedule.schedule_type,
    schedule_type_detail: schedule.holiday_type,
    schedule_start_time: start_time,
    schedule_end_time: end_time,
    isAbsent: !isTimeOff(schedule.schedule_type) && !rolls?.length && now >= end_time,
    isLate: rolls?.map((record) => start_time >= (record.start_time_e ?? 0)) ?? false,
  };
}

const listOrNull = <Entry>(list: Entry[] | null | undefined) => (Array.isArray(list) ? recordsOf(list) : null);

function readDay(entry: StaffScheduleDay | null): StaffScheduleDay {
  const schedules = listOrNull(entry?.schedule_list)?.map((one) => ({ ...one, rolls: listOrNull(one.rolls) }));
  return { schedule_list: schedules ?? null, rolls_list: listOrNull(entry?.rolls_list) };
}

const startOrLast = (row: UnplacedRow) => row.schedule_start_time ?? Number.MAX_SAFE_INTEGER;

function dayOf(start: Dayjs, status: DayWorkStatus, rows: UnplacedRow[], today: Dayjs): WorkRecordDay {
  const dateKey = start.valueOf();
  const isAfter = dateKey > today.valueOf();
  const lastMonth = today.startOf('month').subtract(1, 'month');
  const place = { isToday: dateKey === today.valueOf(), isBeforeMonth: dateKey >= lastMonth.valueOf(), isAfter };
  const placed = rows
    .sort((one, other) => startOrLast(one) - startOrLast(other))
    .map((row) => ({ ...row, ...place, isAbsent: row.isAbsent && !isAfter }));
  const stateActive = isAfter ? 'active' : 'inactive';
  const emptySlot: WorkRecordRow = { ...blankRow, ...place, stateActive, isEmptySlot: true };
  const schedules = placed.length > 0 ? { inactive: placed } : { [stateActive]: [emptySlot] };
  return { dateKey, date: start.format('DD'), day: start.format('ddd'), status, schedules };
}

/** A schedule's row stands on the day on which it starts. What lies outside the period is left out. */
export function buildWorkRecordDays(info: StaffScheduleMemberInfo, period: Period, now = Date.now()): WorkRecordDay[] {
  const isTooShort: IsTooShort = (minutes) => Boolean(info.check_min_working_time) && minutes < info.min_working_time;
  const statuses = new Map<string, DayWorkStatus>();
  const rows = new Map<string, UnplacedRow[]>();
  const place = (date: string, row: UnplacedRow) => rows.set(date, [...(rows.get(date) ?? []), row]);

  for (const [date, entry] of Object.entries(info.schedule_map ?? {})) {
    const { schedule_list, rolls_list } = readDay(entry);
    statuses.set(date, classifyDayWorkStatus(schedule_list, rolls_list, now));
    for (const schedule of schedule_list ?? []) {
      place(schedule.start_time ? dateOf(schedule.start_time) : date, rowOfSchedule(schedule, isTooShort, now));
    }
    for (const record of rolls_list ?? []) place(date, rowOfRecords([record], isTooShort));
  }

  const today = storeTime(now).startOf('day');
  const days: WorkRecordDay[] = [];
  let start = storeTime(period.start).startOf('day');
  while (start.valueOf() <= period.end) {
    const date = dateOf(start.valueOf());
    days.push(dayOf(start, statuses.get(date) ?? DayWorkStatus.off, rows.get(date) ?? [], today));
    start = start.add(1, 'day').startOf('day');
  }
  return days;
}
