/** The six weeks that a month's calendar shows. */
import type { CalendarReply, ScheduleSummary } from '#/api/clients/schedules';
import { listOf } from '#/core/serverValues';
import type { Dayjs } from '#/core/time';
import { sundayOf } from '../../engine/scheduleTime';

export interface CalendarDayCell {
  yyyymmdd: string;
  /** The day of the month. */
  date: string;
  /** The day's first instant. */
  dateKey: number;
  schedule_list: ScheduleSummary[];
  /** Some work record of the day lacks a clock-in or a clock-out. */
  abnormal_roll_flag: boolean;
}

type Summaries = NonNullable<CalendarReply['data']>['summery'];

export const dayKeyFormat = 'YYYYMMDD';

export function monthGrid(month: Dayjs, summaries?: Summaries): CalendarDayCell[] {
  const first = sundayOf(month.startOf('month'));
  return Array.from({ length: 42 }, (_, index) => {
    const day = first.add(index, 'day');
    const yyyymmdd = day.format(dayKeyFormat);
    return {
      yyyymmdd,
      date: String(day.date()),
      dateKey: day.valueOf(),
      schedule_list: listOf(summaries?.[yyyymmdd]?.scheduleSummaryList),
      abnormal_roll_flag: Boolean(summaries?.[yyyymmdd]?.abnormalRollFlag),
    };
  });
}
