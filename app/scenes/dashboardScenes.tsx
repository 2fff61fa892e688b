/** The home of an HR workplace and its statistics. */
import { clockAwareTitle } from '#/app/router/titles';
import type { SceneKey } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { NavSupportButton } from '#/ui/navigation/navButtons';
import type { SceneRows } from './sceneRow';

/**
 * commuteStatistics is a container: it has a bar and no `screen`, and the three rows after it name
 * it in `tabOf`. Its title and its help page therefore stand in one place instead of in each tab.
 */
export const dashboardScenes = {
  dashboard: { screen: async () => (await import('#/features/dashboard/home/DashboardScreen')).DashboardScreen },
  dashboardCommuteStatisticsSetting: {
    // An ordinary scene, not a tab: it has its own bar, with the usual back and help buttons.
    screen: async () =>
      (await import('#/features/dashboard/statisticsSetting/DashboardStatisticsSettingScreen'))
        .DashboardStatisticsSettingScreen,
    bar: { title: clockAwareTitle(() => strings.commuteStatisticsSettingTitle) },
  },
  commuteStatistics: {
    bar: {
      title: clockAwareTitle(() => strings.commuteStatistics),
      right: <NavSupportButton currentPageName="commuteStat" />,
    },
  },
  commuteAbnormalStatistics: {
    // `tabOf` takes any SceneKey, so a misspelt name fails the type check, but the name of a scene
    // that is no container does not.
    screen: async () =>
      (await import('#/features/dashboard/statistics/CommuteAbnormalStatisticsScreen')).CommuteAbnormalStatisticsScreen,
    tabOf: 'commuteStatistics',
    label: () => strings.abnormalRate,
  },
  commuteLateStatistics: {
    screen: async () =>
      (await import('#/features/dashboard/statistics/CommuteLateStatisticsScreen')).CommuteLateStatisticsScreen,
    tabOf: 'commuteStatistics',
    label: () => strings.lateCount,
  },
  commuteWorkHours: {
    screen: async () => (await import('#/features/dashboard/statistics/CommuteWorkHoursScreen')).CommuteWorkHoursScreen,
    tabOf: 'commuteStatistics',
    label: () => strings.workTime,
  },
} satisfies Partial<SceneRows<SceneKey>>;
