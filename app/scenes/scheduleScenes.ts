/** Work schedules and the requests to change them. */
import { clockAwareTitle } from '#/app/router/titles';
import type { SceneKey } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import type { SceneRows } from './sceneRow';

export const scheduleScenes = {
  contractScheduleEdit: {},
  schedule: {},
  scheduleEdit: {},
  scheduleTutorial: {},
  scheduleModifyRequest: { bar: { title: clockAwareTitle(() => strings.scheduleModifyRequest) } },
  scheduleModifyRequestList: { tabOf: 'scheduleModifyRequest', label: () => strings.requestUnprocessedList },
  scheduleApprovedRejectedHistory: { tabOf: 'scheduleModifyRequest', label: () => strings.processedList },
} satisfies Partial<SceneRows<SceneKey>>;
