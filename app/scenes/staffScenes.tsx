/** Staff members, their contracts and invitations. */
import { clockAwareTitle } from '#/app/router/titles';
import { popAndRefresh, type SceneKey } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { tell } from '#/ui/alerts';
import { NavCloseButton, NavStaffRightButton, TrackedBackButton } from '#/ui/navigation/navButtons';
import type { SceneBar, SceneRows } from './sceneRow';

/** What the button needs is fetched when it is pressed. */
async function inviteStaff(): Promise<void> {
  const invitation = await import('#/features/staff/invitation/inviteStaff').catch(() => undefined);
  await (invitation ? invitation.rightButtonAction() : tell(strings.checkYourNetwork));
}

const staffListBar: SceneBar = {
  title: clockAwareTitle(() => strings.viewAllStaff),
  right: <NavStaffRightButton onPress={() => void inviteStaff()} />,
};

export const staffScenes = {
  contractSignature: {
    screen: async () => (await import('#/features/staff/contract/ContractSignatureScreen')).ContractSignatureScreen,
  },
  contractHtml: {
    screen: async () => (await import('#/features/staff/contract/ContractPreviewScreen')).ContractPreviewScreen,
  },
  insuranceSignature: {
    screen: async () =>
      (await import('#/features/staff/insuranceReport/InsuranceSignatureScreen')).InsuranceSignatureScreen,
  },
  staffInfo: { screen: async () => (await import('#/features/staff/detail/StaffInfoScreen')).StaffInfoScreen },
  staffInfoEdit: {
    screen: async () => (await import('#/features/staff/terms/StaffInfoEditScreen')).StaffInfoEditScreen,
    bar: {
      title: clockAwareTitle(() => strings.employmentInfoSetting),
      left: <NavCloseButton onPress={() => popAndRefresh({ needToUpdateContract: true })} />,
      right: null,
    },
  },
  staffSalarySetting: {
    screen: async () =>
      (await import('#/features/staff/payrollSettings/StaffSalarySettingScreen')).StaffSalarySettingScreen,
    bar: { title: clockAwareTitle(() => strings.salaryInfoSetting), left: <NavCloseButton />, right: null },
  },
  notifyJoiningStaffWork: {
    screen: async () => (await import('#/features/staff/working/WorkingStaffListScreen')).WorkingStaffListScreen,
    bar: staffListBar,
  },
  notifyJoiningRetirement: {
    screen: async () => (await import('#/features/staff/retired/RetiredStaffListScreen')).RetiredStaffListScreen,
    bar: staffListBar,
  },
  notifyJoiningStaffOnGoing: {
    screen: async () => (await import('#/features/staff/joining/JoiningStaffListScreen')).JoiningStaffListScreen,
    bar: staffListBar,
  },
  enrollStaffIntro: {
    screen: async () => (await import('#/features/staff/invitation/EnrollStaffIntroScreen')).EnrollStaffIntroScreen,
    bar: {
      title: clockAwareTitle(() => strings.enrollStaff),
      left: <TrackedBackButton event="registerstaff_invite_back" />,
    },
  },
  pdf: {
    screen: async () => (await import('#/features/staff/pdfViewer/PdfViewerScreen')).PdfViewerScreen,
    isModal: true,
  },
} satisfies Partial<SceneRows<SceneKey>>;
