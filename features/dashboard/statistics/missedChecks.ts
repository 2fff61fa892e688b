/** How often the staff forget to clock in or out. */
import { listOf, numberOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { compared, namesLines, times, type Statistic } from './statistic';
import type { CommuteStat, StaffAbnormalStat } from './statisticsClient';

/**
 * If either rate is 0 the sentence is the good one and nothing is emphasised, even when the other
 * is above 0, as with 5 and 0. Past that line both are positive, so the larger one names the
 * problem, and equal rates name both.
 */
function summaryOf(clockIn: number, clockOut: number) {
  if (clockIn <= 0 || clockOut <= 0) return { sentence: strings.staffGoodCheckInAndOut };
  if (clockIn > clockOut) return { sentence: strings.staffMissingCheckIn, highlight: strings.clockInCheck };
  if (clockIn < clockOut) return { sentence: strings.staffMissingCheckOut, highlight: strings.clockOutCheck };
  return { sentence: strings.staffMissingCheckInAndOut, highlight: strings.clockCheckInAndOut };
}

/**
 * The rate in the row is also the rank of a search, so the highest percentage comes first.
 */
const rateOf = (staff: StaffAbnormalStat) => numberOf(staff.rolls_abnormal_rate);

/**
 * The labels keep the percentages as they came, while compared scales the bars to the larger one:
 * 4% and 2% fill 1 and 0.5 of their tracks.
 */
export function missedChecks(stat: CommuteStat): Statistic<StaffAbnormalStat> {
  // A reply without the store's rates gives undefined here and goes through numberOf like a single
  // missing rate.
  const clockIn = numberOf(stat.store_abnormal_commute_stat?.rolls_start_abnormal_rate);
  const clockOut = numberOf(stat.store_abnormal_commute_stat?.rolls_end_abnormal_rate);
  return {
    ...summaryOf(clockIn, clockOut),
    chartList: compared(
      { title: strings.checkInUncheckedRate, value: clockIn, unitString: `${clockIn}%` },
      { title: strings.checkOutUncheckedRate, value: clockOut, unitString: `${clockOut}%` },
    ),
    names: namesLines([strings.bestCheckStaff, stat.best_commuter], [strings.worstCheckStaff, stat.abnormal_king]),
    staffList: listOf(stat.staff_abnormal_commute_stat),
    // With a rate of 10 and 2 of 20 checks missed, the row reads 10% and 2/20 with the unit for
    // times.
    figuresOf: (staff) => ({
      valueString: `${rateOf(staff)}%`,
      subValueString: times(`${numberOf(staff.rolls_abnormal)}/${numberOf(staff.check_total)}`),
      progress: rateOf(staff) / 100,
    }),
    rankOf: rateOf,
  };
}
