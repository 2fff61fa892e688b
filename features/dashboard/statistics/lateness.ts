/** How often the staff come late, against the average of the last three months. */
import { listOf, numberOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { compared, namesLines, times, type Statistic } from './statistic';
import type { LateStat, StaffLateStat } from './statisticsClient';

/**
 * The order of the cases matters. Nobody late is praised before the average is looked at, and an
 * average of 0 leaves out the comparison. An equal average counts as the better side: 4 against 4
 * reads as lower than the average, 4 against 2.5 as higher.
 */
function adviceOf(total: number, average: number): string {
  const comparison = (word: string) => strings.formatString(strings.commuteStateLateWarning, word);
  if (total === 0) return strings.commuteStateNoLate;
  if (average === 0) return strings.commuteStateLateNoGood;
  if (average >= total) return `${comparison(strings.commuteStateLateLesser)} ${strings.commuteStateNoLate}`;
  return `${comparison(strings.commuteStateLateGreater)} ${strings.commuteStateLateNoGood}`;
}

/**
 * Serves both the row and the ranking of a search, so people are sorted by the number they show.
 */
const countOf = (staff: StaffLateStat) => numberOf(staff.rolls_start_lately);

export function lateness(stat: LateStat): Statistic<StaffLateStat> {
  // Bars use the exact values and only their labels are rounded: 4 against 2.5 gives lengths of 1
  // and 0.625, labelled 4 and 3.
  const total = numberOf(stat.total_lately);
  const average = numberOf(stat.average_lately);
  return {
    sentence: `${strings.formatString(strings.commuteStateLateAnnounce, times(total))} ${adviceOf(total, average)}`,
    highlight: times(total),
    chartList: compared(
      { title: strings.lateNumForFullMonth, value: total, unitString: times(Math.round(total)) },
      { title: strings.averageLateNumForThreeMonths, value: average, unitString: times(Math.round(average)) },
    ),
    names: namesLines([strings.bestLateStaff, stat.best_later]),
    staffList: listOf(stat.commuteLatelyStatList),
    // The person's late arrivals stand first and rolls_total second, for example 3 and 30.
    figuresOf: (staff) => ({
      late: true,
      valueString: times(countOf(staff)),
      subValueString: times(numberOf(staff.rolls_total)),
    }),
    rankOf: countOf,
  };
}
