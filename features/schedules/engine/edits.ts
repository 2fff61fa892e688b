/** Turns what was done in the editor into what is staged. */
import type { Id } from '#/api/clients/endpoint';
import { storeTime, type Dayjs, type TimeValue } from '#/core/time';
import type {
  ScheduleDeletion,
  ScheduleInsertInput,
  ScheduleSwapSide,
  SelectionMap,
  WorkerMap,
} from '#/state/scheduleRecords';
import { selectedWeekdays } from './cells';
import { rememberResults } from './rememberResults';
import { endOfWeek, splitTimes, weekKey } from './scheduleTime';
import type { ScheduleCreateRequest, ScheduleDeleteItem } from './staging/schema';
import { kindsOf } from './templates';

/**
 * Both ends belong to the day: its first and its last millisecond.
 */
const spanOf = (day: Dayjs) => ({ start_time: day.startOf('day').valueOf(), end_time: day.endOf('day').valueOf() });

/** The server counts from 1 for Sunday. */
const repeatDays = (weekdays: readonly number[]) => weekdays.map((weekday) => weekday + 1).join(',');

/**
 * The index is that of the row in the week, which is also its key in the selection, so the
 * weekdays are looked up before rows are filtered out. A week that is not loaded gives no rows.
 */
function selectedRows(worker: WorkerMap, sunday: TimeValue, selectedCell: SelectionMap) {
  return (worker[weekKey(sunday)] ?? [])
    .map((row, index) => ({ row, weekdays: selectedWeekdays(selectedCell[index]) }))
    .filter(({ weekdays }) => weekdays.length > 0);
}

/**
 * "2024.4.2" becomes [2024, 3, 2], as months count from 0 here, and gives the last millisecond of
 * 2 April. A missing part turns into NaN.
 */
function endOfDay(dottedDate: string): number {
  const [year = NaN, month = NaN, day = NaN] = dottedDate.split('.').map(Number);
  return spanOf(storeTime([year, month - 1, day])).end_time;
}

/** One request for each row that has a selected day. */
export function formatDataCreateRequest(
  storeId: Id,
  worker: WorkerMap,
  input: Omit<ScheduleInsertInput, 'callback'> & { color: string },
  selectedCell: SelectionMap,
): ScheduleCreateRequest[] {
  const { name, color, time, endDate, currentPageStartDate: sunday, template_id = 0 } = input;
  // The same for each person. Without an end date the plan runs to the end of the shown week: from
  // Sunday 10 March to Saturday 16 March.
  const shared = {
    store_id: Number(storeId),
    name,
    color,
    template_id,
    ...kindsOf(input),
    start_time: time.startTime,
    end_time: time.endTime,
    is_repeat: endDate ? 1 : 0,
    repeat_start_date: spanOf(storeTime(sunday)).start_time,
    repeat_end_date: endDate ? endOfDay(endDate) : endOfWeek(sunday),
  };
  // Monday and Wednesday, 1 and 3, are sent in one request as "2,4".
  return selectedRows(worker, sunday, selectedCell).map(({ row, weekdays }) => ({
    ...shared,
    user_id: row.id,
    repeat_day: repeatDays(weekdays),
  }));
}

/** Every chip of every selected cell. */
export function selectedChips(
  worker: WorkerMap,
  { currentPageStartDate, isAll }: ScheduleDeletion,
  selectedCell: SelectionMap,
): ScheduleDeleteItem[] {
  // Rows of one week share their seven dates, so each day's span is worked out once for the call.
  const wholeDay = rememberResults((date: string) => spanOf(storeTime(date)));
  return selectedRows(worker, currentPageStartDate, selectedCell).flatMap(({ row, weekdays }) =>
    weekdays.flatMap((weekday) => {
      const { date, list } = row.weekArray[weekday]!;
      // The order of the spreads matters: the whole day replaces the chip's own start and end, and
      // isAll its is_repeat.
      return list.map((chip) => ({ ...chip, ...wholeDay(date), user_id: row.id, is_repeat: isAll }));
    }),
  );
}

/**
 * Unlike a deletion by selection, the chips keep their own start and end, and nothing is said
 * about repeating.
 */
export const swappedChips = (...sides: ScheduleSwapSide[]): ScheduleDeleteItem[] =>
  sides.flatMap(({ userId, schedules }) => schedules.map((chip) => ({ ...chip, user_id: userId })));

/**
 * Only the person and the day are the target's. A shift of "22:00-26:30" keeps its text and so
 * still ends on the morning after its new day.
 */
function copiesOnto(storeId: Id, { schedules }: ScheduleSwapSide, target: ScheduleSwapSide): ScheduleCreateRequest[] {
  const day = storeTime(target.date);
  const span = spanOf(day);
  return schedules.map(({ name, line, time, schedule_type, holiday_type, schedule_template_id }) => {
    const [start_time, end_time] = splitTimes(time);
    // The plan spans a single day and repeats on that weekday alone. For Friday 15 March day() is
    // 5, so repeat_day is "6".
    return {
      store_id: Number(storeId),
      user_id: target.userId,
      name,
      color: line,
      template_id: schedule_template_id,
      schedule_type,
      holiday_type,
      start_time,
      end_time,
      repeat_day: repeatDays([day.day()]),
      repeat_start_date: span.start_time,
      repeat_end_date: span.end_time,
    };
  });
}

/** Each side's chips, for the other side's person and day. */
export const formatSwapSchedule = (storeId: Id, prev: ScheduleSwapSide, next: ScheduleSwapSide) => [
  ...copiesOnto(storeId, prev, next),
  ...copiesOnto(storeId, next, prev),
];
