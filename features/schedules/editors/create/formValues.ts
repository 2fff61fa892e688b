/** The rules of the create form's name, times and repetition. */
import { strings } from '#/core/texts/strings';
import type { PaidState, WorkState } from '#/domain/schedules/kinds';
import type { SelectionMap } from '#/state/scheduleRecords';
import { twoDigits } from '#/ui/text/twoDigits';
import { selectedWeekdays } from '../../engine/cells';
import { hourAndMinute } from '../../engine/scheduleTime';
import { weekdayName } from '../weekdayName';

/** "HH:mm"; an end on the next day counts on from 24. */
export interface Times {
  startTime: string;
  endTime: string;
}

export interface ScheduleCreateResult {
  /** The last day of the repetition, as in "2025.3.9". */
  endDate: string | null;
  time: Times;
  name: string;
  workState: WorkState;
  paidState: PaidState;
}

export interface Kind extends Pick<ScheduleCreateResult, 'workState' | 'paidState'> {
  label: string;
  placeholder: string;
}

export const workKinds = (): Kind[] => [
  { label: strings.work, placeholder: strings.shiftName, workState: 'work', paidState: 'work' },
  { label: strings.education, placeholder: strings.educationName, workState: 'edu', paidState: 'work' },
  { label: strings.meetings, placeholder: strings.meetingContents, workState: 'out', paidState: 'work' },
];

export const payKinds = (): Kind[] => [
  { label: strings.paid, placeholder: strings.timeOffExAnnual, workState: 'holiday', paidState: 'paid' },
  { label: strings.unpaid, placeholder: strings.timeOffExAnnual, workState: 'holiday', paidState: 'unPaid' },
];

const partsOfDay: Record<number, string[]> = { 1: ['오전반차', '오후반차'], 2: ['오전반차', '오후반차', '반반차'] };

/** A workplace may let annual leave be taken in halves or quarters of a day. */
export const timeOffContents = (leaveUseType: number) => [
  strings.oneDayOff,
  ...(partsOfDay[leaveUseType] ?? []),
  strings.weeklyDayOffForSchedule,
  strings.pubilcEvent,
  strings.childEventForSchedule,
  strings.health,
  strings.familyEventForSchedule,
  strings.armedReserve,
];

const unwanted = /[^\p{Alphabetic}\p{M}\p{Nd}\p{Nl}\s\p{Join_Control}\u00B7\u2022\u2025\u3002\uFE55]/gu;
/** What emoji leave behind. */
const invisible = /^[\p{M}\s\p{Join_Control}]*$/u;

/** Keeps the letters and digits of every script, and the spaces between them. */
export function cleanName(text: string): string {
  const name = text.replace(unwanted, '').trim();
  return invisible.test(name) ? '' : name;
}

export const latestEnd = '40:00';

function minuteAfter(time: string): string {
  const [hour, minute] = hourAndMinute(time);
  return minute === 59 ? `${twoDigits(hour + 1)}:00` : `${twoDigits(hour)}:${twoDigits(minute + 1)}`;
}

/** A start beyond the end pushes the end before it. */
export const withStart = ({ endTime }: Times, startTime: string): Times => ({
  startTime,
  endTime: startTime > endTime ? minuteAfter(startTime) : endTime,
});

export function withEnd({ startTime }: Times, picked: string): Times {
  if (picked <= startTime) return { startTime, endTime: minuteAfter(startTime) };
  return { startTime, endTime: picked > latestEnd ? latestEnd : picked };
}

/** On which days a selection repeats, in words. */
export function weekdayLabels(selectedCell: SelectionMap): string[] {
  const [days = [], ...others] = Object.values(selectedCell)
    .map(selectedWeekdays)
    .filter((row) => row.length > 0);
  const pattern = days.join();
  if (others.some((row) => row.join() !== pattern)) return [strings.custom];
  if (pattern === '0,6') return [strings.weekend];
  return pattern === '1,2,3,4,5' ? [strings.weekday] : days.map(weekdayName);
}
