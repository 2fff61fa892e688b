/** Schedules as they are kept, one record for each weekly repetition, and as they fall on the days. */
import type { ScheduleElement, ScheduleKinds } from '#/api/clients/schedules';
import { addDays, hour, momentOf, onClock } from '../../data/calendar';
import { isOnLeave } from '../../data/staff';
import type { WorkRecord } from '../../data/workRecords';
import type { World } from '../../data/world';

export interface Shift extends ScheduleKinds {
  name: string;
  /** "HH:mm"; the end may count on to "40:00". */
  start: string;
  end: string;
}

export interface Series extends Shift {
  schedule_id: number;
  schedule_template_id: number;
  color: string;
  /** 0 is Sunday. */
  weekdays: number[];
  /** Days are written YYYY-MM-DD. */
  firstDay: string;
  lastDay: string;
  skippedDays: string[];
}

/** One person's schedule on one day. */
export interface DaySchedule extends ScheduleElement {
  schedule_element_id: number;
  user_id: number;
  date: string;
}

export const timeOff = 2;

const dayLength = 24 * hour;
export const weekdayOf = (date: string) => new Date(date).getUTCDay();
export const dateOf = (zone: string, time: number) => onClock(zone, time).format('YYYY-MM-DD');

export function daysBetween(first: string, last: string): string[] {
  const count = (Date.parse(last) - Date.parse(first)) / dayLength + 1;
  return Array.from({ length: Math.max(0, count) }, (_, index) => addDays(first, index));
}

/** Many people begin at the same moment, and finding one takes long. */
const moments = new Map<string, number>();

export function momentOn(date: string, time: string, zone: string): number {
  const key = `${date} ${time} ${zone}`;
  if (!moments.has(key)) moments.set(key, momentOf(date, time, zone));
  return moments.get(key)!;
}

export const fallsOn = (series: Series, date: string) =>
  date >= series.firstDay &&
  date <= series.lastDay &&
  series.weekdays.includes(weekdayOf(date)) &&
  !series.skippedDays.includes(date);

function onDay(series: Series, userId: number, date: string, zone: string): DaySchedule {
  const { schedule_id, schedule_template_id, color, schedule_type, holiday_type } = series;
  return {
    schedule_id,
    schedule_element_id: schedule_id * 100_000 + Date.parse(date) / dayLength,
    schedule_template_id,
    schedule_template_name: series.name,
    color,
    schedule_type,
    holiday_type,
    user_id: userId,
    date,
    start_time: momentOn(date, series.start, zone),
    end_time: momentOn(date, series.end, zone),
  };
}

/** The schedules that begin in a period (both instants count), earliest first: one person's, or everybody's. */
export function schedulesOf(world: World, storeId: unknown, from: number, to: number, userId?: unknown): DaySchedule[] {
  const zone = world.stores[String(storeId)]?.timezone_id;
  if (!zone) return [];
  const days = daysBetween(dateOf(zone, from), dateOf(zone, to));
  return Object.entries(world.staff)
    .filter(([, { store_id }]) => store_id === Number(storeId))
    .filter(([, { user_id }]) => userId === undefined || user_id === Number(userId))
    .flatMap(([key, member]) =>
      (world.schedules.series[key] ?? []).flatMap((series) =>
        days
          .filter((date) => fallsOn(series, date) && !isOnLeave(member, date))
          .map((date) => onDay(series, member.user_id, date, zone)),
      ),
    )
    .filter(({ start_time }) => start_time >= from && start_time <= to)
    .sort((a, b) => a.start_time - b.start_time);
}

/** The shift that a work record belongs to: the person's nearest, unless it is hours away. */
export function scheduleOfRecord(record: WorkRecord, schedules: readonly DaySchedule[]): DaySchedule | undefined {
  const distance = ({ start_time, end_time }: DaySchedule) =>
    Math.abs(record.start_time ? record.start_time - start_time : record.end_time! - end_time);
  return schedules
    .filter(({ user_id, schedule_type }) => user_id === record.user_id && schedule_type !== timeOff)
    .filter((schedule) => distance(schedule) < 6 * hour)
    .sort((a, b) => distance(a) - distance(b))[0];
}
