/** Leads, contacts and the sales team. */
import type { SceneKey } from '#/core/scenes';
import type { SceneRows } from './sceneRow';

/**
 * None of these rows has a `bar`, a `tabOf` or `isModal`. `Partial` lets the table hold just some
 * of the scenes: a missing row is no error here, but an unknown key is.
 */
export const salesScenes = {
  salesHome: {
    screen: async () => (await import('#/features/sales/home/SalesHomeScreen')).SalesHomeScreen,
  },
  salesHistory: {
    screen: async () => (await import('#/features/sales/leadList/SalesLeadListScreen')).SalesLeadListScreen,
  },
  salesCallBack: {
    screen: async () => (await import('#/features/sales/callBacks/SalesCallBackScreen')).SalesCallBackScreen,
  },
  salesContact: {
    screen: async () => (await import('#/features/sales/contacts/SalesContactScreen')).SalesContactScreen,
  },
  salesTeamManageMent: {
    // The odd capital in the key is part of the scene's name: the spelling must match SceneKey, or
    // `satisfies` rejects the row.
    screen: async () => (await import('#/features/sales/team/SalesTeamScreen')).SalesTeamScreen,
  },
  salesContactDetail: {
    screen: async () =>
      (await import('#/features/sales/contactDetail/SalesContactDetailScreen')).SalesContactDetailScreen,
  },
  salesNotificationList: {
    screen: async () =>
      (await import('#/features/sales/notices/SalesNotificationListScreen')).SalesNotificationListScreen,
  },
  salesHistoryDetail: {
    // The key says history, but the screen is that of a lead; it pairs with salesHistory, which
    // loads the lead list.
    screen: async () => (await import('#/features/sales/leadDetail/SalesLeadDetailScreen')).SalesLeadDetailScreen,
  },
  teamManageAdd: {
    screen: async () => (await import('#/features/sales/teamMember/SalesTeamMemberScreen')).SalesTeamMemberScreen,
  },
  salesTranscriptDetail: {
    screen: async () => (await import('#/features/sales/transcript/CallTranscriptScreen')).CallTranscriptScreen,
  },
  salesRecentHistoryList: {
    screen: async () =>
      (await import('#/features/sales/activities/SalesRecentActivityScreen')).SalesRecentActivityScreen,
  },
} satisfies Partial<SceneRows<SceneKey>>;
