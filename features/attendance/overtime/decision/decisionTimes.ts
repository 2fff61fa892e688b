/** Which times a decision starts from, and which an approval sends. */
import { AuthorityUtil } from '#/core/AuthorityUtil';
import { storeTime } from '#/core/time';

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

/**
 * The times that were asked for, or else those of the schedule, or else those of the record. An end of the latter two
 * counts only when it lies after the start. While the person is still at work the start cannot be changed.
 */
export function decisionTimesOf(roll: ExtraRoll): DecisionTimes {
  const schedule = scheduleOf(roll);
  const isAtWork = Boolean(roll.rolls_id && roll.rolls_start_time && !roll.rolls_end_time);
  const usualStart = schedule && !isAtWork ? schedule.scheduleStartTime : roll.rolls_start_time;
  const start = roll.start_time || usualStart || null;
  const usualEnd = [schedule?.scheduleEndTime, roll.rolls_end_time].find((end) => end && end > (start ?? 0));
  return {
    startTimeToShow: start,
    endTimeToShow: roll.end_time || usualEnd || null,
    isStartTimeFreeze: isAtWork,
  };
}

const isSameDay = (time: number, other: number) => storeTime(time).isSame(storeTime(other), 'day');

/** A time that lies on its day already is left alone: when the clocks go back, one time of day means two instants. */
function placedOn(date: number, { startTime: start, endTime: end }: WorkTimes): WorkTimes {
  if (!start || !end) {
    const alone = (time: number | null) =>
      time && (isSameDay(time, date) ? time : AuthorityUtil.rearrangeCommuteTime(time, time, date).startTime);
    return { startTime: alone(start), endTime: alone(end) };
  }
  const moved = AuthorityUtil.rearrangeCommuteTime(start, end, date);
  const startTime = isSameDay(start, date) ? start : moved.startTime;
  const isOnItsDay = isSameDay(end, moved.endTime) || (isSameDay(end, startTime) && end > startTime);
  const endTime = isOnItsDay ? end : moved.endTime;
  return endTime > startTime ? { startTime, endTime } : moved;
}

const overlap = (span: WorkTimes, other: WorkTimes) =>
  (span.startTime ?? NaN) < (other.endTime ?? NaN) && (other.startTime ?? NaN) < (span.endTime ?? NaN);

/**
 * Moves the chosen times of day to the day of the overtime. Where they would not overlap the offered times there, but
 * do so a day later or earlier, that day is taken. An empty time stays empty.
 */
export function approvedTimes(times: WorkTimes, offered: WorkTimes, applicationDate: number): WorkTimes {
  const [usual, ...others] = [0, 1, -1].map((days) =>
    placedOn(storeTime(applicationDate).add(days, 'day').valueOf(), times),
  );
  return [usual!, ...others].find((span) => overlap(span, offered)) ?? usual!;
}
