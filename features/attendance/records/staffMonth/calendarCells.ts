/** The six weeks of the status calendar, Sunday first. */
import { storeTime } from '#/core/time';
import { twoDigits } from '#/ui/text/twoDigits';
import { DayWorkStatus } from './dayWorkStatus';
import type { WorkRecordDay } from './workRecordDays';

export interface CalendarCell {
  number: string;
  status: DayWorkStatus;
}

const cellCount = 42;

const run = (from: number, count: number, status: DayWorkStatus): CalendarCell[] =>
  Array.from({ length: count }, (_, step) => ({ number: twoDigits(from + step), status }));

/** Holds the calendar's place until there are days. */
const placeholder = [
  ...run(30, 2, DayWorkStatus.filler),
  ...run(1, 31, DayWorkStatus.off),
  ...run(1, 9, DayWorkStatus.filler),
];

/** Of a period longer than a month, only what fits is shown. */
export function calendarCells(days: readonly Pick<WorkRecordDay, 'dateKey' | 'status'>[]): CalendarCell[] {
  if (!days[0]) return placeholder;
  const first = storeTime(days[0].dateKey);
  return Array.from({ length: cellCount }, (_, cell) => {
    const place = cell - first.day();
    return { number: first.add(place, 'day').format('D'), status: days[place]?.status ?? DayWorkStatus.filler };
  });
}
