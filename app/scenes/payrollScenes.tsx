/** Payroll and the payroll-transfer service. */
import { clockAwareTitle, plainTitle } from '#/app/router/titles';
import type { SceneKey } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { NavSupportButton } from '#/ui/navigation/navButtons';
import type { SceneRows } from './sceneRow';

export const payrollScenes = {
  salaryPeriodSetting: {},
  salaryPersonSetting: {},
  salaryAi: {},
  salaryTab: {},
  hanaWeb: {},
  salaryTransfer: {},
  salaryWithHolding: {},
  salaryWithHoldingModify: {},
  salaryWithHoldingFinish: {},
  simpleVerify: {},
  salaryDeposit: {},
  zorvelSetting: {},
  zorvelSettingChangePasscode: {},
  zorvelLoginPasscode: {},
  payrollDetailView: {},
  payrollDetailView2: {},
  payrollResult: {},
  zorvelSignupPasscode: {},
  inviteTaxAccountant: {
    bar: {
      title: clockAwareTitle(() => strings.inviteTaxAccountant),
      right: <NavSupportButton currentPageName="inviteTaxAccountant" />,
    },
  },
  zorvelPromotion: { bar: { title: plainTitle(() => '조르벨') } },
} satisfies Partial<SceneRows<SceneKey>>;
