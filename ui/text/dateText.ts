import { textOf } from '#/core/serverValues';
import { storeTime, type Dayjs } from '#/core/time';

/**
 * A date or a month that the server has written out or sent as epoch milliseconds, in another format; empty for one that
 * is missing or unreadable.
 */
export function dateText(date: unknown, format: string, clock: (value: string | number) => Dayjs = storeTime): string {
  const time = clock(typeof date === 'number' ? date : textOf(date));
  return time.isValid() ? time.format(format) : '';
}
