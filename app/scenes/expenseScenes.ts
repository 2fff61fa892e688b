/** Expenses, their clients and products, and the links to banks and the tax portal. */
import type { SceneKey } from '#/core/scenes';
import type { SceneRows } from './sceneRow';

export const expenseScenes = {
  costHome: {},
  myCompanyInfoInput: {},
  homeTaxAccountInterlock: {},
  selectStoreList: {},
  portoneAPISync: {},
  costProduct: {},
  productDetail: {},
  addProductWayList: {},
  productDirectInput: {},
  costClient: {},
  addClientWayList: {},
  clientDirectInput: {},
  clientDetail: {},
  editClientDetail: {},
  clientPaymentDirectInput: {},
  clientManagerInfoDirectInput: {},
  registerBankInfo: {},
  registerIdPassword: {},
  registerList: {},
  costStoreInfoSetting: {
    screen: async () => (await import('#/features/expense/frame/settings/ExpenseSettingsScreen')).ExpenseSettingsScreen,
  },
  costManagerList: {
    screen: async () =>
      (await import('#/features/expense/frame/managers/ExpenseManagerListScreen')).ExpenseManagerListScreen,
  },
  costManageAdd: {
    screen: async () =>
      (await import('#/features/expense/frame/managers/ExpenseManagerInviteScreen')).ExpenseManagerInviteScreen,
  },
  electronicSignature: {},
  accountCard: {},
  accountHomeTax: {},
} satisfies Partial<SceneRows<SceneKey>>;
