/** All that the owner sees before deciding: the request, its schedule and the staff member's week. */
import { getWorkingHoursStat, type WorkingHoursStat } from '#/api/clients/attendanceStatistics';
import { getStaffScheduleByCommute } from '#/api/clients/staffSchedules';
import { getRequestExtraRollsList, type OvertimeRequest } from '#/api/clients/workRecords';
import { ignoreFailure } from '#/core/failures';
import { listOf, required } from '#/core/serverValues';
import { storeTime } from '#/core/time';
import type { ExtraRoll } from './decisionTimes';

/**
 * Joins the request with its schedule. The calls run one after the other, because the schedule is
 * looked up by the times that the first one brings, and a failure of either fails the whole load.
 */
async function loadExtraRoll(opened: OvertimeRequest, viewMode: boolean): Promise<ExtraRoll> {
  const ids = {
    rolls_extra_request_id: required(opened.rolls_extra_request_id),
    store_id: required(opened.store_id),
    user_id: required(opened.user_id),
  };
  // A viewer gets the row as it was opened. For a decision the request is fetched again, so that
  // it rests on current times; an empty list fails the load.
  const record = viewMode ? opened : required(listOf((await getRequestExtraRollsList(ids)).entities)[0]);
  const { start_time = null, end_time = null, rolls_start_time = null, rolls_end_time = null, rolls_id } = record;
  // Times asked for go before those of the record, and 0 is sent where neither exists, as for the
  // end of somebody still at work.
  const { schedule_info } = await getStaffScheduleByCommute(ids.user_id, {
    store_id: ids.store_id,
    commute_start_time: start_time || rolls_start_time || 0,
    commute_end_time: end_time || rolls_end_time || 0,
  });
  return {
    ...ids,
    rolls_id,
    start_time,
    end_time,
    rolls_start_time,
    rolls_end_time,
    schedule_start_time: schedule_info?.start_time ?? null,
    schedule_end_time: schedule_info?.end_time ?? null,
  };
}

async function loadWeek({ store_id, user_id, start_time, rolls_start_time }: ExtraRoll): Promise<WorkingHoursStat> {
  // Zero and null are both turned into undefined, so that neither is taken for a time in 1970.
  const day = storeTime(start_time || rolls_start_time || undefined);
  const { entity } = await getWorkingHoursStat({
    store_id,
    userId: user_id,
    statistics_start_time: day.startOf('isoWeek').valueOf(),
    statistics_end_time: day.endOf('isoWeek').valueOf(),
  });
  // A reply without figures still counts as a loaded week, so approval stays possible.
  return entity ?? {};
}

/** Without `week` its figures could not be had: the request can then be denied, but not approved. */
export async function loadDecision(opened: OvertimeRequest, viewMode: boolean) {
  const extraRoll = await loadExtraRoll(opened, viewMode);
  // Waits for the request, whose times choose the week. Only a failure here is tolerated.
  const week = await loadWeek(extraRoll).catch(ignoreFailure);
  return { extraRoll, week, loadedAt: Date.now() };
}
