import type { WorkingHoursStat } from '#/api/clients/attendanceStatistics';
import { numberOf } from '#/core/serverValues';
import { workHourFigures } from '#/domain/statistics/workHourFigures';

/** The week's work against the staff member's weekly hours. Where those are not known, nobody has worked too much. */
export function weeklyBar({ weekly_working_hours: weeklyHours, work_time_stat }: WorkingHoursStat) {
  const figures = workHourFigures(work_time_stat ?? {}, 60 * numberOf(weeklyHours));
  return { ...figures, overTime: figures.overTime && weeklyHours !== null && weeklyHours !== undefined };
}
