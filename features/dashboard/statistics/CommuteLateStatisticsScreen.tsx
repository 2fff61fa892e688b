/*
 * Builds the late-arrival statistic through lateness for two uses. Given the home's figures it
 * draws a card from them and asks for nothing itself; without them it hands load to a page that
 * begins with the current month. In both, a missing reply member becomes an empty object before
 * lateness reads it.
 */
import { lateness } from './lateness';
import { currentMonth, queryOf, type Period } from './period';
import { StatisticCard, type CardMode } from './StatisticCard';
import { StatisticPage } from './StatisticPage';
import { getlatelyRateOnlyStat, type LateStat } from './statisticsClient';

async function load(storeId: string, period: Period) {
  const { late_stat_vo, service_type } = await getlatelyRateOnlyStat(storeId, queryOf(period));
  return { statistic: lateness(late_stat_vo ?? {}), service_type };
}

/** Late arrivals. */
export function CommuteLateStatisticsScreen({ dashboard, isFirst }: CardMode<{ commuteLateStatVO?: LateStat | null }>) {
  if (!dashboard) return <StatisticPage firstPeriod={currentMonth} load={load} />;
  const statistic = lateness(dashboard.commuteLateStatVO ?? {});
  return (
    <StatisticCard statistic={statistic} storeId={dashboard.storeId} top={isFirst} scene="commuteLateStatistics" />
  );
}
