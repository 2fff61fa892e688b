/** A period's work time, held against the contracted hours. */
import type { StaffScheduleMemberInfo } from '#/api/clients/staffSchedules';
import { textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { storeTime } from '#/core/time';
import { getPayTypeText } from '#/domain/staff/positionName';
import { hoursText, minutesText, type Period } from '../recordTimes';

/** The totals are minutes. */
export interface StaffWorkSummary {
  username: string;
  position?: number;
  totalWorkingTime: number;
  totalOvertime: number;
  totalHolidayTime: number;
  weeklyWorkingHours: number;
}

/**
 * A total that is missing becomes `NaN` and is kept so, which lets `spell` leave its text empty.
 * Missing weekly hours become 0, which means no contract.
 */
export const summaryOf = (info: StaffScheduleMemberInfo): StaffWorkSummary => ({
  username: textOf(info.user_info_vo?.username),
  position: info.user_info_vo?.position,
  totalWorkingTime: Number(info.total_working_time),
  totalOvertime: Number(info.total_overtime),
  totalHolidayTime: Number(info.total_holiday_time),
  weeklyWorkingHours: Number(info.weekly_working_hours) || 0,
});

/**
 * Stands in until a summary is there, so the heading can be drawn with zeros.
 */
const nothingYet: StaffWorkSummary = {
  username: '직원이름',
  totalWorkingTime: 0,
  totalOvertime: 0,
  totalHolidayTime: 0,
  weeklyWorkingHours: 0,
};

export interface WorkTimeFigures {
  /** The name, with the way of pay in brackets. */
  username: string;
  valueString: string;
  subValueString: string;
  remainTimeString: string;
  /** Empty for somebody without contracted hours. */
  maxHourString: string;
  /** Whole percents of the bar: work, overtime and paid leave. */
  progress: number;
  addWork: number;
  paidVac: number;
}

/** A figure that the server left out gives no text rather than a wrong one. */
function spell(minutes: number, hourUnit: string, sentence: (duration: string) => string): string {
  // `NaN` from a missing total stops here.
  return Number.isFinite(minutes) ? sentence(`${hoursText(minutes, hourUnit)} ${minutesText(minutes)}`) : '';
}

export function workTimeFigures(summary: StaffWorkSummary | undefined, period: Period): WorkTimeFigures {
  const { username, position, totalWorkingTime, totalOvertime, totalHolidayTime, weeklyWorkingHours } =
    summary ?? nothingYet;
  // Whole weeks between the ends, plus one for the week begun. A month of 31 days gives 4 + 1 = 5,
  // one of 28 days 3 + 1 = 4, as its last instant falls just short of the fourth week.
  const weeks = storeTime(period.end).diff(storeTime(period.start), 'week') + 1;
  const contractedHours = weeklyWorkingHours * weeks;
  const worked = totalWorkingTime + totalOvertime + totalHolidayTime;
  // The larger of contract and work is the full bar, so the time left is never negative. With 40
  // hours over 5 weeks the base is 12000 minutes; 9000 worked and 600 overtime leave 2400.
  const base = Math.max(Math.round(contractedHours * 60), worked);
  // Rounding down keeps the three shares from adding up to more than 100: 9000 of 12000 gives 75,
  // and 600 gives 5. A base of 0 or `NaN` gives 0 instead of a division.
  const shareOf = (minutes: number) => (base > 0 ? Math.floor((minutes * 100) / base) : 0);
  return {
    username: `${username}(${getPayTypeText(position)})`,
    valueString: spell(worked, strings.timeHour, (time) => `${strings.total} ${time}`),
    subValueString: spell(totalOvertime, strings.timeHourMin, (time) => `${strings.overTimeWork} ${time}`),
    remainTimeString: spell(base - worked, strings.timeHourMin, (time) => strings.formatString(strings.left, time)),
    maxHourString: contractedHours ? strings.formatString(strings.timeHourMin, contractedHours) : '',
    progress: Math.abs(shareOf(totalWorkingTime)),
    addWork: shareOf(totalOvertime),
    paidVac: shareOf(totalHolidayTime),
  };
}
