/** Work schedules and the requests to change them. */
import { clockAwareTitle } from '#/app/router/titles';
import { startScheduleEngine } from '#/app/store';
import type { SceneKey } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import type { SceneRows } from './sceneRow';

/** For a screen that asks the schedule workers: they are running before it is drawn. */
async function withEngine<Code>(screenCode: Promise<Code>): Promise<Code> {
  const [code] = await Promise.all([screenCode, startScheduleEngine()]);
  return code;
}

export const schedulesScenes = {
  contractScheduleEdit: {
    screen: async () =>
      (await import('#/features/schedules/editors/contract/ContractScheduleEditScreen')).ContractScheduleEditScreen,
  },
  schedule: {
    screen: async () =>
      (await withEngine(import('#/features/schedules/overview/ScheduleOverviewScreen'))).ScheduleOverviewScreen,
  },
  scheduleEdit: {
    screen: async () =>
      (await withEngine(import('#/features/schedules/editors/weekly/WeeklyScheduleEditorScreen')))
        .WeeklyScheduleEditorScreen,
  },
  scheduleTutorial: {
    screen: async () =>
      (await withEngine(import('#/features/schedules/editors/tutorial/ScheduleTutorialScreen'))).ScheduleTutorialScreen,
  },
  scheduleModifyRequest: { bar: { title: clockAwareTitle(() => strings.scheduleModifyRequest) } },
  scheduleModifyRequestList: {
    screen: async () =>
      (await import('#/features/schedules/requests/ScheduleChangeRequestScreen')).ScheduleChangeRequestScreen,
    tabOf: 'scheduleModifyRequest',
    label: () => strings.requestUnprocessedList,
  },
  scheduleApprovedRejectedHistory: {
    screen: async () =>
      (await import('#/features/schedules/requests/ScheduleRequestHistoryScreen')).ScheduleRequestHistoryScreen,
    tabOf: 'scheduleModifyRequest',
    label: () => strings.processedList,
  },
} satisfies Partial<SceneRows<SceneKey>>;
