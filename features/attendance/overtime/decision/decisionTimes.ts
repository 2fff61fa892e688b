/** Which times a decision starts from, and which an approval sends. */
import { AuthorityUtil } from '#/core/AuthorityUtil';

/** A request beside its work record and the schedule that covers it. */
export interface ExtraRoll {
  rolls_extra_request_id: number;
  store_id: number;
  user_id: number;
  rolls_id: number | null;
  start_time: number | null;
  end_time: number | null;
  rolls_start_time: number | null;
  rolls_end_time: number | null;
  schedule_start_time: number | null;
  schedule_end_time: number | null;
}

export interface DecisionTimes {
  startTimeToShow: number | null;
  endTimeToShow: number | null;
  isStartTimeFreeze: boolean;
}

export interface WorkTimes {
  startTime: number | null;
  endTime: number | null;
}

export function scheduleOf({ schedule_start_time, schedule_end_time }: ExtraRoll) {
  if (!schedule_start_time || !schedule_end_time) return undefined;
  return { scheduleStartTime: schedule_start_time, scheduleEndTime: schedule_end_time };
}

/** What was asked for comes first, then the schedule, then the record. The start of work that goes on is fixed. */
export function decisionTimesOf(roll: ExtraRoll): DecisionTimes {
  const schedule = scheduleOf(roll);
  const isAtWork = Boolean(roll.rolls_id && roll.rolls_start_time && !roll.rolls_end_time);
  const usualStart = schedule && !isAtWork ? schedule.scheduleStartTime : roll.rolls_start_time;
  return {
    startTimeToShow: roll.start_time || usualStart || null,
    endTimeToShow: roll.end_time || schedule?.scheduleEndTime || roll.rolls_end_time || null,
    isStartTimeFreeze: isAtWork,
  };
}

/** The times of day, put on the day of the overtime. An empty one stays empty. */
export function approvedTimes({ startTime, endTime }: WorkTimes, applicationDate: number): WorkTimes {
  if (startTime && endTime) return AuthorityUtil.rearrangeCommuteTime(startTime, endTime, applicationDate);
  const alone = (time: number | null) =>
    time && AuthorityUtil.rearrangeCommuteTime(time, time, applicationDate).startTime;
  return { startTime: alone(startTime), endTime: alone(endTime) };
}
