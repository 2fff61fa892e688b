/** The spans of months whose runs the payroll tab can list. */
import { strings } from '#/core/texts/strings';
import type { Dayjs } from '#/core/time';

/** `first` and `last` count months back from this one. The button has less room for a name than the picker. */
export const periods = [
  { label: '이번달', title: '이번 달', first: 0, last: 0 },
  { label: '저번달', title: '저번 달', first: 1, last: 1 },
  { label: '3개월', title: '3개월', first: 3, last: 0 },
  { label: '6개월', title: '6개월', first: 6, last: 0 },
  { label: '1년', title: '1년', first: 12, last: 0 },
] as const;

export const periodOf = (index: number) => periods[index] ?? periods[4];

export function monthsOf(index: number, now: Dayjs): [first: Dayjs, last: Dayjs] {
  const { first, last } = periodOf(index);
  return [now.subtract(first, 'month'), now.subtract(last, 'month')];
}

/** The index of the one that lists the runs of a month, and as few others as possible. */
export const shortestPeriodWith = (month: Dayjs, now: Dayjs) =>
  periods.findIndex(({ first }) => !month.isBefore(now.subtract(first, 'month'), 'month'));

export function periodDates(index: number, now: Dayjs): string {
  const [first, last] = monthsOf(index, now);
  const start = first.format(strings.YYYY_MM);
  if (first.year() !== last.year()) return `${start} - ${last.format(strings.YYYY_MM)}`;
  return first.month() === last.month() ? start : `${start} - ${last.format(strings.MM)}`;
}
