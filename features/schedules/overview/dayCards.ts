/** What a day's cards say of each shift, and of each person in it. */
import type { ScheduleDayGroup, ScheduleDayMember } from '#/api/clients/schedules';
import { listOf, numberOf, textOf } from '#/core/serverValues';
import { storeTime } from '#/core/time';
import { isTimeOff } from '#/domain/schedules/kinds';
import { payBasisNames } from '#/domain/staff/employmentNames';
import { Palette } from '#/ui/theme';
import { endsOnLaterDay } from '../engine/scheduleTime';

/** All but the group of the people without a schedule. */
export const isScheduleGroup = ({ tabs_name }: ScheduleDayGroup) => tabs_name !== '일정 없음';

/**
 * Reads the time on the workplace's clock, not the device's.
 */
const clockTime = (time: number) => storeTime(time).format('HH:mm');

/** An end on a later day names that day. */
function endTime(start: number | null, end: number): string {
  // Without a start there is nothing to compare, so the end stays a bare time. From 22:00 on 31
  // January to 06:00 on 1 February it becomes "06:00(01일)".
  const isLater = start && endsOnLaterDay(storeTime(start), storeTime(end));
  return storeTime(end).format(isLater ? 'HH:mm(DD일)' : 'HH:mm');
}

export function groupHours({ schedule_start_time: start, schedule_end_time: end }: ScheduleDayGroup): string {
  // Half a range is never shown: if either end is missing, the text is empty.
  return start && end ? `${clockTime(start)} - ${endTime(start, end)}` : '';
}

/** How many have a work record, of how many. */
export function headCount({ members, join_count }: ScheduleDayGroup): string {
  // A record counts by its status alone, so an abnormal one is included, while a member with a
  // clock-in but a null status is not. With one such member each and a join_count of 5 the card
  // reads "1/5명".
  const present = listOf(members).filter(({ status }) => status !== null && status !== undefined);
  return `${present.length}/${numberOf(join_count)}명`;
}

/**
 * A position that the table lacks adds nothing, where a plain lookup would print "(undefined)".
 */
const payBasisNote = (position: number) => (position in payBasisNames ? `(${payBasisNames[position]})` : '');

interface ColouredText {
  text: string;
  color: string;
}

export interface MemberLines {
  name: string;
  times?: { start: ColouredText; end: ColouredText };
  hasNoRecord: boolean;
  badge?: string;
}

function commuteTimes({ commute_start_time: start, commute_end_time: end, status }: ScheduleDayMember) {
  const plain = (text: string) => ({ text, color: Palette.black });
  const missed = (text: string) => ({ text, color: Palette.red });
  // A missing clock-out is a missed one only under the status "abnormal"; under another status the
  // person is shown as still working.
  const withoutEnd = status === 'abnormal' ? missed('퇴근 미체크') : { text: '근무중', color: Palette.deepSkyBlue };
  return {
    start: start ? plain(clockTime(start)) : missed('출근 미체크'),
    end: end ? plain(endTime(start, end)) : withoutEnd,
  };
}

/**
 * The first match wins: having resigned outranks being late, and late outranks absent. Absence
 * looks only at the clock-in, so a member with just a clock-out is still marked absent once the
 * shift has ended.
 */
function badgeOf({ resign, work_flag, commute_start_time }: ScheduleDayMember, hasEnded: boolean) {
  if (resign) return '퇴직자';
  if (work_flag) return '지각';
  return hasEnded && !commute_start_time ? '결근' : undefined;
}

export function memberLines(member: ScheduleDayMember, group: ScheduleDayGroup, now: number): MemberLines {
  // A group whose end is not a number never counts as ended, so its members get neither the
  // no-record mark nor an absence.
  const hasEnded = typeof group.schedule_end_time === 'number' && group.schedule_end_time <= now;
  const hasRecord = Boolean(member.commute_start_time || member.commute_end_time);
  // Time off suppresses times and badge but not hasNoRecord, which depends only on the shift's end
  // and the record.
  const isWork = !isTimeOff(group.schedule_type);
  return {
    name: textOf(member.user_name) + payBasisNote(member.position),
    times: isWork && hasRecord ? commuteTimes(member) : undefined,
    hasNoRecord: hasEnded && !hasRecord,
    badge: isWork && isScheduleGroup(group) ? badgeOf(member, hasEnded) : undefined,
  };
}
