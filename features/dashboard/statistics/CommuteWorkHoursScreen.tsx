/*
 * Turns a store's work time into a card of this week, from figures that the home holds, or into a
 * page that loads its own figures for a period. On the page the enterprise setting is read before
 * the figures, because it decides both the maximum and the period to ask for.
 */
import { useState } from 'react';
import { StoreSettingService } from '#/api/clients/storeSettings';
import { currentMonth, currentWeek, queryOf, type Period } from './period';
import { StatisticCard, type CardMode } from './StatisticCard';
import { StatisticPage } from './StatisticPage';
import { getCommuteStat, type CommuteStat } from './statisticsClient';
import { weeklyMaximumOf, workHours, workHoursOfWeek } from './workHours';

/** Where a week has no maximum of hours, the first period is this month in place of this week. */
async function load(storeId: string, asked: Period, isChosen: boolean) {
  const weeklyMaximum = weeklyMaximumOf((await StoreSettingService.getEnterpriseSetting(storeId)).data);
  // A period that the user picked is kept whatever the maximum is; only the first one can be
  // replaced.
  const period = isChosen || weeklyMaximum ? asked : currentMonth();
  const { commute_stat_vo, service_type } = await getCommuteStat(storeId, queryOf(period));
  // The period goes back with the figures, since it may differ from the one asked for.
  return { statistic: workHours(commute_stat_vo ?? {}, weeklyMaximum, period), service_type, period };
}

/** Hours worked. */
export function CommuteWorkHoursScreen({ dashboard, isFirst }: CardMode<CommuteStat>) {
  // The function itself is passed, so the week is worked out at the first render and stays the
  // same afterwards. The hook has to stand above the early return, as hooks must run on every
  // render.
  const [week] = useState(currentWeek);
  if (!dashboard) return <StatisticPage firstPeriod={currentWeek} load={load} />;
  const statistic = workHoursOfWeek(dashboard, week);
  return <StatisticCard statistic={statistic} storeId={dashboard.storeId} top={isFirst} scene="commuteWorkHours" />;
}
