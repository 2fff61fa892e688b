/** What the staff's clock-ins and clock-outs of this and the last month have left behind. */
import type { OvertimeRequestStatus } from '#/api/clients/workRecords';
import { hour, minute, momentOf, onClock } from './calendar';
import { chanceFrom, type Chance } from './random';
import { employed, type StaffMember } from './staff';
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
  const today = onClock(zone).startOf('day');
  return Array.from({ length: count }, (_, ago) => {
    const day = today.subtract(ago, 'day');
    const date = day.format('YYYY-MM-DD');
    const moments = new Map<string, number>();
    const at = (time: string) => {
      if (!moments.has(time)) moments.set(time, momentOf(date, time, zone));
      return moments.get(time)!;
    };
    return { date, weekday: day.day(), at };
  });
}

/** The shifts that somebody was to work on these days. */
function shiftsOf({ schedules, join_date }: StaffMember, days: readonly Day[]): Shift[] {
  return days
    .filter(({ date }) => date >= join_date)
    .flatMap(({ weekday, at }) =>
      schedules
        .filter(({ dayType }) => dayType === weekday)
        .map(({ startTime, endTime, workMin }) => {
          const [start, end] = [at(startTime), at(endTime)];
          return { start, end, breakMinutes: (end - start) / minute - workMin };
        }),
    );
}

function recordOf({ start, end, breakMinutes }: Shift, chance: Chance, missed: number) {
  const extra = chance.next() < 0.08 ? chance.between(2, 6) * 30 : 0;
  const came = start + chance.between(-12, 8) * minute;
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

export function createWorkRecords(stores: readonly Store[], staff: readonly StaffMember[]): WorkRecord[] {
  const chance = chanceFrom(11);
  const daysOf = new Map(stores.map(({ store_id, timezone_id }) => [store_id, lastDays(timezone_id, 62)]));
  const records: WorkRecord[] = [];
  for (const member of staff.filter(({ status }) => status === employed)) {
    const { store_id, user_id } = member;
    const missed = user_id < 3000 ? 0.05 : 0.004;
    for (const shift of shiftsOf(member, daysOf.get(store_id)!)) {
      if (shift.start > Date.now() || chance.next() < 0.02) continue;
      records.push({ rolls_id: 100_001 + records.length, store_id, user_id, ...recordOf(shift, chance, missed) });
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

/** In the first workplace three people have used one phone on the last working day. */
export function createSharedPhones(records: WorkRecord[]): SharedPhone[] {
  const complete = records.filter(({ start_time, end_time }) => start_time && end_time);
  const [newest] = [...complete].sort((a, b) => b.start_time! - a.start_time!);
  if (!newest) return [];
  const { store_id } = complete[0]!;
  const sameDay = complete
    .filter((record) => record.store_id === store_id)
    .sort((a, b) => b.start_time! - a.start_time!);
  const rolls = sameDay.slice(0, 3).map(({ rolls_id }) => rolls_id);
  const create_at = sameDay[0]!.start_time!;
  return [{ parent_uuid: 'phone-1', parent_device_model: 'Galaxy S24', store_id, create_at, rolls }];
}
