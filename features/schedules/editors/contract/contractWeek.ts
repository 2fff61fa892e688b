/** The one week that a contract's editor holds, and each thing that can be done to it. */
import type { ContractScheduleItem } from '#/domain/schedules/contractSchedule';
import type { RowSelection } from '#/state/scheduleRecords';
import { CELL_STATE_TYPE, INIT_SELECTED_CELL, selectedWeekdays, weekdays } from '../../engine/cells';
import { joinTimes, splitTimes } from '../../engine/scheduleTime';
import { TEMPLATE_COLOR } from '../../engine/templates';
import type { ScheduleCreateResult } from '../create/formValues';
import type { Chip } from '../parts/ScheduleChip';

const { NONE, SELECT, SWITCH } = CELL_STATE_TYPE;

export interface ContractWeek {
  /** The chips of each day, Sunday first. */
  days: readonly (readonly Chip[])[];
  marks: RowSelection;
  /** The day that waits for another to be exchanged with. */
  switchDay?: number;
  /** What was written in the form, offered beside the workplace's templates. */
  ownTemplates: readonly Chip[];
}

export const emptyWeek: ContractWeek = { days: weekdays.map(() => []), marks: INIT_SELECTED_CELL, ownTemplates: [] };

export const unmarked = (week: ContractWeek): ContractWeek => ({ ...week, marks: INIT_SELECTED_CELL });
const switchEnded = (week: ContractWeek): ContractWeek => ({ ...unmarked(week), switchDay: undefined });

export function toggleRow(week: ContractWeek): ContractWeek {
  if (weekdays.some((day) => week.marks[day] !== NONE)) return unmarked(week);
  return { ...week, marks: Object.fromEntries(weekdays.map((day) => [day, SELECT])) };
}

export const toggleWeekday = (week: ContractWeek, day: number): ContractWeek => ({
  ...week,
  marks: { ...week.marks, [day]: week.marks[day] === NONE ? SELECT : NONE },
});

export function pressDay(week: ContractWeek, day: number): ContractWeek {
  const { switchDay, days } = week;
  if (switchDay === undefined) return toggleWeekday(week, day);
  const exchanged = [...days];
  [exchanged[day], exchanged[switchDay]] = [days[switchDay]!, days[day]!];
  return switchEnded({ ...week, days: exchanged });
}

export function longPressDay(week: ContractWeek, day: number): ContractWeek {
  if (week.marks[day] === SWITCH) return switchEnded(week);
  return { ...week, marks: { ...week.marks, [day]: SWITCH }, switchDay: day };
}

function changeSelected(week: ContractWeek, change: (chips: readonly Chip[]) => readonly Chip[]): ContractWeek {
  return unmarked({
    ...week,
    days: week.days.map((chips, day) => (week.marks[day] === SELECT ? change(chips) : chips)),
  });
}

export const insertTemplate = (week: ContractWeek, { name, time, line }: Chip) =>
  changeSelected(week, (chips) => [...chips, { name, time, line }]);

export function insertFromForm(
  week: ContractWeek,
  { name, time }: Pick<ScheduleCreateResult, 'name' | 'time'>,
): ContractWeek {
  const [firstDay = 0] = selectedWeekdays(week.marks);
  const line = TEMPLATE_COLOR[(7 * firstDay + week.days[firstDay]!.length) % TEMPLATE_COLOR.length]!;
  const chip = { name, time: joinTimes(time.startTime, time.endTime), line };
  return { ...insertTemplate(week, chip), ownTemplates: [...week.ownTemplates, chip] };
}

export const deleteSelected = (week: ContractWeek) => changeSelected(week, () => []);
export const reverted = (week: ContractWeek) => unmarked({ ...week, days: emptyWeek.days });

export function patternOf({ days }: ContractWeek): ContractScheduleItem[] {
  return days.flatMap((chips, dayType) =>
    chips.map(({ name, time, line }) => {
      const [startTime, endTime] = splitTimes(time);
      return { startTime, endTime, dayType, schedule_template_id: 0, template_color: line, template_name: name };
    }),
  );
}
