/** What the staff's clock-ins and clock-outs of this and the last month have left behind. */
import dayjs from 'dayjs';
import type { OvertimeRequestStatus } from '#/api/clients/workRecords';
import { day, hour, minute, momentOf, onClock } from './calendar';
import { chanceFrom, type Chance } from './random';
import { employed, isOnLeave, type StaffMember } from './staff';
import type { Store } from './stores';

export interface WorkRecord {
  rolls_id: number;
  store_id: number;
  user_id: number;
  start_time: number | null;
  end_time: number | null;
  /** "abnormal" when a clock-in or clock-out was missed. */
  status: 'normal' | 'abnormal';
  /** Minutes that count, without the break, and minutes beyond the schedule. */
  adjust_work_minutes: number;
  extra_work_time: number;
  is_owner_made_start: boolean;
  is_owner_made_end: boolean;
}

/** A record without a clock-in counts from its clock-out. */
export const beginOf = ({ start_time, end_time }: WorkRecord) => start_time ?? end_time ?? 0;

export interface Overtime {
  rolls_extra_request_id: number;
  rolls_id: number;
  start_time: number;
  end_time: number;
  request_status: OvertimeRequestStatus;
  memo: string;
  decision_memo: string;
}

/** Clock-ins of several people made with one phone. */
export interface SharedPhone {
  parent_uuid: string;
  parent_device_model: string;
  store_id: number;
  create_at: number;
  rolls: number[];
}

interface Shift {
  start: number;
  end: number;
  breakMinutes: number;
}

interface Day {
  date: string;
  weekday: number;
  at: (time: string) => number;
}

/** The last days on a workplace's calendar, newest first. Many people begin at the same moment: it is found once. */
function lastDays(zone: string, count: number): Day[] {
  const today = dayjs.utc(day(0, zone));
  return Array.from({ length: count }, (_, ago) => {
    const past = today.subtract(ago, 'day');
    const date = past.format('YYYY-MM-DD');
    const moments = new Map<string, number>();
    const at = (time: string) => {
      if (!moments.has(time)) moments.set(time, momentOf(date, time, zone));
      return moments.get(time)!;
    };
    return { date, weekday: past.day(), at };
  });
}

/** The shifts that somebody was to work on these days. */
function shiftsOf(member: StaffMember, days: readonly Day[]): Shift[] {
  return days
    .filter(({ date }) => date >= member.join_date && !isOnLeave(member, date))
    .flatMap(({ weekday, at }) =>
      member.schedules
        .filter(({ dayType }) => dayType === weekday)
        .map(({ startTime, endTime, workMin }) => {
          const [start, end] = [at(startTime), at(endTime)];
          return { start, end, breakMinutes: (end - start) / minute - workMin };
        }),
    );
}

/** How often somebody stays longer, and forgets to clock in or out. Small workplaces want something to look at too. */
const habits = { small: { overtime: 0.25, missed: 0.05 }, large: { overtime: 0.08, missed: 0.004 } };

function recordOf({ start, end, breakMinutes }: Shift, chance: Chance, { overtime, missed }: typeof habits.small) {
  const extra = chance.next() < overtime ? chance.between(2, 6) * 30 : 0;
  const came = start + chance.between(-17, 3) * minute;
  const left = end + (extra + chance.between(0, 9)) * minute;
  const isOpen = left > Date.now();
  const lacks = isOpen || chance.next() > missed ? undefined : chance.pick(['start', 'end'] as const);
  const isComplete = !isOpen && !lacks;
  return {
    start_time: lacks === 'start' ? null : came,
    end_time: isOpen || lacks === 'end' ? null : left,
    status: lacks ? ('abnormal' as const) : ('normal' as const),
    adjust_work_minutes: isComplete ? (end - start) / minute - breakMinutes : 0,
    extra_work_time: isComplete ? extra : 0,
    is_owner_made_start: false,
    is_owner_made_end: false,
  };
}

export const recordedDays = 62;

export function createWorkRecords(stores: readonly Store[], staff: readonly StaffMember[]): WorkRecord[] {
  const chance = chanceFrom(11);
  const daysOf = new Map(stores.map(({ store_id, timezone_id }) => [store_id, lastDays(timezone_id, recordedDays)]));
  const records: WorkRecord[] = [];
  for (const member of staff.filter(({ status }) => status === employed)) {
    const { store_id, user_id } = member;
    const habit = staff.filter((other) => other.store_id === store_id).length < 50 ? habits.small : habits.large;
    for (const shift of shiftsOf(member, daysOf.get(store_id)!)) {
      if (shift.start > Date.now() || chance.next() < 0.02) continue;
      records.push({ rolls_id: 100_001 + records.length, store_id, user_id, ...recordOf(shift, chance, habit) });
    }
  }
  return records;
}

const reasons = ['마감 정리가 늦어졌습니다.', '단체 주문이 있었습니다.', '재고 조사를 했습니다.'];

/** For most records with overtime somebody has asked for it; only the newest requests still wait. */
export function createOvertime(records: WorkRecord[]): Overtime[] {
  const chance = chanceFrom(23);
  return records
    .filter((record) => record.extra_work_time > 0 && chance.next() < 0.7)
    .map((record, index) => {
      const isNew = Date.now() - record.end_time! < 9 * 24 * hour;
      const status = isNew ? 'REQUEST' : chance.pick(['CONFIRM', 'CONFIRM', 'DENIED'] as const);
      return {
        rolls_extra_request_id: 5001 + index,
        rolls_id: record.rolls_id,
        start_time: record.end_time! - record.extra_work_time * minute,
        end_time: record.end_time!,
        request_status: status,
        memo: chance.pick(reasons),
        decision_memo: status === 'DENIED' ? '사전에 협의되지 않은 근무입니다.' : '',
      };
    });
}

/** In the first workplace people used one phone on the last day that three of them worked. */
export function createSharedPhones(records: WorkRecord[]): SharedPhone[] {
  const days = new Map<string, WorkRecord[]>();
  for (const record of records) {
    const { store_id, start_time, end_time } = record;
    if (store_id !== records[0]!.store_id || !start_time || !end_time) continue;
    const date = onClock('Asia/Seoul', start_time).format('YYYY-MM-DD');
    days.set(date, [...(days.get(date) ?? []), record]);
  }
  const [, shared] = [...days].sort(([a], [b]) => b.localeCompare(a)).find(([, worked]) => worked.length >= 3) ?? [];
  if (!shared) return [];
  const { store_id, start_time } = shared[0]!;
  const rolls = shared.slice(0, 3).map(({ rolls_id }) => rolls_id);
  return [{ parent_uuid: 'phone-1', parent_device_model: 'Galaxy S24', store_id, create_at: start_time!, rolls }];
}
