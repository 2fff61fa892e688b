/** Tax invoices and the classifying of expenses. */
import type { SceneKey } from '#/core/scenes';
import type { SceneRows } from './sceneRow';

/**
 * No row here has a `bar` or `isModal`, so these scenes slide in from the right and the screens
 * draw their own headers. That is also why no titles or strings are imported and plain `.ts` is
 * enough: a button in a bar would be JSX and need `.tsx`.
 */
export const documentsScenes = {
  matchingDoc: {
    screen: async () => (await import('#/features/expense/documents/matching/MatchingDocScreen')).MatchingDocScreen,
  },
  unclassifiedHistory: {
    screen: async () =>
      (await import('#/features/expense/documents/unclassified/UnclassifiedHistoryScreen')).UnclassifiedHistoryScreen,
  },
  closedBusinessConfirm: {
    screen: async () =>
      (await import('#/features/expense/documents/processTabs/ClosedBusinessConfirmScreen'))
        .ClosedBusinessConfirmScreen,
  },
  costProcessDetail: {
    screen: async () =>
      (await import('#/features/expense/documents/processTabs/CostProcessDetailScreen')).CostProcessDetailScreen,
  },
  processDetail: {
    // Not the same screen as costProcessDetail above, in spite of the similar names: that one
    // comes from processTabs, this one from detail.
    screen: async () => (await import('#/features/expense/documents/detail/ProcessDetailScreen')).ProcessDetailScreen,
  },
  costWriteDocuments: {
    screen: async () =>
      (await import('#/features/expense/documents/writeMenu/CostWriteDocumentsScreen')).CostWriteDocumentsScreen,
  },
  taxBillFirstProcess: {
    // The six taxBill rows number the steps of one wizard, and the folders tell them apart: types,
    // client, products, quantities, preview, issue. Each step is a scene with its own import, so
    // calling the first `screen` does not call the imports of the later ones.
    screen: async () =>
      (await import('#/features/expense/documents/wizard/types/TaxBillFirstProcessScreen')).TaxBillFirstProcessScreen,
  },
  taxBillSecondProcess: {
    screen: async () =>
      (await import('#/features/expense/documents/wizard/client/TaxBillSecondProcessScreen'))
        .TaxBillSecondProcessScreen,
  },
  taxBillThirdProcess: {
    screen: async () =>
      (await import('#/features/expense/documents/wizard/products/TaxBillThirdProcessScreen'))
        .TaxBillThirdProcessScreen,
  },
  taxBillFourthProcess: {
    screen: async () =>
      (await import('#/features/expense/documents/wizard/quantities/TaxBillFourthProcessScreen'))
        .TaxBillFourthProcessScreen,
  },
  taxBillFifthProcess: {
    screen: async () =>
      (await import('#/features/expense/documents/wizard/preview/TaxBillFifthProcessScreen')).TaxBillFifthProcessScreen,
  },
  taxBillSixthProcess: {
    screen: async () =>
      (await import('#/features/expense/documents/wizard/issue/TaxBillSixthProcessScreen')).TaxBillSixthProcessScreen,
  },
  editTaxBillFirstProcess: {
    // Revising has its own pair of rows, invoice and then reason, and shares no screen with the
    // six steps above.
    screen: async () =>
      (await import('#/features/expense/documents/revision/invoice/EditTaxBillFirstProcessScreen'))
        .EditTaxBillFirstProcessScreen,
  },
  editTaxBillSecondProcess: {
    screen: async () =>
      (await import('#/features/expense/documents/revision/reason/EditTaxBillSecondProcessScreen'))
        .EditTaxBillSecondProcessScreen,
  },
  paperReceipt: {
    screen: async () =>
      (await import('#/features/expense/documents/paperReceipt/PaperReceiptScreen')).PaperReceiptScreen,
  },
  fixedCostProcess: {
    screen: async () =>
      (await import('#/features/expense/documents/fixedCost/FixedCostProcessScreen')).FixedCostProcessScreen,
  },
} satisfies Partial<SceneRows<SceneKey>>;
