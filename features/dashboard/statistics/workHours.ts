/** How long the staff work, against the workplace's weekly maximum where it has one. */
import type { StoreEnvSetting } from '#/api/clients/workRules';
import { listOf, numberOf, textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { storeTime } from '#/core/time';
import { hours, minutes, totalOf, workHourFigures } from '#/domain/statistics/workHourFigures';
import { weeksOf, type Period } from './period';
import { namesLines, type NamesLine, type Statistic } from './statistic';
import type { CommuteStat, StaffWorkTimeStat } from './statisticsClient';

/** In hours; 0 where none is in force. */
export function weeklyMaximumOf(settings: readonly StoreEnvSetting[]): number {
  const valueOf = (id: string) => listOf(settings).find(({ env_id }) => env_id === id)?.value;
  // The hours row counts only while the switch row reads '1'. With another value there the hours
  // are ignored, and 0 tells the callers that no maximum applies.
  return textOf(valueOf('WEEKLY_WORKING_HOURS_ENABLED')) === '1' ? numberOf(valueOf('WEEKLY_WORKING_HOURS')) : 0;
}

function maximumSummary(weeklyMaximum: number) {
  const highlight = hours(weeklyMaximum);
  return { sentence: strings.formatString(strings.maximumWorkingHoursPerWeekAnnounce, highlight), highlight };
}

function averageSummary(average: number) {
  // The average arrives in minutes: 135 becomes 2 hours and 15 minutes, while 45 leaves the hour
  // part empty. Fractions of a minute are dropped.
  const parts = [average >= 60 ? hours(Math.floor(average / 60)) : '', minutes(Math.floor(average % 60))];
  const advice = average ? strings.averageWorkingHourPerWeekAnnounce : '';
  return {
    sentence: strings.formatString(strings.averageWorkingHourPerWeek, ...parts) + advice,
    highlight: parts.join(' '),
  };
}

const namesShown = 3;

function namesBlock(label: string, people: string[] | null | undefined): NamesLine[] {
  // Blank names go before the counting, so they neither take one of the places nor add to the
  // number of others.
  const names = Array.isArray(people) ? people.map(textOf).filter(Boolean) : [];
  if (names.length === 0) return [];
  // Five names give 2 here: three are listed and two are only counted. With three or fewer the
  // result is 0 or below, and others stays undefined.
  const more = names.length - namesShown;
  const others = more > 0 ? strings.formatString(strings.additionalWorkers, more) : undefined;
  return [{ label, names: names.slice(0, namesShown).join(', '), others, isBlock: true }];
}

function namesOf(stat: CommuteStat, hasMaximum: boolean): NamesLine[] {
  // Without a maximum nobody can be over it or near it, so the longest and shortest workers are
  // named instead.
  if (!hasMaximum) {
    return namesLines(
      [strings.additionalWorkHourMost, stat.long_time_worker],
      [strings.additionalWorkHourLeast, stat.short_time_worker],
    );
  }
  return [
    ...namesBlock(strings.employeesOverMaxWeeklyWorkingHour, stat.over_time_worker),
    ...namesBlock(strings.employeesNearMaxWeeklyWorkingHour, stat.almost_over_time_worker),
  ];
}

/** For a period that the user has chosen. */
export function workHours(stat: CommuteStat, weeklyMaximum: number, period: Period): Statistic<StaffWorkTimeStat> {
  const staffList = listOf(stat.work_time_stat);
  // In hours for the whole period: 40 a week over two weeks makes 80, and a full bar of 4800
  // minutes below. A weekly maximum of 0 stays 0 and so selects the average, the other names and
  // no period line.
  const maximum = weeklyMaximum * weeksOf(period);
  // In minutes. Without a maximum the largest total among the staff fills the bar, and starting
  // from 0 covers an empty list.
  const fullBar = maximum ? maximum * 60 : staffList.reduce((most, staff) => Math.max(most, totalOf(staff)), 0);
  return {
    ...(maximum ? maximumSummary(weeklyMaximum) : averageSummary(numberOf(stat.average_of_working_time_to_minutes))),
    periodLine: maximum ? strings.formatString(strings.selectedRangeMaxWorkHour, hours(maximum)) : undefined,
    names: namesOf(stat, maximum > 0),
    hasLegend: true,
    staffList,
    // Everybody is measured against the same full bar, so the bars can be compared with each
    // other.
    figuresOf: (staff) => workHourFigures(staff, fullBar),
    rankOf: totalOf,
  };
}

/** For the home, whose figures bring the maximum along and are then about this week. */
export function workHoursOfWeek(stat: CommuteStat, week: Period): Statistic<StaffWorkTimeStat> {
  const weeklyMaximum = numberOf(stat.weekly_working_hours);
  const dates = [week.startTimestamp, week.endTimestamp].map((instant) => storeTime(instant).format('YYYY.MM.DD'));
  // The spread comes first, so that the dates replace the period line built by workHours, also
  // with undefined when there is no maximum.
  return { ...workHours(stat, weeklyMaximum, week), periodLine: weeklyMaximum ? `(${dates.join(' ~ ')})` : undefined };
}
