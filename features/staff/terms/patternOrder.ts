/** The weekly pattern as schedules. Posted once more after a lost answer, each shift would stand twice. */
import { createOrder } from '#/api/order';
import { getScheduleRollByStaff, updateSchedule, type ScheduleSaveRequest } from '#/api/clients/schedules';
import { listOf } from '#/core/serverValues';
import { storeTime } from '#/core/time';

const whose = ({ schedule_request: [first] }: ScheduleSaveRequest) => ({
  store_id: first?.store_id ?? 0,
  user_id: first?.user_id ?? 0,
});

/** Its shifts, without the instants of the press. */
const shiftsOf = ({ schedule_request }: ScheduleSaveRequest) =>
  schedule_request.map((shift) => [shift.repeat_day_of_week, shift.start_time, shift.template_name].join(' '));

export const isSamePattern = (one: ScheduleSaveRequest, other: ScheduleSaveRequest) =>
  shiftsOf(one).join() === shiftsOf(other).join();

/** How many shifts like these the person has in the coming seven days. */
async function countStanding(pattern: ScheduleSaveRequest): Promise<number> {
  const { store_id, user_id } = whose(pattern);
  const begin = storeTime().add(1, 'day').startOf('day');
  const period = { start_time: begin.valueOf(), end_time: begin.add(7, 'day').valueOf() - 1 };
  const { schedules } = await getScheduleRollByStaff(user_id, { store_id, ...period });
  const wanted = shiftsOf(pattern);
  return listOf(schedules).filter(({ start_time, schedule_template_name }) =>
    wanted.includes([storeTime(start_time).format('d HH:mm'), schedule_template_name].join(' ')),
  ).length;
}

export const placePattern = createOrder({
  about: (pattern: ScheduleSaveRequest) => Object.values(whose(pattern)).join(' '),
  survey: countStanding,
  send: (pattern) => updateSchedule(whose(pattern).store_id, pattern),
  async look(pattern, { before }) {
    const standing = await countStanding(pattern);
    if (standing === (before ?? 0)) return 'absent';
    const isAdded = before !== undefined && standing >= before + pattern.schedule_request.length;
    return isAdded ? { arrived: {} } : 'unclear';
  },
});
