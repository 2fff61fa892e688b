/** Expenses, their clients and products, and the links to banks and the tax portal. */
import type { SceneKey } from '#/core/scenes';
import type { SceneRows } from './sceneRow';

/**
 * The rows hold nothing but `screen`, so each of these scenes slides in and its screen draws its
 * own header. Several keys differ from the names of the screens they load. The key must match
 * SceneKey, and the name after the import must be one that the module exports; the compiler checks
 * both.
 */
export const expenseScenes = {
  costHome: {
    screen: async () => (await import('#/features/expense/home/ExpenseHomeScreen')).ExpenseHomeScreen,
  },
  myCompanyInfoInput: {
    screen: async () =>
      (await import('#/features/expense/settings/ownBusiness/OwnBusinessInfoScreen')).OwnBusinessInfoScreen,
  },
  homeTaxAccountInterlock: {
    // accountHomeTax, at the end of the table, loads a different screen from this same folder.
    screen: async () => (await import('#/features/expense/sources/taxPortal/TaxPortalLinkScreen')).TaxPortalLinkScreen,
  },
  selectStoreList: {
    // The key speaks of a store list, but what loads is the screen for the payroll workplace link.
    screen: async () =>
      (await import('#/features/expense/sources/payrollLink/PayrollWorkplaceLinkScreen')).PayrollWorkplaceLinkScreen,
  },
  portoneAPISync: {
    screen: async () =>
      (await import('#/features/expense/sources/paymentGateway/PaymentGatewayLinkScreen')).PaymentGatewayLinkScreen,
  },
  costProduct: {
    screen: async () => (await import('#/features/expense/partners/lists/CostProductScreen')).CostProductScreen,
  },
  productDetail: {
    screen: async () =>
      (await import('#/features/expense/partners/productDetail/ProductDetailScreen')).ProductDetailScreen,
  },
  addProductWayList: {
    screen: async () =>
      (await import('#/features/expense/partners/ways/AddProductWayListScreen')).AddProductWayListScreen,
  },
  productDirectInput: {
    screen: async () =>
      (await import('#/features/expense/partners/productEditor/ProductDirectInputScreen')).ProductDirectInputScreen,
  },
  costClient: {
    screen: async () => (await import('#/features/expense/partners/lists/CostClientScreen')).CostClientScreen,
  },
  addClientWayList: {
    screen: async () =>
      (await import('#/features/expense/partners/ways/AddClientWayListScreen')).AddClientWayListScreen,
  },
  clientDirectInput: {
    // Entering a client is spread over three scenes from the addClient folder: company here,
    // payment and contacts further down. Each has its own key and module.
    screen: async () =>
      (await import('#/features/expense/partners/addClient/company/ClientDirectInputScreen')).ClientDirectInputScreen,
  },
  clientDetail: {
    screen: async () =>
      (await import('#/features/expense/partners/clientDetail/ClientDetailScreen')).ClientDetailScreen,
  },
  editClientDetail: {
    // Editing is a scene apart from clientDetail, with its own module, so opening a client to view
    // does not call the editor's import.
    screen: async () =>
      (await import('#/features/expense/partners/clientEdit/EditClientDetailScreen')).EditClientDetailScreen,
  },
  clientPaymentDirectInput: {
    screen: async () =>
      (await import('#/features/expense/partners/addClient/payment/ClientPaymentDirectInputScreen'))
        .ClientPaymentDirectInputScreen,
  },
  clientManagerInfoDirectInput: {
    screen: async () =>
      (await import('#/features/expense/partners/addClient/contacts/ClientManagerInfoDirectInputScreen'))
        .ClientManagerInfoDirectInputScreen,
  },
  registerBankInfo: {
    // Linking a bank is spread over three rows: this one loads the choice of institution,
    // registerIdPassword the login and registerList the picking of accounts. The accounts already
    // linked have their own row, accountCard.
    screen: async () =>
      (await import('#/features/expense/sources/institution/FinanceInstitutionSelectScreen'))
        .FinanceInstitutionSelectScreen,
  },
  registerIdPassword: {
    screen: async () => (await import('#/features/expense/sources/financeLogin/FinanceLoginScreen')).FinanceLoginScreen,
  },
  registerList: {
    screen: async () =>
      (await import('#/features/expense/sources/accountPick/FinanceAccountPickScreen')).FinanceAccountPickScreen,
  },
  costStoreInfoSetting: {
    screen: async () => (await import('#/features/expense/settings/ExpenseSettingsScreen')).ExpenseSettingsScreen,
  },
  costManagerList: {
    screen: async () =>
      (await import('#/features/expense/settings/managers/ExpenseManagerListScreen')).ExpenseManagerListScreen,
  },
  costManageAdd: {
    // The key says add, but the screen is one for inviting; it sits beside the manager list in the
    // same folder.
    screen: async () =>
      (await import('#/features/expense/settings/managers/ExpenseManagerInviteScreen')).ExpenseManagerInviteScreen,
  },
  electronicSignature: {
    screen: async () => (await import('#/features/expense/settings/stamp/StampSignatureScreen')).StampSignatureScreen,
  },
  accountCard: {
    screen: async () =>
      (await import('#/features/expense/sources/linkedAccounts/LinkedFinanceAccountsScreen'))
        .LinkedFinanceAccountsScreen,
  },
  accountHomeTax: {
    screen: async () =>
      (await import('#/features/expense/sources/taxPortal/TaxPortalAccountScreen')).TaxPortalAccountScreen,
  },
} satisfies Partial<SceneRows<SceneKey>>;
