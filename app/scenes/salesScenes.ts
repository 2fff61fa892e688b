/** Leads, contacts and the sales team. */
import type { SceneKey } from '#/core/scenes';
import type { SceneRows } from './sceneRow';

export const salesScenes = {
  salesHome: {},
  salesHistory: {},
  salesCallBack: {},
  salesContact: {},
  salesTeamManageMent: {},
  salesContactDetail: {},
  salesNotificationList: {},
  salesHistoryDetail: {},
  teamManageAdd: {},
  salesTranscriptDetail: {},
  salesRecentHistoryList: {},
} satisfies Partial<SceneRows<SceneKey>>;
