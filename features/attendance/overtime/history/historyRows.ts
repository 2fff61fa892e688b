/** A month of overtime: which rows are shown, under which day, and what they say. */
import type { OvertimeRequest } from '#/api/clients/workRecords';
import { numberOf, textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { storeTime } from '#/core/time';
import { hourMinuteFormatter } from '../../records/recordTimes';

/** The keys of their texts, in the picker's order. */
export const filterOptions = ['full', 'approve', 'disapprove', 'notApprove'] as const;
export type FilterOption = (typeof filterOptions)[number];

const statusKept = { approve: 'CONFIRM', disapprove: 'DENIED', notApprove: null };

export interface DaySection {
  key: string;
  data: OvertimeRequest[];
}

export const rowKey = (row: Partial<OvertimeRequest>) => `${row.rolls_extra_request_id ?? ''}_${row.rolls_id}`;

export const beginOf = (row: OvertimeRequest) => row.start_time || row.rolls_start_time;

export function filterRows(rows: readonly OvertimeRequest[], option: FilterOption, keyword: string): OvertimeRequest[] {
  const wanted = keyword.toLowerCase();
  return rows.filter(
    (row) =>
      (option === 'full' || (row.request_status ?? null) === statusKept[option]) &&
      (!wanted || textOf(row.user_name).toLowerCase().includes(wanted)),
  );
}

/** Reading an instant on another zone's clock is slow, so each day's bounds are found once and then compared with. */
function createDayNamer() {
  const days: { start: number; end: number; name: string }[] = [];
  return (time: number): string => {
    const known = days.find(({ start, end }) => start <= time && time <= end);
    if (known) return known.name;
    const day = storeTime(time);
    const name = day.format(strings.YYYY_M_D_dd);
    days.push({ start: day.startOf('day').valueOf(), end: day.endOf('day').valueOf(), name });
    return name;
  };
}

/** Days stand where their first row stood, and nothing is sorted. */
export function groupByDay(rows: readonly OvertimeRequest[]): DaySection[] {
  const nameOfDay = createDayNamer();
  const sections = new Map<string, DaySection>();
  for (const row of rows) {
    const begin = beginOf(row);
    const key = begin ? nameOfDay(begin) : '-';
    const section = sections.get(key);
    if (section) section.data.push(row);
    else sections.set(key, { key, data: [row] });
  }
  return [...sections.values()];
}

/** `isOpenMatter`: nothing was decided, or overtime was worked although it was denied. */
export function statusOf({ request_status, extra_work_time }: OvertimeRequest) {
  if (request_status === 'CONFIRM') return { text: strings.approve, isOpenMatter: false };
  if (request_status === 'DENIED') return { text: strings.reject, isOpenMatter: numberOf(extra_work_time) !== 0 };
  return { text: strings.notApprove, isOpenMatter: true };
}

export function overtimeText({ extra_work_time }: OvertimeRequest): string {
  const minutes = numberOf(extra_work_time);
  return minutes ? `${strings.overtime} ${hourMinuteFormatter(minutes)}` : strings.noOvertimeWorkLog;
}
