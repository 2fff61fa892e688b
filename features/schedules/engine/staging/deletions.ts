/** Takes staged schedules away, and notes what the server is to delete or to leave out. */
import type { Id } from '#/api/clients/endpoint';
import { dayNumberOf, storeTime, type Dayjs } from '#/core/time';
import { hourAndMinute, splitTimes } from '../scheduleTime';
import {
  temporaryId,
  type ScheduleDeleteItem,
  type StagedDeletion,
  type StagedRequest,
  type StagingDatabase,
} from './schema';

type Person = Pick<StagedRequest, 'storeId' | 'userId'>;

/** Days are counted as `dayNumberOf` does, and day 0 was a Thursday. A request counts weekdays from 1 for Sunday. */
const weekdayOf = (day: number) => String(((day + 4) % 7) + 1);

/**
 * The days of a span on which some of the requests fall without a schedule, each with those requests. Such a day was
 * taken when the request was made: once it is free the server would fill it.
 */
function hiddenDays(
  { tables }: StagingDatabase,
  person: Person,
  requests: readonly StagedRequest[],
  first: Dayjs,
  last = first,
): Map<number, StagedRequest[]> {
  const days = new Map<number, StagedRequest[]>();
  if (requests.length === 0) return days;
  const span = { from: first.startOf('day').valueOf(), before: last.endOf('day').valueOf() + 1 };
  const placeOf = (requestId: number, day: number) => `${requestId} ${day}`;
  const chips = tables.Schedule.select({ ...person, startTime: span });
  const shown = new Set(chips.map(({ requestId, startTime }) => placeOf(requestId, dayNumberOf(startTime))));
  const repetitions = requests.map((request) => ({
    request,
    weekdays: request.dayOfWeek.split(','),
    from: dayNumberOf(request.scheduleStartTime),
    to: dayNumberOf(request.scheduleEndTime),
  }));
  const lastDay = dayNumberOf(last.valueOf());
  for (let day = dayNumberOf(span.from); day <= lastDay; day++) {
    const weekday = weekdayOf(day);
    const hidden = repetitions
      .filter(({ weekdays, from, to }) => from <= day && to >= day && weekdays.includes(weekday))
      .map(({ request }) => request)
      .filter(({ id }) => !shown.has(placeOf(id, day)));
    if (hidden.length > 0) days.set(day, hidden);
  }
  return days;
}

type Deletion = Omit<StagedDeletion, 'id' | 'requestIds'>;

function note({ tables }: StagingDatabase, deletion: Deletion, cut: readonly StagedRequest[]): void {
  const requestIds = cut.map(({ createdAt, id }) => temporaryId(createdAt, id)).join(',');
  tables.DeletedScheduleRequest.add({ ...deletion, requestIds });
}

type Times = Pick<StagedRequest, 'startTimeText' | 'endTimeText'>;

/** Whether a night leaves no room for a shift of the next day. */
function reaches({ endTimeText }: Times, { startTimeText }: Times): boolean {
  const [endHour, endMinute] = hourAndMinute(endTimeText);
  const [hour, minute] = hourAndMinute(startTimeText);
  return (endHour - 24) * 60 + endMinute >= hour * 60 + minute;
}

/**
 * A deletion also frees the room that a night and an early shift had taken from each other. What was hidden so on the day
 * beside it is another shift, and gets a deletion of its own.
 */
function cutBeside(
  database: StagingDatabase,
  person: Person,
  day: Dayjs,
  hadNoRoom: (request: Times) => boolean,
): void {
  const scheduleStartTime = day.startOf('day').valueOf();
  const requests = database.tables.ScheduleRequest.select({ ...person, scheduleEndTime: { from: scheduleStartTime } });
  const [hidden = []] = hiddenDays(database, person, requests.filter(hadNoRoom), day).values();
  for (const request of hidden) note(database, { ...request, scheduleStartTime, isRepeat: false }, [request]);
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
  tables.Schedule.remove({ ...shift, startTime: { from: start_time, before } });
  const first = storeTime(start_time);
  cutBeside(database, person, first.subtract(1, 'day'), (night) => reaches(night, shift));
  if (!isRepeat) cutBeside(database, person, first.add(1, 'day'), (early) => reaches(shift, early));
  if (item.noRequest) return;

  const chip = { ...shift, scheduleTemplateId: item.schedule_template_id };
  const requests = tables.ScheduleRequest.select({
    ...person,
    scheduleEndTime: { from: first.startOf('day').valueOf() },
  });
  if (!isRepeat) {
    const [hidden = []] = hiddenDays(database, person, requests, first).values();
    note(database, { ...chip, scheduleStartTime: start_time, isRepeat }, hidden);
    return;
  }

  const isOfSeries = (request: StagedRequest) =>
    Object.entries(shift).every(([field, value]) => request[field as keyof StagedRequest] === value);
  note(database, { ...chip, scheduleStartTime: start_time, isRepeat }, requests.filter(isOfSeries));
  // Any other request loses only the days on which the series may have stood in its way, and none after its own end.
  const earlier = tables.DeletedScheduleRequest.select({ ...person, scheduleStartTime: { before: end_time } });
  const ended = new Set(earlier.filter((row) => row.isRepeat).flatMap(({ requestIds }) => requestIds.split(',')));
  const others = requests.filter(
    (request) => !isOfSeries(request) && !ended.has(temporaryId(request.createdAt, request.id)),
  );
  if (others.length === 0) return;
  const last = storeTime(Math.max(...others.map(({ scheduleEndTime }) => scheduleEndTime)));
  const firstDay = dayNumberOf(start_time);
  for (const [day, hidden] of hiddenDays(database, person, others, first, last)) {
    const start = first.startOf('day').add(day - firstDay, 'day');
    note(database, { ...chip, scheduleStartTime: start.valueOf(), isRepeat: false }, hidden);
  }
}
