/** The workplace timeline and profile. */
import type { SceneKey } from '#/core/scenes';
import type { SceneRows } from './sceneRow';

export const timelineScenes = {
  sendbirdChat: {
    screen: async () => (await import('#/features/timeline/feed/TimeLineScreen')).TimeLineScreen,
  },
  storeProfileSetting: {
    screen: async () =>
      (await import('#/features/timeline/profile/page/StoreProfileSettingScreen')).StoreProfileSettingScreen,
  },
  storeProfileImageEdit: {
    screen: async () =>
      (await import('#/features/timeline/profile/images/StoreProfileImageEditScreen')).StoreProfileImageEditScreen,
  },
  storeProfileSettingEdit: {
    screen: async () =>
      (await import('#/features/timeline/profile/texts/StoreProfileSettingEditScreen')).StoreProfileSettingEditScreen,
  },
  storeProfilePopup: {
    screen: async () =>
      (await import('#/features/timeline/profile/popup/StoreProfilePopupScreen')).StoreProfilePopupScreen,
  },
  writeTimeLine: {
    screen: async () => (await import('#/features/timeline/writing/WriteTimeLineScreen')).WriteTimeLineScreen,
  },
  settingTimeLine: {
    screen: async () => (await import('#/features/timeline/readRoles/SettingTimeLineScreen')).SettingTimeLineScreen,
  },
  timeLineDetail: {
    screen: async () => (await import('#/features/timeline/detail/TimeLineDetailScreen')).TimeLineDetailScreen,
  },
} satisfies Partial<SceneRows<SceneKey>>;
