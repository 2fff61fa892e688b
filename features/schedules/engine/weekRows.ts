/** The editor's rows for a week: what the server holds, with the staged edits laid over it. */
import type { ScheduleElement, ScheduleUser, WeekReply } from '#/api/clients/schedules';
import { listOf, textOf } from '#/core/serverValues';
import { storeTime } from '#/core/time';
import { isTimeOff } from '#/domain/schedules/kinds';
import type { ScheduleCellItem, ScheduleWorkerRow, WorkerMap } from '#/state/scheduleRecords';
import { emptySelection, weekdays } from './cells';
import { rememberResults } from './rememberResults';
import { editFloor, joinTimes, overlaps, shiftTimes, weekKey, weekKeyFormat } from './scheduleTime';
import type { ScheduleDeleteItem, StagedDeletion, StagedSchedule } from './staging/schema';
import { compareTexts } from './textOrder';

/**
 * Rows by user id. Both placing steps change the cells of these rows in place.
 */
type Rows = Map<number, ScheduleWorkerRow>;

const chipOrder = (a: ScheduleCellItem, b: ScheduleCellItem) =>
  a.start_time - b.start_time || a.end_time - b.end_time || compareTexts(a.name, b.name);

/** Whether a staged row is about a chip's schedule. The template tells, and without one everything else must agree. */
function isAbout(staged: StagedDeletion | StagedSchedule, chip: ScheduleCellItem): boolean {
  // Template ids must agree even when one of them is 0. The day is not compared here, so callers
  // have to settle it: deletedBy through its reach, placeStagedChips by looking only into the cell
  // of that weekday.
  if (staged.scheduleTemplateId !== chip.schedule_template_id) return false;
  return (
    staged.scheduleTemplateId !== 0 ||
    (staged.name === chip.name &&
      joinTimes(staged.startTimeText, staged.endTimeText) === chip.time &&
      staged.scheduleType === chip.schedule_type &&
      staged.holidayType === chip.holiday_type)
  );
}

function emptyRow({ user_id, username, position, profile_img }: ScheduleUser, dates: string[]): ScheduleWorkerRow {
  const weekArray = dates.map((date) => ({ date, list: [], cellState: 'none' as const }));
  return { id: user_id, name: textOf(username), position, profileImg: textOf(profile_img), weekArray };
}

/** Gives the test for whether a staged deletion has taken one of somebody's chips away. */
function deletedBy(deletions: readonly StagedDeletion[]) {
  const floor = editFloor();
  const dayOf = rememberResults((time: number) => storeTime(time).format(weekKeyFormat));
  const byUser = new Map<number, StagedDeletion[]>();
  for (const deletion of deletions) {
    // push returns the new length, which is at least 1, so the right side runs only for a user's
    // first deletion.
    if (!byUser.get(deletion.userId)?.push(deletion)) byUser.set(deletion.userId, [deletion]);
  }
  // Day keys are compared as text, which follows the calendar as long as the year comes first and
  // the widths are fixed: '20240313' >= '20240312'. A repeating deletion from an earlier week
  // therefore reaches this whole week.
  const reaches = ({ isRepeat, scheduleStartTime }: StagedDeletion, time: number) =>
    isRepeat ? dayOf(time) >= dayOf(scheduleStartTime) : dayOf(time) === dayOf(scheduleStartTime);

  return (userId: number, chip: ScheduleCellItem) =>
    chip.start_time >= floor &&
    (byUser.get(userId) ?? []).some((deletion) => isAbout(deletion, chip) && reaches(deletion, chip.start_time));
}

/**
 * Overwrites the list of each cell, so it has to run before the staged chips are placed. Somebody
 * with schedules but without an entry in the user list gets no row, and their chips are left out.
 */
