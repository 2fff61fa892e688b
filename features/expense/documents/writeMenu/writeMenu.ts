/** What can be written, and how each begins. */
import type { OwnScene } from '#/core/ownScene';
import { openScene } from '#/core/scenes';
import { postWriteDocument } from '../../service/drafts';
import type { DocumentKind } from '../documentValues';
import { draftIn } from '../wizard/wizardScenes';
import { checkWriteDocumentPermission } from '../writePermission';

/**
 * The menu's own scene, passed on as the place to return to.
 */
const route = 'costWriteDocuments';

/** The tag of what goes through the national tax portal. */
export const taxPortalTag = 1;

/**
 * The key selects the entry in beginnings, so it must stay the same when rows are reordered. The
 * constant assertion keeps keys and image names literal, which lets the compiler check them
 * against beginnings and the assets.
 */
export const menuRows = [
  { key: 0, image: 'taxInvoice', title: '전자세금계산서', tag: taxPortalTag },
  { key: 1, image: 'taxInvoiceEdit', title: '(수정)세금계산서', tag: taxPortalTag },
  { key: 2, image: 'routine', title: '세금계산서 정기발행', tag: taxPortalTag },
  { key: 4, image: 'fixedCost', title: '고정비 지출항목', tag: 0 },
  { key: 5, image: 'salesInvoice', title: '거래명세서', tag: 0 },
  { key: 6, image: 'estimate', title: '견적서', tag: 0 },
] as const;

/**
 * Each call has the server create a draft, and draftIn insists on a document id in the reply,
 * since the wizard's steps refer to the draft by it.
 */
const newDraft = async (documentType: DocumentKind) => draftIn(await postWriteDocument({ documentType }));

async function openWizard(menu: OwnScene, kind: DocumentKind, options?: { isRoutine: true }): Promise<void> {
  const documentInfo = await newDraft(kind);
  // The user may have left while the draft was being created; the wizard must not then open over
  // another scene. Without options the spread adds nothing to the properties.
  if (menu.isOnTop()) openScene('taxBillFirstProcess', { route, documentInfo, ...options });
}

async function openFixedCost(menu: OwnScene): Promise<void> {
  const documentInfo = await newDraft('FixedCost');
  // A fixed cost skips the first step and enters the wizard at the second, with the flag that
  // tells that step so.
  if (menu.isOnTop()) openScene('taxBillSecondProcess', { route, documentInfo, isFixedCost: true });
}

// The menu has no rows for the cash receipt (3), the simple invoice (7) and the paper invoice (8) yet.
const beginnings = {
  0: (menu: OwnScene) => openWizard(menu, 'TaxInvoice'),
  1: () => openScene('editTaxBillFirstProcess'),
  // The same document type as row 0; only the routine flag sets the two apart.
  2: (menu: OwnScene) => openWizard(menu, 'TaxInvoice', { isRoutine: true }),
  3: (menu: OwnScene) => openWizard(menu, 'CashReceipt'),
  4: openFixedCost,
  5: (menu: OwnScene) => openWizard(menu, 'SalesInvoice'),
  6: (menu: OwnScene) => openWizard(menu, 'Estimate'),
  7: () => newDraft('SimpleInvoice'),
  8: () => openScene('paperReceipt'),
};

interface MenuRow {
  key: keyof typeof beginnings;
  title: string;
  tag: number;
}

export async function beginWriting({ key, title, tag }: MenuRow, menu: OwnScene): Promise<void> {
  // Both false and undefined stop here, so no draft is created unless the check has passed. A
  // title such as 거래명세서, with tag 0, goes straight on to its beginning.
  if (tag === taxPortalTag && !(await checkWriteDocumentPermission(title, route, 'document', menu))) return;
  await beginnings[key](menu);
}
