/** The workplace timeline and profile. */
import type { SceneKey } from '#/core/scenes';
import type { SceneRows } from './sceneRow';

export const timelineScenes = {
  sendbirdChat: {},
  storeProfileSetting: {},
  storeProfileImageEdit: {},
  storeProfileSettingEdit: {},
  storeProfilePopup: {},
  writeTimeLine: {},
  settingTimeLine: {},
  timeLineDetail: {},
} satisfies Partial<SceneRows<SceneKey>>;
