/** The weeks of a year as the week picker lists them. */
import { dayjs } from '#/core/time';
import { textOfDay } from './calendarDate';

export interface YearWeek {
  /** From 1. */
  number: number;
  /** Monday and Sunday, "MM/DD - MM/DD". */
  text: string;
  /** The Monday, as a day. */
  value: number;
}

export interface MonthOfWeeks {
  /** 1 to 12: the month in which the weeks begin. */
  month: number;
  weeks: YearWeek[];
}

const weeksListed = 53;

/** From the week that holds 1 January to the one that holds 31 December or ends just before it. */
export function monthsOfWeeks(year: number): MonthOfWeeks[] {
  const months: MonthOfWeeks[] = [];
  for (let place = 0; place < weeksListed; place++) {
    const monday = dayjs
      .utc(Date.UTC(year, 0, 1))
      .add(place, 'week')
      .startOf('isoWeek');
    // A first week that begins in the old year is listed under January all the same.
    const month = place === 0 ? 1 : monday.month() + 1;
    if (months.at(-1)?.month !== month) months.push({ month, weeks: [] });
    const text = `${monday.format('MM/DD')} - ${textOfDay(monday.add(6, 'day').valueOf(), 'MM/DD')}`;
    months.at(-1)!.weeks.push({ number: place + 1, text, value: monday.valueOf() });
  }
  return months;
}
