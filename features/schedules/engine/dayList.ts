import type { DayReply, ScheduleDayGroup } from '#/api/clients/schedules';
import { listOf } from '#/core/serverValues';

/** A day's cards: the shifts, then time off, then the people without a schedule. */
export function formatDataList({ today_work_tab_vo: day }: DayReply): { scheduleList: ScheduleDayGroup[] } {
  const unscheduled = day?.noScheduleToday?.members?.length ? [day.noScheduleToday] : [];
  return {
    scheduleList: [...listOf(day?.scheduleWorkingToday), ...listOf(day?.scheduleHoliday), ...unscheduled],
  };
}
