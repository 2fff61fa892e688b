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
  costStoreInfoSetting: {},
  costManagerList: {},
  costManageAdd: {},
  electronicSignature: {},
  accountCard: {},
  accountHomeTax: {},
} satisfies Partial<SceneRows<SceneKey>>;
