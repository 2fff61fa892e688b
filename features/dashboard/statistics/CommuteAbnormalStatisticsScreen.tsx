/*
 * Serves both as a card on the home, from figures already at hand, and as a full page that loads
 * its own by period.
 */
import { missedChecks } from './missedChecks';
import { currentMonth, queryOf, type Period } from './period';
import { StatisticCard, type CardMode } from './StatisticCard';
import { StatisticPage } from './StatisticPage';
import { getCommuteAbnormalRateOnlyStat, type CommuteStat } from './statisticsClient';

/**
 * Renames the reply's fields to those that missedChecks reads from a dashboard, so both uses share
 * one calculation. Without a statistic both figures are undefined.
 */
async function load(storeId: string, period: Period) {
  const { abnormal_stat_vo: stat, service_type } = await getCommuteAbnormalRateOnlyStat(storeId, queryOf(period));
  const figures = { store_abnormal_commute_stat: stat, staff_abnormal_commute_stat: stat?.abnormalCommuteStatVOS };
  return { statistic: missedChecks(figures), service_type };
}

/** Missed clock-ins and clock-outs. */
export function CommuteAbnormalStatisticsScreen({ dashboard, isFirst }: CardMode<CommuteStat>) {
  if (!dashboard) return <StatisticPage firstPeriod={currentMonth} load={load} />;
  return (
    <StatisticCard
      statistic={missedChecks(dashboard)}
      storeId={dashboard.storeId}
      top={isFirst}
      scene="commuteStatistics"
    />
  );
}
