/** The stretch of time that a statistic is about, on the workplace's clock. */
import { dayjs, storeTime } from '#/core/time';

/** The first and the last instant, in epoch milliseconds. */
export interface Period {
  startTimestamp: number;
  endTimestamp: number;
}

export function currentMonth(): Period {
  const now = storeTime();
  return { startTimestamp: now.startOf('month').valueOf(), endTimestamp: now.endOf('month').valueOf() };
}

/** From Monday to Sunday. */
export function currentWeek(): Period {
  const now = storeTime();
  return { startTimestamp: now.startOf('isoWeek').valueOf(), endTimestamp: now.endOf('isoWeek').valueOf() };
}

/** A week that has begun counts. Dates are counted, not hours, of which a week may have one more or less. */
export function weeksOf({ startTimestamp, endTimestamp }: Period): number {
  const dateOf = (instant: number) => dayjs.utc(storeTime(instant).format('YYYY-MM-DD'));
  return dateOf(endTimestamp).diff(dateOf(startTimestamp), 'week') + 1;
}

export const queryOf = ({ startTimestamp, endTimestamp }: Period) => ({
  start_time: startTimestamp,
  end_time: endTimestamp,
});
