/** The weekly pattern as schedules. Posted once more after a lost answer, each shift would stand twice. */
import { getScheduleRollByStaff, updateSchedule, type ScheduleSaveRequest } from '#/api/clients/schedules';
import { createOrder } from '#/api/order';
import { isRefused } from '#/api/refusals';
import { listOf } from '#/core/serverValues';
import { storeTime } from '#/core/time';

const whose = ({ schedule_request: [first] }: ScheduleSaveRequest) => ({
  store_id: first?.store_id ?? 0,
  user_id: first?.user_id ?? 0,
});

/** Its shifts, as far as they are looked for in the schedules. */
const shiftsOf = ({ schedule_request }: ScheduleSaveRequest) =>
  schedule_request.map((shift) => [shift.repeat_day_of_week, shift.start_time, shift.template_name].join(' '));

/** The rest of what the user has chosen: until when they last, and for how many months they repeat. */
const extentOf = ({ schedule_request }: ScheduleSaveRequest) =>
  schedule_request.map(({ end_time, schedule_start_time, schedule_end_time }) => {
    const months = storeTime(schedule_end_time).diff(storeTime(schedule_start_time), 'month', true);
    // A month can be an hour short where the clocks change.
    return [end_time, Math.round(months)].join(' ');
  });

/** Whatever the instants of the presses. */
export const isSamePattern = (one: ScheduleSaveRequest, other: ScheduleSaveRequest) =>
  [shiftsOf(one), extentOf(one)].join() === [shiftsOf(other), extentOf(other)].join();

/**
 * The schedules that give the person shifts like these in the coming seven days: one entry for each shift. Null where the
 * server refuses to say, as it may for a newcomer.
 */
async function schedulesLike(pattern: ScheduleSaveRequest, isSilent = false) {
  const { store_id, user_id } = whose(pattern);
  const begin = storeTime().add(1, 'day').startOf('day');
  const query = { store_id, start_time: begin.valueOf(), end_time: begin.add(7, 'day').valueOf() - 1 };
  const reply = await getScheduleRollByStaff(user_id, query, isSilent).catch((reason: unknown) => {
    if (isRefused(query)) return null;
    throw reason;
  });
  const wanted = shiftsOf(pattern);
  if (!reply) return null;
  return listOf(reply.schedules)
    .filter(({ start_time, schedule_template_name }) =>
      wanted.includes([storeTime(start_time).format('d HH:mm'), schedule_template_name].join(' ')),
    )
    .map(({ schedule_id, schedule_element_id }) => schedule_id ?? schedule_element_id);
}

export const placePattern = createOrder({
  about: (pattern: ScheduleSaveRequest) => Object.values(whose(pattern)).join(' '),
  survey: (pattern) => schedulesLike(pattern, true),
  send: (pattern) => updateSchedule(whose(pattern).store_id, pattern),
  async look(pattern, { before }) {
    const found = before === null ? null : await schedulesLike(pattern);
    if (!found) return 'unclear';
    // A pattern may take the place of the one before, which may have had the same hours.
    const added = found.filter((id) => !before?.includes(id));
    if (added.length === 0) return 'absent';
    return before && added.length >= pattern.schedule_request.length ? { arrived: {} } : 'unclear';
  },
});
