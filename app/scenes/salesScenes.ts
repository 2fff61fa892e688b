/** Leads, contacts and the sales team. */
import type { SceneKey } from '#/core/scenes';
import type { SceneRows } from './sceneRow';

export const salesScenes = {
  salesHome: {},
  salesHistory: {
    screen: async () => (await import('#/features/sales/leadList/SalesLeadListScreen')).SalesLeadListScreen,
  },
  salesCallBack: {
    screen: async () => (await import('#/features/sales/callBacks/SalesCallBackScreen')).SalesCallBackScreen,
  },
  salesContact: {
    screen: async () => (await import('#/features/sales/contacts/SalesContactScreen')).SalesContactScreen,
  },
  salesTeamManageMent: {},
  salesContactDetail: {
    screen: async () =>
      (await import('#/features/sales/contactDetail/SalesContactDetailScreen')).SalesContactDetailScreen,
  },
  salesNotificationList: {},
  salesHistoryDetail: {
    screen: async () => (await import('#/features/sales/leadDetail/SalesLeadDetailScreen')).SalesLeadDetailScreen,
  },
  teamManageAdd: {},
  salesTranscriptDetail: {},
  salesRecentHistoryList: {},
} satisfies Partial<SceneRows<SceneKey>>;
