/** What an item of the monthly calendar says. */
import { strings } from '#/core/texts/strings';
import { storeTime } from '#/core/time';
import { SCHEDULE_TYPE } from '#/domain/schedules/kinds';
import type { Badge } from '../RecordBadge';
import { clockText, hoursText, minutesText } from '../recordTimes';
import { isAbsence, isLate, isWorkType, type DayScheduleItem } from './monthItems';

export const isDayOff = (item: DayScheduleItem) => item.ScheduleType === SCHEDULE_TYPE.holiday;

function timeText({ ScheduleStartTimeLong: start, ScheduleEndTimeLong: end }: DayScheduleItem): string {
  if (!start || !end) return '';
  // Midnight to 23:59:59 on the workplace's clock is a whole day. Only the times of day are
  // compared, not the dates.
  const isAllDay = storeTime(start).format('HHmmss') === '000000' && storeTime(end).format('HHmmss') === '235959';
  return isAllDay ? strings.allDay : `${clockText(start)} - ${clockText(end)}`;
}

export function titleOf(item: DayScheduleItem): string {
  if (isWorkType(item.ScheduleType)) return item.Memo ? `${item.Memo} ${timeText(item)}` : timeText(item);
  // A record without a schedule ends here, as its type is undefined.
  if (!isDayOff(item)) return strings.noSchedule;
  const pay = item.ScheduleSalary === 1 ? strings.paid : strings.unpaid;
  return `${strings.dayOff} ${timeText(item)} | ${item.Memo},${pay}`;
}

/** Hours and minutes, each only where there are any. */
export function durationText(minutes: number): string {
  return [minutes >= 60 && hoursText(minutes), minutes % 60 > 0 && minutesText(minutes)].filter(Boolean).join(' ');
}

export function isDurationDoubtful({ TotalDiscord, Diff, entries }: DayScheduleItem): boolean {
  const last = entries.at(-1);
  // A total of 0 is in doubt only while the last record lacks one of its times; between two
  // clockings it can stand.
  return TotalDiscord || (Diff === 0 && !(last?.RollStartTimeLong && last.RollEndTimeLong));
}

/**
 * The order decides. Past time off has no records either, so it must leave before the test for
 * absence, and dates in doubt take precedence over a late arrival.
 */
export function badgeOf(item: DayScheduleItem): Badge | undefined {
  if (isDayOff(item)) return undefined;
  if (isAbsence(item)) return 'absence';
  if (item.TotalDiscord) return 'dateCheck';
  return isLate(item) ? 'late' : undefined;
}
