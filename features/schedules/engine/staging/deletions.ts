/** Takes staged schedules away, and notes what the server is to delete or to leave out. */
import type { Id } from '#/api/clients/endpoint';
import { storeTime, type Dayjs } from '#/core/time';
import { splitTimes, weekKeyFormat } from '../scheduleTime';
import { temporaryId, type ScheduleDeleteItem, type StagedRequest, type StagingDatabase } from './schema';

type Person = Pick<StagedRequest, 'storeId' | 'userId'>;

/**
 * Gives the test for whether a request covers a day without a schedule on it. That day was taken when the request was
 * made: once it is free the server would fill it.
 */
function hiddenFrom({ tables }: StagingDatabase, person: Person, first: Dayjs, last: Dayjs) {
  const span = { from: first.startOf('day').valueOf(), before: last.endOf('day').valueOf() + 1 };
  const placeOf = (requestId: number, day: Dayjs) => `${requestId} ${day.format(weekKeyFormat)}`;
  const chips = tables.Schedule.select({ ...person, startTime: span });
  const shown = new Set(chips.map(({ requestId, startTime }) => placeOf(requestId, storeTime(startTime))));
  return (day: Dayjs) => (request: StagedRequest) =>
    request.scheduleStartTime <= day.endOf('day').valueOf() &&
    request.scheduleEndTime >= day.startOf('day').valueOf() &&
    request.dayOfWeek.split(',').includes(String(day.day() + 1)) &&
    !shown.has(placeOf(request.id, day));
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
  if (tables.Schedule.count(staged) > 0) tables.Schedule.remove(staged);
  if (item.noRequest) return;

  const note = (scheduleStartTime: number, repeats: boolean, requests: readonly StagedRequest[]) =>
    tables.DeletedScheduleRequest.add({
      ...shift,
      scheduleStartTime,
      scheduleTemplateId: item.schedule_template_id,
      isRepeat: repeats,
      requestIds: requests.map(({ createdAt, id }) => temporaryId(createdAt, id)).join(','),
    });
  const first = storeTime(start_time);
  const requests = tables.ScheduleRequest.select({
    ...person,
    scheduleEndTime: { from: first.startOf('day').valueOf() },
  });
  if (!isRepeat) {
    const isHidden = hiddenFrom(database, person, first, first)(first);
    note(start_time, false, requests.filter(isHidden));
    return;
  }

  const isOfSeries = (request: StagedRequest) =>
    Object.entries(shift).every(([field, value]) => request[field as keyof StagedRequest] === value);
  note(start_time, true, requests.filter(isOfSeries));
  // Any other request loses only the days on which the series may have stood in its way.
  const others = requests.filter((request) => !isOfSeries(request));
  if (others.length === 0) return;
  const last = storeTime(Math.max(...others.map(({ scheduleEndTime }) => scheduleEndTime)));
  const isHiddenOn = hiddenFrom(database, person, first, last);
  for (let day = first.startOf('day'); !day.isAfter(last); day = day.add(1, 'day')) {
    const hidden = others.filter(isHiddenOn(day));
    if (hidden.length > 0) note(day.valueOf(), false, hidden);
  }
}
