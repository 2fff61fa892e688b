/** The home of an HR workplace and its statistics. */
import { clockAwareTitle } from '#/app/router/titles';
import type { SceneKey } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { NavSupportButton } from '#/ui/navigation/navButtons';
import type { SceneRows } from './sceneRow';

export const dashboardScenes = {
  dashboard: {},
  dashboardCommuteStatisticsSetting: { bar: { title: clockAwareTitle(() => strings.commuteStatisticsSettingTitle) } },
  commuteStatistics: {
    bar: {
      title: clockAwareTitle(() => strings.commuteStatistics),
      right: <NavSupportButton currentPageName="commuteStat" />,
    },
  },
  commuteAbnormalStatistics: { tabOf: 'commuteStatistics', label: () => strings.abnormalRate },
  commuteLateStatistics: { tabOf: 'commuteStatistics', label: () => strings.lateCount },
  commuteWorkHours: { tabOf: 'commuteStatistics', label: () => strings.workTime },
} satisfies Partial<SceneRows<SceneKey>>;
