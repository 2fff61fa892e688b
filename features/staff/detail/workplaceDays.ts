/** The days of an employment are counted on the workplace's calendar, wherever the phone is. */
import { dateFormat, storeTime } from '#/core/time';

/** The instant at which a day of the server's begins; nothing for what is no date. */
export function startOfDay(date: string | number | Date | null | undefined): number | undefined {
  return date && storeTime(date).isValid() ? storeTime(date).startOf('day').valueOf() : undefined;
}

/** YYYY-MM-DD, and empty for what is no date. */
export function dayText(date: string | number | null | undefined): string {
  const day = startOfDay(date);
  return day === undefined ? '' : storeTime(day).format(dateFormat);
}
