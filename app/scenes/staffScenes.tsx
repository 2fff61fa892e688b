/** Staff members, their contracts and invitations. */
import { clockAwareTitle } from '#/app/router/titles';
import { popAndRefresh, type SceneKey } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { NavCloseButton, NavStaffRightButton, TrackedBackButton } from '#/ui/navigation/navButtons';
import type { SceneRows } from './sceneRow';

export const staffScenes = {
  contractSignature: {},
  contractHtml: {},
  insuranceSignature: {},
  staffInfo: {},
  staffInfoEdit: {
    bar: {
      title: clockAwareTitle(() => strings.employmentInfoSetting),
      left: <NavCloseButton onPress={() => popAndRefresh({ needToUpdateContract: true })} />,
      right: null,
    },
  },
  staffSalarySetting: {
    bar: { title: clockAwareTitle(() => strings.salaryInfoSetting), left: <NavCloseButton />, right: null },
  },
  notifyJoiningStaffWork: {
    bar: { title: clockAwareTitle(() => strings.viewAllStaff), right: <NavStaffRightButton /> },
  },
  notifyJoiningRetirement: {
    bar: { title: clockAwareTitle(() => strings.viewAllStaff), right: <NavStaffRightButton /> },
  },
  notifyJoiningStaffOnGoing: {
    bar: { title: clockAwareTitle(() => strings.viewAllStaff), right: <NavStaffRightButton /> },
  },
  enrollStaffIntro: {
    bar: {
      title: clockAwareTitle(() => strings.enrollStaff),
      left: <TrackedBackButton event="registerstaff_invite_back" />,
    },
  },
  pdf: { isModal: true },
} satisfies Partial<SceneRows<SceneKey>>;
