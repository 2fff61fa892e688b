/** A month of overtime: which rows are shown, under which day, and what they say. */
import type { OvertimeRequest } from '#/api/clients/workRecords';
import { numberOf, textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { dayNumberOf, storeTime } from '#/core/time';
import { hourMinuteFormatter } from '../../records/recordTimes';

/** The keys of their texts, in the picker's order. */
export const filterOptions = ['full', 'approve', 'disapprove', 'notApprove'] as const;
export type FilterOption = (typeof filterOptions)[number];

const statusKept = { approve: 'CONFIRM', disapprove: 'DENIED', notApprove: null };

export interface DaySection {
  key: string;
  /** A moment of the day; none for the rows that have no time. */
  begin: number | null;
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

export const dayTitle = ({ begin }: DaySection) => (begin ? storeTime(begin).format(strings.YYYY_M_D_dd) : '-');

/** Days stand where their first row stood, and nothing is sorted. */
export function groupByDay(rows: readonly OvertimeRequest[]): DaySection[] {
  const sections = new Map<number | undefined, DaySection>();
  for (const row of rows) {
    const begin = beginOf(row);
    const day = begin ? dayNumberOf(begin) : undefined;
    const section = sections.get(day);
    if (section) section.data.push(row);
    else sections.set(day, { key: String(day), begin, data: [row] });
  }
  return [...sections.values()];
}

/** How many cells a section list needs for its first rows: each day has two more, for its heading and its end. */
export function cellsOfFirstRows(sections: readonly DaySection[], rowCount: number): number {
  let [rows, days] = [0, 0];
  for (const { data } of sections) {
    if (rows >= rowCount) break;
    rows += data.length;
    days += 1;
  }
  return rowCount + Math.max(2 * days - 1, 0);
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
