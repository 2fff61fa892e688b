/** Turns what is staged into the body of a save. Nothing that is sent reaches back beyond the edit floor. */
import type { ScheduleCreateItem, ScheduleDeletionItem } from '#/api/clients/schedules';
import { editFloor } from './scheduleTime';
import { temporaryId, type StagedDeletion, type StagedRequest } from './staging/schema';

/**
 * What both kinds of rows have in common. Names and colours of the day fields differ, so each
 * caller adds its own.
 */
const shiftOf = (row: StagedRequest | StagedDeletion) => ({
  store_id: row.storeId,
  user_id: row.userId,
  start_time: row.startTimeText,
  end_time: row.endTimeText,
  template_name: row.name,
  schedule_type: row.scheduleType,
  holiday_type: row.holidayType,
  schedule_template_id: row.scheduleTemplateId,
});

/**
 * With a floor of 1 February, a plan from 7 to 31 January is left out, and one that begins on 7
 * January but ends after the floor is sent as beginning on 1 February.
 */
export function formatScheduleRequest(rows: readonly StagedRequest[]): ScheduleCreateItem[] {
  const floor = editFloor();
  return rows
    .filter((row) => row.scheduleEndTime >= floor)
    .map((row) => ({
      ...shiftOf(row),
      template_color: row.color,
      repeat_day_of_week: row.dayOfWeek,
      schedule_start_time: Math.max(row.scheduleStartTime, floor),
      schedule_end_time: row.scheduleEndTime,
      temp_schedule_request_id: temporaryId(row.createdAt, row.id),
    }));
}

export function formatDeletedScheduleRequest(rows: readonly StagedDeletion[]): ScheduleDeletionItem[] {
  const floor = editFloor();
  // A single deletion of 8 January is dropped. A repeating one is kept whatever its start, because
  // it also reaches later days, and is sent as applying from 1 February.
  return rows
    .filter((row) => row.isRepeat || row.scheduleStartTime >= floor)
    .map((row) => ({
      ...shiftOf(row),
      is_repeat: row.isRepeat ? 1 : 0,
      schedule_apply_start_time: Math.max(row.scheduleStartTime, floor),
      deleted_schedule_tmp_id: row.id,
      created_schedule_tmp_ids: row.requestIds,
    }));
}
