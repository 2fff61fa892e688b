/** One person's time at work, as the bar and the texts of a statistic's row. */
import { numberOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';

/** Paid vacation and overtime are parts of the time worked. */
type WorkTime = Partial<
  Record<'total_actually_work_time' | 'total_vacation_time' | 'total_extra_work_time' | 'hour' | 'minute', unknown>
>;

export const hours = (count: number) => strings.formatString(strings.timeHour, count);
export const minutes = (count: number) => strings.formatString(strings.minute, count);
export const totalOf = (staff: WorkTime) => numberOf(staff.total_actually_work_time);

/** `fullBar` is in minutes. Whoever has worked more than that fills the bar with their own total. */
export function workHourFigures(staff: WorkTime, fullBar: number) {
  const total = totalOf(staff);
  const vacation = numberOf(staff.total_vacation_time);
  const extra = numberOf(staff.total_extra_work_time);
  const base = Math.max(total, fullBar);
  const percent = (part: number) => (base > 0 ? Math.floor((part * 100) / base) : 0);
  const extraHours = strings.formatString(strings.timeHourMin, Math.floor(extra / 60));
  return {
    overTime: total > fullBar,
    progress: Math.abs(percent(total - vacation - extra)),
    paidVac: percent(vacation),
    addWork: percent(extra),
    valueString: `${hours(numberOf(staff.hour))} ${minutes(numberOf(staff.minute))}`,
    subValueString: `${strings.overTimeWork} ${extraHours} ${minutes(extra % 60)}`,
    progressColor: '#486079',
  };
}
