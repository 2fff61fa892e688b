/** Takes staged schedules away, and notes what the server is to delete or to leave out. */
import type { Id } from '#/api/clients/endpoint';
import { storeTime } from '#/core/time';
import { splitTimes } from '../scheduleTime';
import { temporaryId, type ScheduleDeleteItem, type StagedRequest, type StagingDatabase } from './schema';

const startOfDay = (time: number) => storeTime(time).startOf('day').valueOf();

const idsOf = (requests: readonly StagedRequest[]) =>
  requests.map(({ createdAt, id }) => temporaryId(createdAt, id)).join(',');

/**
 * The person's requests that cover a day without a schedule on it. Some never had one, since the day was taken: once it
 * is free the server would fill it from them.
 */
function requestsWithoutChip(
  { tables }: StagingDatabase,
  person: Pick<StagedRequest, 'storeId' | 'userId'>,
  time: number,
): StagedRequest[] {
  const day = storeTime(time);
  const [from, before] = [startOfDay(time), day.endOf('day').valueOf() + 1];
  const weekday = String(day.day() + 1);
  const covering = tables.ScheduleRequest.select({
    ...person,
    scheduleStartTime: { before },
    scheduleEndTime: { from },
  }).filter(({ dayOfWeek }) => dayOfWeek.split(',').includes(weekday));
  if (covering.length === 0) return [];
  const shown = tables.Schedule.select({ ...person, startTime: { from, before } });
  return covering.filter(({ id }) => !shown.some(({ requestId }) => requestId === id));
}

/** To be called inside a write. */
export function takeOut(database: StagingDatabase, storeId: Id, item: ScheduleDeleteItem): void {
  const { tables } = database;
  const { start_time, end_time, is_repeat: isRepeat = false } = item;
  const [startTimeText, endTimeText] = splitTimes(item.time);
  const person = { storeId: Number(storeId), userId: item.user_id };
  const shift = {
    ...person,
    name: item.name,
    startTimeText,
    endTimeText,
    scheduleType: item.schedule_type,
    holidayType: item.holiday_type,
  };
  // A shift of no length begins within its own span too.
  const before = isRepeat ? undefined : Math.max(end_time, start_time + 1);
  const staged = { ...shift, startTime: { from: start_time, before } };
  const removed = tables.Schedule.select(staged);
  if (removed.length > 0) tables.Schedule.remove(staged);
  if (item.noRequest) return;

  const note = (scheduleStartTime: number, repeats: boolean, requests: readonly StagedRequest[]) =>
    tables.DeletedScheduleRequest.add({
      ...shift,
      scheduleStartTime,
      scheduleTemplateId: item.schedule_template_id,
      isRepeat: repeats,
      requestIds: idsOf(requests),
    });
  if (!isRepeat) return void note(start_time, false, requestsWithoutChip(database, person, start_time));

  const series = tables.ScheduleRequest.select({ ...shift, scheduleEndTime: { from: start_time } });
  note(start_time, true, series);
  // Of other requests only the days are cut that have become free.
  const isOther = ({ id }: StagedRequest) => !series.some((request) => request.id === id);
  if (!tables.ScheduleRequest.select({ ...person, scheduleEndTime: { from: start_time } }).some(isOther)) return;
  const freedDays = new Set([start_time, ...removed.map(({ startTime }) => startTime)].map(startOfDay));
  for (const day of freedDays) {
    const others = requestsWithoutChip(database, person, day).filter(isOther);
    if (others.length > 0) note(day, false, others);
  }
}
