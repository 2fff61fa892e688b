/** The days of an employment are counted on the device's calendar. */
import { dayjs } from '#/core/time';

/** The instant at which a day of the server's begins; nothing for what is no date. */
export function startOfDay(date: string | number | Date | null | undefined): number | undefined {
  return date && dayjs(date).isValid() ? dayjs(date).startOf('day').valueOf() : undefined;
}

/** YYYY-MM-DD, and empty for what is no date. */
export function dayText(date: string | number | null | undefined): string {
  return startOfDay(date) === undefined ? '' : dayjs(date).format('YYYY-MM-DD');
}
