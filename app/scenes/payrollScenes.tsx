/** Payroll and the payroll-transfer service. */
import { clockAwareTitle, plainTitle } from '#/app/router/titles';
import type { SceneKey } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { NavSupportButton } from '#/ui/navigation/navButtons';
import type { SceneRows } from './sceneRow';

/**
 * Only the last two rows have a `bar`; the other screens draw their own headers. Each import
 * stands inside a function, so building this table loads no payroll screen.
 */
export const payrollScenes = {
  salaryPeriodSetting: {
    screen: async () =>
      (await import('#/features/payroll/filters/SalaryPeriodSettingScreen')).SalaryPeriodSettingScreen,
  },
  salaryPersonSetting: {
    screen: async () =>
      (await import('#/features/payroll/filters/SalaryPersonSettingScreen')).SalaryPersonSettingScreen,
  },
  salaryAi: { screen: async () => (await import('#/features/payroll/findings/SalaryAiScreen')).SalaryAiScreen },
  salaryTab: { screen: async () => (await import('#/features/payroll/salaryTab/SalaryTabScreen')).SalaryTabScreen },
  hanaWeb: { screen: async () => (await import('#/features/payroll/bankPage/HanaWebScreen')).HanaWebScreen },
  salaryTransfer: {
    screen: async () => (await import('#/features/payroll/transfer/SalaryTransferScreen')).SalaryTransferScreen,
  },
  salaryWithHolding: {
    screen: async () =>
      (await import('#/features/payroll/withholding/filing/SalaryWithHoldingScreen')).SalaryWithHoldingScreen,
  },
  salaryWithHoldingModify: {
    // Withholding has a row each for the filing above, the amounts here and the result next, every
    // one from its own folder. simpleVerify comes from the same withholding part.
    screen: async () =>
      (await import('#/features/payroll/withholding/amounts/SalaryWithHoldingModifyScreen'))
        .SalaryWithHoldingModifyScreen,
  },
  salaryWithHoldingFinish: {
    screen: async () =>
      (await import('#/features/payroll/withholding/result/SalaryWithHoldingFinishScreen'))
        .SalaryWithHoldingFinishScreen,
  },
  simpleVerify: {
    screen: async () => (await import('#/features/payroll/withholding/verify/SimpleVerifyScreen')).SimpleVerifyScreen,
  },
  salaryDeposit: {
    screen: async () => (await import('#/features/payroll/deposit/SalaryDepositScreen')).SalaryDepositScreen,
  },
  zorvelSetting: {
    screen: async () => (await import('#/features/payroll/security/ZorvelSettingScreen')).ZorvelSettingScreen,
  },
  zorvelSettingChangePasscode: {
    // The passcode has three screens, for change, login and signup. They are separate modules
    // under separate keys, so a caller must open the one that fits; no row falls back to another.
    screen: async () =>
      (await import('#/features/payroll/passcode/change/ZorvelChangePasscodeScreen')).ZorvelChangePasscodeScreen,
  },
  zorvelLoginPasscode: {
    screen: async () =>
      (await import('#/features/payroll/passcode/login/ZorvelLoginPasscodeScreen')).ZorvelLoginPasscodeScreen,
  },
  payrollDetailView: {
    screen: async () => (await import('#/features/payroll/ledger/PayrollLedgerScreen')).PayrollLedgerScreen,
  },
  payrollDetailView2: {
    // The `2` stands for another screen, not another state of payrollDetailView: this row loads
    // the confirming ledger screen, from the same folder.
    screen: async () =>
      (await import('#/features/payroll/ledger/PayrollLedgerConfirmScreen')).PayrollLedgerConfirmScreen,
  },
  payrollResult: {
    screen: async () => (await import('#/features/payroll/transferResult/PayrollResultScreen')).PayrollResultScreen,
  },
  zorvelSignupPasscode: {
    screen: async () =>
      (await import('#/features/payroll/passcode/signup/ZorvelSignupPasscodeScreen')).ZorvelSignupPasscodeScreen,
  },
  inviteTaxAccountant: {
    // The title follows the clock rule: when the workplace's zone has another offset than the
    // phone, the time shows below. The help button is given here with its page name, and the back
    // button is the usual one.
    screen: async () =>
      (await import('#/features/payroll/accountant/InviteTaxAccountantScreen')).InviteTaxAccountantScreen,
    bar: {
      title: clockAwareTitle(() => strings.inviteTaxAccountant),
      right: <NavSupportButton currentPageName="inviteTaxAccountant" />,
    },
  },
  zorvelPromotion: {
    // A literal instead of a text from `strings`, so the title is the same in every language.
    // plainTitle ignores a `title` property and adds no clock.
    screen: async () => (await import('#/features/payroll/promotion/ZorvelPromotionScreen')).ZorvelPromotionScreen,
    bar: { title: plainTitle(() => '조르벨') },
  },
} satisfies Partial<SceneRows<SceneKey>>;
