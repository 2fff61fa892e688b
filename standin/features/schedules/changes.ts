/** How schedules are added and taken away: by a save of the editor, a contract, a retirement or a granted request. */
import type { ScheduleCreateItem, ScheduleDeletionItem, ScheduleSaveRequest } from '#/api/clients/schedules';
import { addDays, minutesOf, onClock } from '../../data/calendar';
import { staffKey, type World } from '../../data/world';
import type { ChangeRequest } from './changeRequests';
import { templateFor } from './seed';
import { dateOf, daysBetween, fallsOn, momentOn, timeOff, weekdayOf, type Series, type Shift } from './series';

interface Person {
  store_id: number;
  user_id: number;
}

const seriesOf = (world: World, { store_id, user_id }: Person) =>
  (world.schedules.series[staffKey(store_id, user_id)] ??= []);
const zoneOf = (world: World, { store_id }: Person) => world.stores[store_id]!.timezone_id;

/** Work may lie beside time off; two of a kind must not even touch. */
function clashes(added: Series, other: Series, date: string, daysApart: number): boolean {
  return (
    (added.schedule_type === timeOff) === (other.schedule_type === timeOff) &&
    minutesOf(other.start) + daysApart * 1440 <= minutesOf(added.end) &&
    minutesOf(other.end) + daysApart * 1440 >= minutesOf(added.start) &&
    fallsOn(other, addDays(date, daysApart))
  );
}

/**
 * Leaves out the days without room, as the editor does: beside what was there a day counts for itself, and takes no
 * template twice; what is added with the same save is also kept clear of its nights.
 */
function add(world: World, person: Person, series: Series, addedBefore: readonly Series[] = []): void {
  const all = seriesOf(world, person);
  const isTwin = (other: Series, date: string) =>
    series.schedule_template_id !== 0 &&
    other.schedule_template_id === series.schedule_template_id &&
    fallsOn(other, date);
  const isTaken = (date: string) =>
    all.some((other) =>
      addedBefore.includes(other)
        ? [-1, 0, 1].some((days) => clashes(series, other, date, days))
        : isTwin(other, date) || clashes(series, other, date, 0),
    );
  const days = daysBetween(series.firstDay, series.lastDay).filter((date) => fallsOn(series, date));
  series.skippedDays.push(...days.filter(isTaken));
  all.push(series);
}

function endBefore(series: Series, date: string): void {
  if (series.lastDay >= date) series.lastDay = addDays(date, -1);
}

function shiftOf(item: ScheduleCreateItem | ScheduleDeletionItem): Shift {
  const { template_name: name, start_time: start, end_time: end, schedule_type, holiday_type } = item;
  return { name, start, end, schedule_type, holiday_type };
}

/** The editor counts weekdays from 1 for Sunday, a contract from 0. */
function seriesFrom(world: World, item: ScheduleCreateItem, sunday: 0 | 1): Series {
  const newId = () => ++world.lastId;
  const templates = (world.schedules.templates[item.store_id] ??= []);
  const { schedule_template_id, color } =
    templates.find((template) => template.schedule_template_id === item.schedule_template_id) ??
    templateFor(templates, shiftOf(item), item.template_color, newId);
  return {
    ...shiftOf(item),
    schedule_id: newId(),
    schedule_template_id,
    color,
    weekdays: String(item.repeat_day_of_week)
      .split(',')
      .map((number) => Number(number) - sunday),
    firstDay: dateOf(zoneOf(world, item), item.schedule_start_time),
    lastDay: dateOf(zoneOf(world, item), item.schedule_end_time),
    skippedDays: [],
  };
}

function isNamedBy(deletion: ScheduleDeletionItem, series: Series): boolean {
  if (series.schedule_template_id !== deletion.schedule_template_id) return false;
  const sameShift = Object.entries(shiftOf(deletion)).every(([field, value]) => series[field as keyof Shift] === value);
  return series.schedule_template_id !== 0 || sameShift;
}

function cut(world: World, series: Series, deletion: ScheduleDeletionItem): void {
  const date = dateOf(zoneOf(world, deletion), deletion.schedule_apply_start_time);
  if (deletion.is_repeat) endBefore(series, date);
  else series.skippedDays.push(date);
}

/** A deletion reaches what was there before the save, and of the save's own creations those that it names. */
export function saveSchedules(world: World, body: ScheduleSaveRequest): void {
  const deletions = body.deleted_schedule_request ?? [];
  for (const deletion of deletions) {
    for (const series of seriesOf(world, deletion)) if (isNamedBy(deletion, series)) cut(world, series, deletion);
  }
  const added: Series[] = [];
  for (const item of body.schedule_request) {
    const series = seriesFrom(world, item, 1);
    for (const deletion of deletions) {
      const named = deletion.created_schedule_tmp_ids.split(',');
      if (named.includes(String(item.temp_schedule_request_id))) cut(world, series, deletion);
    }
    add(world, item, series, added);
    added.push(series);
  }
}

/** A contract's pattern takes the place of other work, but stands beside one that was written through on the same day. */
export function addPattern(world: World, person: Person, body: ScheduleSaveRequest, today: string): void {
  for (const series of seriesOf(world, person)) {
    if (series.schedule_type !== timeOff && series.firstDay !== today) endBefore(series, today);
  }
  for (const item of body.schedule_request) seriesOf(world, item).push(seriesFrom(world, item, 0));
}

/** From that day on the person has no schedules left. */
export function endSchedules(world: World, person: Person, date: string): void {
  for (const series of seriesOf(world, person)) endBefore(series, date);
}

function hoursOf(zone: string, start: number, end: number) {
  const [from, to] = [onClock(zone, start), onClock(zone, end)];
  const endHour = to.hour() + (dateOf(zone, end) === dateOf(zone, start) ? 0 : 24);
  return { start: from.format('HH:mm'), end: `${String(endHour).padStart(2, '0')}:${to.format('mm')}` };
}

export function grantRequest(world: World, request: ChangeRequest): void {
  const zone = zoneOf(world, request);
  const { old_start_time, new_start_time, new_end_time, schedule_type, holiday_type } = request;
  if (old_start_time) {
    const date = dateOf(zone, old_start_time);
    const isOld = (series: Series) => fallsOn(series, date) && momentOn(date, series.start, zone) === old_start_time;
    seriesOf(world, request).find(isOld)?.skippedDays.push(date);
  }
  if (!new_start_time || !new_end_time) return;
  const date = dateOf(zone, new_start_time);
  add(world, request, {
    ...hoursOf(zone, new_start_time, new_end_time),
    name: request.schedule_title ?? '근무',
    schedule_type,
    holiday_type,
    schedule_id: ++world.lastId,
    schedule_template_id: 0,
    color: schedule_type === timeOff ? '#595757' : '#BFC3C9',
    weekdays: [weekdayOf(date)],
    firstDay: date,
    lastDay: date,
    skippedDays: [],
  });
}
