/** How the date field reads the values it is given. Every conversion goes through one clock. */
import { dayjs, type Dayjs, type TimeValue } from '#/core/time';

/** A clock such as `storeTime`: now, a given instant, or a text read as what that clock shows. */
export type DateFactory = (value?: TimeValue, format?: string) => Dayjs;

/** A text in the field's format, an instant, or nothing. */
export type DateValue = string | number | Date | Dayjs | null | undefined;

export const deviceClock: DateFactory = (value, format) =>
  typeof value === 'string' ? dayjs(value, format) : dayjs(value as Dayjs);

export interface DateReading {
  clock: DateFactory;
  format: string;
  /** Taken in place of an empty value, within the bounds; without one it is now. */
  defaultDate?: DateValue;
  minDate?: DateValue;
  maxDate?: DateValue;
}

/** A text that does not fit the format counts as empty, and so does an invalid date. */
export function getDate(value: DateValue, reading: DateReading, now = new Date()): Date {
  return instantOf(value, reading) ?? within(reading, instantOf(reading.defaultDate, reading) ?? now);
}

export function instantOf(value: DateValue, { clock, format }: DateReading): Date | undefined {
  if (!value) return undefined;
  const instant = value instanceof Date ? value : clock(value, typeof value === 'string' ? format : undefined).toDate();
  return Number.isNaN(instant.getTime()) ? undefined : instant;
}

/** The instant, or the bound that it lies beyond. */
function within(reading: DateReading, instant: Date): Date {
  const earliest = instantOf(reading.minDate, reading);
  if (earliest && instant < earliest) return earliest;
  const latest = instantOf(reading.maxDate, reading);
  return latest && instant > latest ? latest : instant;
}
