/** Tax invoices and the classifying of expenses. */
import type { SceneKey } from '#/core/scenes';
import type { SceneRows } from './sceneRow';

export const documentsScenes = {
  matchingDoc: {},
  unclassifiedHistory: {},
  closedBusinessConfirm: {},
  costProcessDetail: {},
  processDetail: {},
  costWriteDocuments: {},
  taxBillFirstProcess: {},
  taxBillSecondProcess: {},
  taxBillThirdProcess: {},
  taxBillFourthProcess: {},
  taxBillFifthProcess: {},
  taxBillSixthProcess: {},
  editTaxBillFirstProcess: {},
  editTaxBillSecondProcess: {},
  paperReceipt: {},
  fixedCostProcess: {},
} satisfies Partial<SceneRows<SceneKey>>;
