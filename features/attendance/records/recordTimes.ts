/** The times of work records and schedules, as the workplace's clock shows them. */
import { HH_mm } from '#/core/configuration';
import { strings } from '#/core/texts/strings';
import { storeTime } from '#/core/time';

/** An instant in milliseconds. The server writes one that is missing as null or as 0. */
export type RecordTime = number | null | undefined;

export const fullDay = 24 * 60 * 60_000;

/**
 * The instant at which a picked minute begins. Reckoned without a calendar: in the hour that the clocks repeat, that
 * would land in the first of the two.
 */
export const wholeMinute = (time: number) => Math.floor(time / 60_000) * 60_000;

export const clockText = (time: number) => storeTime(time).format(HH_mm);

/** YYYYMMDD, as schedules write their days. Such texts sort as the days do. */
export const dateOf = (time: number) => storeTime(time).format('YYYYMMDD');

/** A missing time lies on no date. */
export const isSameDate = (one: RecordTime, other: RecordTime) =>
  Boolean(one && other && dateOf(one) === dateOf(other));

/** Whether a record without a clock-out is of somebody still at work, rather than of somebody who forgot it. */
export const isNormal = (status: string | null | undefined) => status === 'normal';

export const hoursText = (minutes: number, unit = strings.timeHour) =>
  strings.formatString(unit, Math.floor(minutes / 60));

/** What is left beside the whole hours. */
export const minutesText = (minutes: number) => strings.formatString(strings.minute, minutes % 60);

/** "8시간 30분", and "45분" where there is no whole hour. */
export function hourMinuteFormatter(minutes: unknown): string | null {
  if (typeof minutes !== 'number' || !Number.isFinite(minutes)) return null;
  return Math.floor(minutes / 60) === 0 ? minutesText(minutes) : `${hoursText(minutes)} ${minutesText(minutes)}`;
}

/** The first and the last instant of whole months. */
export interface Period {
  start: number;
  end: number;
}

/** From the month of one instant to the month of another; a missing one stands for now. */
export function monthsBetween(first: RecordTime, last: RecordTime): Period {
  const [from, to] = [storeTime(first || undefined), storeTime(last || undefined)];
  return { start: from.startOf('month').valueOf(), end: to.endOf('month').valueOf() };
}

export const monthOf = (time?: RecordTime) => monthsBetween(time, time);
