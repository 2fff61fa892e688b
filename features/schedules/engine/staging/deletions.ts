/** Takes staged schedules away, and notes what the server is to delete or to leave out. */
import type { Id } from '#/api/clients/endpoint';
import { storeTime, type Dayjs } from '#/core/time';
import { hourAndMinute, splitTimes, weekKeyFormat } from '../scheduleTime';
import {
  temporaryId,
  type ScheduleDeleteItem,
  type StagedDeletion,
  type StagedRequest,
  type StagingDatabase,
} from './schema';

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
  const hidden = database.tables.ScheduleRequest.select({ ...person, scheduleEndTime: { from: scheduleStartTime } })
    .filter(hadNoRoom)
    .filter(hiddenFrom(database, person, day, day)(day));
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
  const staged = { ...shift, startTime: { from: start_time, before } };
  if (tables.Schedule.count(staged) > 0) tables.Schedule.remove(staged);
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
    const isHidden = hiddenFrom(database, person, first, first)(first);
    note(database, { ...chip, scheduleStartTime: start_time, isRepeat }, requests.filter(isHidden));
    return;
  }

  const isOfSeries = (request: StagedRequest) =>
    Object.entries(shift).every(([field, value]) => request[field as keyof StagedRequest] === value);
  note(database, { ...chip, scheduleStartTime: start_time, isRepeat }, requests.filter(isOfSeries));
  // Any other request loses only the days on which the series may have stood in its way.
  const others = requests.filter((request) => !isOfSeries(request));
  if (others.length === 0) return;
  const last = storeTime(Math.max(...others.map(({ scheduleEndTime }) => scheduleEndTime)));
  const isHiddenOn = hiddenFrom(database, person, first, last);
  for (let day = first.startOf('day'); !day.isAfter(last); day = day.add(1, 'day')) {
    const hidden = others.filter(isHiddenOn(day));
    if (hidden.length > 0) note(database, { ...chip, scheduleStartTime: day.valueOf(), isRepeat: false }, hidden);
  }
}