function placeSavedChips(rows: Rows, reply: WeekReply, dayKeys: string[], deletions: readonly StagedDeletion[]): void {
  const isDeleted = deletedBy(deletions);
  const timesOf = rememberResults(shiftTimes);
  // A missing template id becomes 0, the value that isAbout takes for "no template".
  const chipOf = (element: ScheduleElement): ScheduleCellItem => ({
    id: element.schedule_id,
    name: textOf(element.schedule_template_name),
    line: textOf(element.color),
    time: timesOf(element.start_time, element.end_time),
    start_time: element.start_time,
    end_time: element.end_time,
    schedule_template_id: element.schedule_template_id ?? 0,
    schedule_type: element.schedule_type ?? 0,
    holiday_type: element.holiday_type ?? 0,
    is_temp: false,
  });

  for (const [weekday, dayKey] of dayKeys.entries()) {
    const people = reply.schedule_info?.schedule_map?.[dayKey]?.all_schedule_and_rolls;
    for (const { id, weekArray } of rows.values()) {
      // Elements without finite times go first, since a NaN difference would leave the sort
      // without a dependable order. Filtering has made a new array by then, so sorting does not
      // reorder the reply.
      weekArray[weekday]!.list = listOf(people?.[id]?.schedule_list)
        .filter(({ start_time, end_time }) => Number.isFinite(start_time) && Number.isFinite(end_time))
        .map(chipOf)
        .filter((chip) => !isDeleted(id, chip))
        .sort(chipOrder);
    }
  }
}

const stagedChip = (row: StagedSchedule): ScheduleCellItem => ({
  id: row.id,
  name: row.name,
  line: row.color,
  time: joinTimes(row.startTimeText, row.endTimeText),
  start_time: row.startTime,
  end_time: row.endTime,
  schedule_template_id: row.scheduleTemplateId,
  schedule_type: row.scheduleType,
  holiday_type: row.holidayType,
  is_temp: true,
});

/**
 * Work clashes only with work and time off only with time off, so a day off from 09:00 to 10:00
 * may lie beside a shift of the same hours.
 */
const clashes = (a: ScheduleCellItem, b: ScheduleCellItem) =>
  isTimeOff(a.schedule_type) === isTimeOff(b.schedule_type) &&
  overlaps(a.start_time, a.end_time, b.start_time, b.end_time);

/** Gives back the staged schedules for which their cell has no room. */
function placeStagedChips(rows: Rows, staged: readonly StagedSchedule[]): ScheduleDeleteItem[] {
  const floor = editFloor();
  const weekdayOf = rememberResults((time: number) => storeTime(time).day());
  const refused: ScheduleDeleteItem[] = [];
  for (const row of staged) {
    // Only the weekday picks the cell, so the rows passed in must belong to the week on show. A
    // row of the Monday after would land in this Monday.
    const cell = rows.get(row.userId)?.weekArray[weekdayOf(row.startTime)];
    // Rows skipped here are not reported as refused, so the caller, which removes the refused ones
    // from staging, leaves them staged.
    if (!cell || row.startTime < floor) continue;
    const chip = stagedChip(row);
    // The cell holds the same schedule already. A deletion sent for this one would delete that one too.
    const hasTwin = cell.list.some((other) => isAbout(row, other));
    if (hasTwin || cell.list.some((other) => clashes(chip, other))) {
      refused.push({ ...chip, user_id: row.userId, noRequest: hasTwin });
    } else {
      cell.list = [...cell.list, chip].sort(chipOrder);
      cell.isModified = true;
    }
  }
  return refused;
}

/**
 * Builds empty rows, fills in the saved chips, then lays the staged ones over them; the order
 * matters because staged chips are checked against saved ones that deletions have already thinned
 * out. weekStart must be a Sunday, as cells are found by weekday number. The given worker map is
 * copied, with this week's entry added or replaced.
 */
export function formatDataEditList(
  worker: WorkerMap,
  reply: WeekReply,
  weekStart: number,
  staged: readonly StagedSchedule[] = [],
  deletions: readonly StagedDeletion[] = [],
) {
  const days = weekdays.map((weekday) => storeTime(weekStart).add(weekday, 'day'));
  const dates = days.map((day) => day.format('YYYY-MM-DD'));
  const users = listOf(reply.schedule_info?.user_list);
  // If the list names a user twice, the later entry replaces the earlier one, so each id has one
  // row.
  const rows: Rows = new Map(users.map((user) => [user.user_id, emptyRow(user, dates)]));

  placeSavedChips(
    rows,
    reply,
    days.map((day) => day.format(weekKeyFormat)),
    deletions,
  );
  const deleteLocalSchedules = placeStagedChips(rows, staged);

  // The id settles equal names, so namesakes keep their places whatever order the server lists
  // them in. The selection below is sized by the number of these rows.
  const sorted = [...rows.values()].sort((a, b) => compareTexts(a.name, b.name) || a.id - b.id);
  return {
    worker: { ...worker, [weekKey(weekStart)]: sorted },
    selectedCell: emptySelection(sorted.length),
    deleteLocalSchedules,
  };
}
