/** The words for a workplace's policies that the overview and the editors share. */
import { strings } from '#/core/texts/strings';
import { dayjs } from '#/core/time';

/** 15일, 15th. January has every day that a month can have. */
export const dayOrdinal = (day: number) => dayjs([2000, 0, day]).format('Do');

export const roundingUnitText = (minutes: number) => strings.formatString(strings.enuriTimeUnit, minutes);
export const roundingDirectionText = (rounding: number) => (rounding < 0 ? strings.pullForward : strings.pushBack);
export const roundingText = (rounding: number) =>
  `${roundingUnitText(Math.abs(rounding))} ${roundingDirectionText(rounding)}`;

export const breakHoursText = (hours: number) => strings.formatString(strings.breakTimeHour, hours);
export const breakMinutesText = (minutes: number) => strings.formatString(strings.breakTimeMinute, minutes);
export const breakText = (hours: number, minutes: number) => `${breakHoursText(hours)} ${breakMinutesText(minutes)}`;
