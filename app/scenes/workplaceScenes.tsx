/** Choosing, adding and setting up workplaces. */
import { clockAwareTitle, plainTitle } from '#/app/router/titles';
import type { SceneKey } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { MainStoreListScreen } from '#/features/workplaces/mainStoreList/MainStoreListScreen';
import { NavSupportButton, TrackedBackButton, TrackedCloseButton } from '#/ui/navigation/navButtons';
import type { SceneRows } from './sceneRow';

export const workplaceScenes = {
  // The app's first scene: its code is needed at once, so it comes with the router's.
  mainStoreList: { screen: async () => MainStoreListScreen },
  addMainStore: {
    screen: async () => (await import('#/features/workplaces/addMainStore/AddMainStoreScreen')).AddMainStoreScreen,
  },
  inviteExpense: {
    screen: async () => (await import('#/features/workplaces/inviteExpense/InviteExpenseScreen')).InviteExpenseScreen,
  },
  walkThrough: {},
  leadStep1: {},
  leadStep2: {},
  leadStep3: {},
  leadStep4: {},
  leadStep5: {},
  leadStep6: {},
  leadStep7: {},
  leadStep8: {},
  storeSearch: {
    bar: { title: plainTitle(() => strings.searchStore), right: <NavSupportButton currentPageName="searchStore" /> },
  },
  'storeSearch@Global': {
    bar: { title: plainTitle(() => strings.searchStore), right: <NavSupportButton currentPageName="searchStore" /> },
  },
  storeCreation: { bar: { title: plainTitle(() => strings.addStore) } },
  'storeCreation@Global': { bar: { title: plainTitle(() => strings.addStore) } },
  storeInfoSetting: { bar: { title: clockAwareTitle(() => strings.storeInfoSetting), right: null } },
  'storeInfoSetting@Global': {
    bar: {
      title: clockAwareTitle(() => strings.storeInfoSetting),
      right: <NavSupportButton currentPageName="storeInfo" />,
    },
  },
  storeInfoSettingEditGlobal: {
    bar: {
      title: clockAwareTitle(() => strings.storeInfoSetting),
      right: <NavSupportButton currentPageName="storeInfoEdit" />,
    },
  },
  storePayPolicy: {
    bar: {
      title: clockAwareTitle(() => strings.storePolicy),
      right: <NavSupportButton currentPageName="storePolicy" />,
    },
  },
  payDayFromStoreInfoSetting: {
    bar: {
      title: clockAwareTitle(() => strings.commutePolicy),
      left: <TrackedBackButton event="storePolicy_timesetting_back" />,
    },
  },
  payrollPolicyInstruction: {
    bar: {
      title: clockAwareTitle(() => strings.setStorePolicyBtnText),
      left: <TrackedBackButton event="storePolicy_payrollsetting_back" />,
    },
  },
  uploadScheduleChart: {
    bar: {
      title: clockAwareTitle(() => strings.scheduleHowToSceneTitle),
      left: <TrackedBackButton event="schedule_upload_back" />,
    },
  },
  payPolicy: {
    bar: { title: clockAwareTitle(() => strings.payPolicy), right: <NavSupportButton currentPageName="payPolicy" /> },
  },
  kelvoConsulting: {
    bar: { left: null, right: <TrackedCloseButton event="bt_navi_close" page="pop_service_introductionContact" /> },
  },
} satisfies Partial<SceneRows<SceneKey>>;
