/** Choosing, adding and setting up workplaces. */
import { clockAwareTitle, plainTitle } from '#/app/router/titles';
import type { SceneKey } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { MainStoreListScreen } from '#/features/workplaces/mainStoreList/MainStoreListScreen';
import { NavSupportButton, TrackedBackButton, TrackedCloseButton } from '#/ui/navigation/navButtons';
import type { SceneRows } from './sceneRow';

const pitchScreens = () => import('#/features/workplaces/leadFunnel/pitch/pitchScreens');

export const workplacesScenes = {
  // The app's first scene: its code is needed at once, so it comes with the router's.
  mainStoreList: { screen: async () => MainStoreListScreen },
  addMainStore: {
    screen: async () => (await import('#/features/workplaces/addMainStore/AddMainStoreScreen')).AddMainStoreScreen,
  },
  inviteExpense: {
    screen: async () => (await import('#/features/workplaces/inviteExpense/InviteExpenseScreen')).InviteExpenseScreen,
  },
  walkThrough: {
    screen: async () => (await import('#/features/workplaces/walkThrough/WalkThroughScreen')).WalkThroughScreen,
  },
  leadStep1: { screen: async () => (await pitchScreens()).LeadStep1Screen },
  leadStep2: { screen: async () => (await pitchScreens()).LeadStep2Screen },
  leadStep3: { screen: async () => (await pitchScreens()).LeadStep3Screen },
  leadStep4: { screen: async () => (await pitchScreens()).LeadStep4Screen },
  leadStep5: { screen: async () => (await pitchScreens()).LeadStep5Screen },
  leadStep6: { screen: async () => (await pitchScreens()).LeadStep6Screen },
  leadStep7: {
    screen: async () => (await import('#/features/workplaces/leadFunnel/level/LeadStep7Screen')).LeadStep7Screen,
  },
  leadStep8: {
    screen: async () => (await import('#/features/workplaces/leadFunnel/signUp/LeadStep8Screen')).LeadStep8Screen,
  },
  storeSearch: {
    screen: async () => (await import('#/features/workplaces/storeSearch/StoreSearchScreen')).StoreSearchScreen,
    bar: { title: plainTitle(() => strings.searchStore), right: <NavSupportButton currentPageName="searchStore" /> },
  },
  'storeSearch@Global': {
    screen: async () =>
      (await import('#/features/workplaces/globalStoreSearch/GlobalStoreSearchScreen')).GlobalStoreSearchScreen,
    bar: { title: plainTitle(() => strings.searchStore), right: <NavSupportButton currentPageName="searchStore" /> },
  },
  storeCreation: {
    screen: async () => (await import('#/features/workplaces/storeCreation/StoreCreationScreen')).StoreCreationScreen,
    bar: { title: plainTitle(() => strings.addStore) },
  },
  'storeCreation@Global': {
    screen: async () =>
      (await import('#/features/workplaces/globalStoreCreation/GlobalStoreCreationScreen')).GlobalStoreCreationScreen,
    bar: { title: plainTitle(() => strings.addStore) },
  },
  storeInfoSetting: {
    screen: async () =>
      (await import('#/features/workplaces/storeInfoSetting/StoreInfoSettingScreen')).StoreInfoSettingScreen,
    bar: { title: clockAwareTitle(() => strings.storeInfoSetting), right: null },
  },
  'storeInfoSetting@Global': {
    screen: async () =>
      (await import('#/features/workplaces/globalStoreInfo/GlobalStoreInfoSettingScreen')).GlobalStoreInfoSettingScreen,
    bar: {
      title: clockAwareTitle(() => strings.storeInfoSetting),
      right: <NavSupportButton currentPageName="storeInfo" />,
    },
  },
  storeInfoSettingEditGlobal: {
    screen: async () =>
      (await import('#/features/workplaces/globalStoreInfo/GlobalStoreInfoEditScreen')).GlobalStoreInfoEditScreen,
    bar: {
      title: clockAwareTitle(() => strings.storeInfoSetting),
      right: <NavSupportButton currentPageName="storeInfoEdit" />,
    },
  },
  storePayPolicy: {
    screen: async () =>
      (await import('#/features/workplaces/policy/overview/StorePayPolicyScreen')).StorePayPolicyScreen,
    bar: {
      title: clockAwareTitle(() => strings.storePolicy),
      right: <NavSupportButton currentPageName="storePolicy" />,
    },
  },
  payDayFromStoreInfoSetting: {
    screen: async () =>
      (await import('#/features/workplaces/policy/commuteTime/CommuteTimePolicyScreen')).CommuteTimePolicyScreen,
    bar: {
      title: clockAwareTitle(() => strings.commutePolicy),
      left: <TrackedBackButton event="storePolicy_timesetting_back" />,
    },
  },
  payrollPolicyInstruction: {
    screen: async () =>
      (await import('#/features/workplaces/policy/instruction/PayrollPolicyInstructionScreen'))
        .PayrollPolicyInstructionScreen,
    bar: {
      title: clockAwareTitle(() => strings.setStorePolicyBtnText),
      left: <TrackedBackButton event="storePolicy_payrollsetting_back" />,
    },
  },
  uploadScheduleChart: {
    screen: async () =>
      (await import('#/features/workplaces/uploadScheduleChart/UploadScheduleChartScreen')).UploadScheduleChartScreen,
    bar: {
      title: clockAwareTitle(() => strings.scheduleHowToSceneTitle),
      left: <TrackedBackButton event="schedule_upload_back" />,
    },
  },
  payPolicy: {
    screen: async () => (await import('#/features/workplaces/policy/payPolicy/PayPolicyScreen')).PayPolicyScreen,
    bar: { title: clockAwareTitle(() => strings.payPolicy), right: <NavSupportButton currentPageName="payPolicy" /> },
  },
  kelvoConsulting: {
    screen: async () =>
      (await import('#/features/workplaces/consulting/ConsultingInquiryScreen')).ConsultingInquiryScreen,
    bar: { left: null, right: <TrackedCloseButton event="bt_navi_close" page="pop_service_introductionContact" /> },
  },
} satisfies Partial<SceneRows<SceneKey>>;
