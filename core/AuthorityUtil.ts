/** What several features ask: which authority a role stands for, and where a work period lies on another day. */
import { getRoleType, isOwner, ROLE_ID_TYPE } from './roles';
import { storeTime, type Dayjs, type TimeValue } from './time';

const authorityInfo = Object.freeze({ OWNER: 'OWNER', FULL: 'FULL', MID: 'MID', LOOK: 'LOOK' } as const);

export type Authority = keyof typeof authorityInfo;

function atClockOf(time: Dayjs, day: Dayjs): Dayjs {
  const clock = [time.hour(), time.minute(), time.second(), time.millisecond()];
  return storeTime([day.year(), day.month(), day.date(), ...clock]);
}

const minuteOfDay = (time: Dayjs) => time.hour() * 60 + time.minute();

export const AuthorityUtil = {
  AUTHORITY_INFO_KEY: authorityInfo,
  authorityInfo,

  /** Tells the owner from managers with full authority. Every role that manages nothing counts as `LOOK`. */
  getAuthorityByRollId(roleId: unknown): Authority {
    if (isOwner(roleId)) return authorityInfo.OWNER;
    const type = getRoleType(roleId);
    if (type === ROLE_ID_TYPE.FULL) return authorityInfo.FULL;
    return type === ROLE_ID_TYPE.MID ? authorityInfo.MID : authorityInfo.LOOK;
  },

  /**
   * Puts a work period on another day of the workplace's calendar, with its times of day. A period that does not end
   * later on the clock than it starts ends on the next day.
   */
  rearrangeCommuteTime(start: TimeValue, end: TimeValue, date: TimeValue): { startTime: number; endTime: number } {
    const [from, to, day] = [storeTime(start), storeTime(end), storeTime(date)];
    const endsSameDay = minuteOfDay(to) > minuteOfDay(from);
    return {
      startTime: atClockOf(from, day).valueOf(),
      endTime: atClockOf(to, endsSameDay ? day : day.add(1, 'day')).valueOf(),
    };
  },
};
