/** What a weekly pattern of work comes to: its breaks, and the contracted time of a day, a week and a month. */
import type { ContractScheduleItem } from '#/domain/schedules/contractSchedule';
import { koreanWeekdays } from '#/ui/calendar/koreanWeekdays';

/** One weekday's work. Only what was composed in the weekly editor has a template. */
export type SalaryScheduleItem = Pick<ContractScheduleItem, 'startTime' | 'endTime' | 'dayType'> &
  Partial<ContractScheduleItem>;

/** `breakTime` minutes of break for every `unitTime` hours of work. */
export interface BreakRule {
  unitTime: number;
  breakTime: number;
}

/** All days with the same hours. */
export interface SalaryScheduleCard {
  title: string;
  startTime: string;
  endTime: string;
  /** Its weekdays, as in "1,2". */
  dayType: string;
  /** Minutes of one such day: of break, and of work without the break. */
  breakTime: number;
  realTotalTime: number;
}

const minutesInDay = 24 * 60;

function minutesOf(time: string): number {
  const [hours, minutes] = time.split(':');
  return Number(hours) * 60 + Number(minutes);
}

/** An end on the next day is written "30:00"; one written "06:00" can mean nothing else. */
function spanOf({ startTime, endTime }: SalaryScheduleItem): number {
  const span = minutesOf(endTime) - minutesOf(startTime);
  return span < 0 ? span + minutesInDay : span;
}

/** A break counts once the work that earns it and the break itself both fit into the day. */
export function breakMinutes(schedule: SalaryScheduleItem, { unitTime, breakTime }: BreakRule): number {
  if (unitTime <= 0 || breakTime <= 0) return 0;
  return Math.floor(spanOf(schedule) / (unitTime * 60 + breakTime)) * breakTime;
}

const workMinutes = (schedule: SalaryScheduleItem, rule: BreakRule) => spanOf(schedule) - breakMinutes(schedule, rule);

export function weeklyMinutes(schedules: readonly SalaryScheduleItem[], rule: BreakRule): number {
  return schedules.reduce((sum, schedule) => sum + workMinutes(schedule, rule), 0);
}

/**
 * A month has 4.345 weeks. From 15 hours a week the paid weekly holiday is added: a fifth of the week, at most 8 hours.
 * Counted in whole numbers, since the least excess of a fraction would be rounded up to an hour.
 */
export function monthlyHours(minutesInWeek: number): number {
  const holidayFifths = minutesInWeek >= 15 * 60 ? Math.min(minutesInWeek, 40 * 60) : 0;
  return Math.ceil((4345 * (5 * minutesInWeek + holidayFifths)) / (1000 * 5 * 60));
}

export const workingDays = (schedules: readonly SalaryScheduleItem[]) =>
  new Set(schedules.map(({ dayType }) => dayType)).size;

/** The hours of an average working day, as in "8.00". */
export function dailyHoursText(schedules: readonly SalaryScheduleItem[], rule: BreakRule): string {
  const hundredths = (weeklyMinutes(schedules, rule) * 100) / (workingDays(schedules) * 60);
  return (Math.round(hundredths) / 100).toFixed(2);
}

export function cardsOf(schedules: readonly SalaryScheduleItem[], rule: BreakRule): SalaryScheduleCard[] {
  const cards: SalaryScheduleCard[] = [];
  for (const schedule of schedules) {
    const { startTime, endTime, dayType } = schedule;
    const name = koreanWeekdays[dayType] ?? '';
    const card = cards.find((one) => one.startTime === startTime && one.endTime === endTime);
    if (card) {
      card.title += ` / ${name}`;
      card.dayType += `,${dayType}`;
    } else {
      const minutes = { breakTime: breakMinutes(schedule, rule), realTotalTime: workMinutes(schedule, rule) };
      cards.push({ title: name, startTime, endTime, dayType: String(dayType), ...minutes });
    }
  }
  return cards;
}

/** The card's weekdays become free altogether, also where they have a second shift on another card. */
export function withoutCard(schedules: readonly SalaryScheduleItem[], card: SalaryScheduleCard): SalaryScheduleItem[] {
  const weekdays = card.dayType.split(',');
  return schedules.filter(({ dayType }) => !weekdays.includes(String(dayType)));
}

export function durationText(minutes: number): string {
  if (minutes < 60) return `${minutes}분`;
  const rest = minutes % 60;
  return `${Math.floor(minutes / 60)}시간${rest ? `${rest}분` : ''}`;
}
