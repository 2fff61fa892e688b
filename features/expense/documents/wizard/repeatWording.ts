import type { Dayjs } from '#/core/time';
import type { DocumentPeriodType } from '../documentValues';

/** When something that begins on this day comes again, such as "매월 말일". Without a period it is monthly. */
export function repeatWording(periodType: DocumentPeriodType | null | undefined, date: Dayjs): string {
  if (periodType === 'WEEKLY') return `매주 ${date.format('dddd')}`;
  const day = date.date() === date.daysInMonth() ? '말일' : `${date.date()}일`;
  return periodType === 'ANNUALLY' ? `매년 ${date.month() + 1}월 ${day}` : `매월 ${day}`;
}
