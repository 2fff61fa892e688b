import { textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { storeTime } from '#/core/time';
import { HOLIDAY_TYPE, isTimeOff } from '#/domain/schedules/kinds';
import { clockText, fullDay, isSameDate, type RecordTime } from '../recordTimes';

/** From 00:00 to 23:59, which is an hour more or less on a day when the clocks change. */
const isAllDay = (start: number, end: number) =>
  end - start === fullDay - 60_000 || timesText(start, end) === '00:00 - 23:59';

const bold = (text: string) => `{{${text}}}`;

/** The hours of an end after midnight count on: a night shift runs from 22:00 to 30:00. */
function timesText(start: number, end: number): string {
  const until = storeTime(end);
  const endText = isSameDate(start, end) ? clockText(end) : `${until.hour() + 24}:${until.format('mm')}`;
  return `${clockText(start)} - ${endText}`;
}

function payText(title: string, payKind: number | null | undefined): string {
  if (payKind === HOLIDAY_TYPE.paid) return ` | ${title}, ${strings.paid}`;
  return payKind === HOLIDAY_TYPE.unPaid ? ` | ${title}, ${strings.unpaid}` : '';
}

/** The heading of a row of a day card, with its bold part marked for `HighlightText`. */
export function scheduleTitleText(
  title: string | null,
  start: RecordTime,
  end: RecordTime,
  scheduleType: number | null,
  payKind?: number | null,
): string {
  if (!scheduleType) return bold(strings.noSchedule);
  const name = textOf(title);
  const times = start && end ? timesText(start, end) : '';
  const timesAfter = times && ` (${times})`;
  if (!isTimeOff(scheduleType)) return name ? bold(name) + timesAfter : bold(times);
  return bold(strings.dayOff + (start && end && isAllDay(start, end) ? '' : timesAfter) + payText(name, payKind));
}
