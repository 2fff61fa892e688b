/** What the work records of a month come to, for its pay. */
import { addDays, day, firstDayOf, lastDayOf, minute, momentOf, month } from './calendar';
import { recordedDays } from './workRecords';
import type { SharedWorld } from './world';

export interface MonthOfWork {
  days: number;
  /** Without breaks and overtime. */
  minutes: number;
  /** Only what has been approved. */
  overtimeMinutes: number;
}

export const noWork: MonthOfWork = { days: 0, minutes: 0, overtimeMinutes: 0 };

/** Whether the played records cover the month: it has begun, and not before they do. */
export const isRecorded = (yyyyMm: string) => yyyyMm <= month() && firstDayOf(yyyyMm) > day(-recordedDays);

/** Minutes of approved overtime, by the id of the record. */
export function approvedOvertime({ overtime }: SharedWorld): Map<number, number> {
  const approved = Object.values(overtime).filter(({ request_status }) => request_status === 'CONFIRM');
  return new Map(approved.map(({ rolls_id, start_time, end_time }) => [rolls_id, (end_time - start_time) / minute]));
}

/** By the person's id. A record counts in the month of its clock-in, once it has both of its times. */
export function workInMonth(world: SharedWorld, storeId: number, yyyyMm: string): Map<number, MonthOfWork> {
  const zone = world.stores[storeId]!.timezone_id;
  const nextFirst = addDays(lastDayOf(yyyyMm), 1);
  const [from, to] = [momentOf(firstDayOf(yyyyMm), '00:00', zone), momentOf(nextFirst, '00:00', zone)];
  const approved = approvedOvertime(world);
  const work = new Map<number, MonthOfWork>();
  for (const record of Object.values(world.workRecords)) {
    const { store_id, user_id, start_time, end_time } = record;
    if (store_id !== storeId || !start_time || !end_time || start_time < from || start_time >= to) continue;
    const { days, minutes, overtimeMinutes } = work.get(user_id) ?? noWork;
    work.set(user_id, {
      days: days + 1,
      minutes: minutes + record.adjust_work_minutes,
      overtimeMinutes: overtimeMinutes + (approved.get(record.rolls_id) ?? 0),
    });
  }
  return work;
}
