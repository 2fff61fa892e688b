/** How taps on days, weeks or months make a range. Values are days as in `calendarDate`. */
import { dayjs } from '#/core/time';

export type RangeUnit = 'day' | 'week' | 'month';

export interface RangeSelection {
  /** Nothing, a start, or a start and an end. */
  selectedDays: number[];
  /** The days, weeks or months to highlight, by their first day. */
  markedDays: number[];
  /** What can be applied: the first and the last millisecond. A single day is no range yet. */
  range?: [start: number, end: number];
}

/** What the pickers tell the popup: a range, or that there is none. */
export interface RangeReport {
  selectedDays: number[];
  disabled: boolean;
}

export const noSelection: RangeSelection = { selectedDays: [], markedDays: [] };

/** Two taps make a range in either order; a tap on the start alone or on a finished range clears it. */
export function selectItem(unit: RangeUnit, { selectedDays }: RangeSelection, value: number): RangeSelection {
  const [start, end] = selectedDays;
  if (start === undefined) return selectRange(unit, value);
  if (end !== undefined || value === start) return noSelection;
  return selectRange(unit, Math.min(start, value), Math.max(start, value));
}

export function selectRange(unit: RangeUnit, start: number, last?: number): RangeSelection {
  const end = dayjs
    .utc(last ?? start)
    .endOf(unit === 'week' ? 'isoWeek' : unit)
    .valueOf();
  const markedDays = steps(unit, start, last ?? start);
  if (last !== undefined) return { selectedDays: [start, end], markedDays, range: [start, end] };
  return { selectedDays: [start], markedDays, range: unit === 'day' ? undefined : [start, end] };
}

function steps(unit: RangeUnit, start: number, last: number): number[] {
  const count = dayjs.utc(last).diff(dayjs.utc(start), unit) + 1;
  return Array.from({ length: Math.max(count, 0) }, (_, step) => dayjs.utc(start).add(step, unit).valueOf());
}
