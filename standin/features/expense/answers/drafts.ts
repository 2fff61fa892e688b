/** The steps by which a document is written. */
import type {
  DocumentClientItem,
  DocumentClientPage,
  DocumentItemChange,
  DocumentPreview,
  DocumentProductChoice,
  DocumentProductPage,
} from '#/features/expense/service/drafts';
import type { ProductRecord } from '#/features/expense/service/products';
import { refuse, type Call } from '../../../endpoint';
import type { Books, Client, Document } from '../books/books';
import { addDocument, itemOf } from '../books/documentRules';
import { draftOf, itemsOf } from '../books/documentViews';
import { clientsAskedFor, clientWithId } from './clients';
import { productsAskedFor, productWithId, taxTypes } from './products';
import { forManagers, forMembers, found, keywordOf, oneOf, pageOf, wholeNumber } from './workplaceCall';

/**
 * Answers the calls that create, read, change and delete a document while it is being written. The
 * handlers find their document by the id in the path. Those that change it go through
 * changeableDocument, which refuses with 4420 once approvalNum is set. Changes are made in place
 * on the record held in the books, and draftOf or itemsOf then shapes the reply from that same
 * record. The client and product pickers only read: they pair a searched page with what the
 * document already holds.
 */
export const documentOf = (books: Books, { ids }: Call) => found(books.documents, 'documentId', ids.id, '서류');

/** What the tax portal has can only be revised. */
export function changeableDocument(books: Books, call: Call): Document {
  const document = documentOf(books, call);
  return document.approvalNum ? refuse(4420, '이미 발행된 서류입니다.') : document;
}

const kinds = ['TaxInvoice', 'SalesInvoice', 'SimpleInvoice', 'CashReceipt', 'Estimate', 'FixedCost'] as const;

function create(books: Books, { body }: Call) {
  const kind = oneOf(kinds, body.documentType, '서류 종류');
  if (kind === 'FixedCost') {
    // This returns before any bank entry is looked up, so a fixed cost started here gets no
    // bankEntryId.
    return addDocument(books, kind, { issueType: 'PURCHASE', taxType: 'FREE', periodType: 'MONTHLY' });
  }
  if (!body.depositWithdrawalHistoryId) return addDocument(books, kind);
  const entry = found(books.bankEntries, 'depositWithdrawalHistoryId', body.depositWithdrawalHistoryId, '입출금');
  // A DEPOSIT entry starts the document as REVENUE, and any other type as PURCHASE. The stored
  // bankEntryId is what publishing later uses to mark the entry as classified and to take the paid
  // date from it.
  return addDocument(books, kind, {
    issueType: entry.type === 'DEPOSIT' ? 'REVENUE' : 'PURCHASE',
    purposeType: 'RECEIPT',
    bankEntryId: entry.depositWithdrawalHistoryId,
  });
}

/** A product that was chosen before keeps its quantity and its note. */
function chooseProducts(books: Books, document: Document, productIds: readonly number[]): void {
  // The result follows the order of productIds, and items whose product is not listed fall away.
  // With items for products 3 and 5, the ids [5, 8] give the old item of 5 and then a new one for
  // 8. The document's own items are searched first, so a chosen product stays even after it has
  // left the catalogue. An unknown id is refused before the assignment, which leaves the old items
  // in place.
  document.items = productIds.map(
    (id) => document.items.find(({ productId }) => productId === id) ?? itemOf(books, productWithId(books, id)),
  );
  // The first item with a plan sets the period. Without such an item the period stays as it was.
  document.periodType = document.items.find(({ plan }) => plan)?.plan?.planCycle ?? document.periodType;
}

/**
 * Only the fields that the body carries are touched. An undefined one means "leave as it is".
 */
function change(books: Books, call: Call) {
  const document = changeableDocument(books, call);
  const { issueType, taxType, purposeType, contractorId, trusteeId, productIds } = call.body;
  if (issueType !== undefined) {
    // The three fields travel together: whoever sends issueType must send a valid taxType too, and
    // a missing purposeType becomes null. All checks run before Object.assign, so a refusal leaves
    // the three as they were.
    Object.assign(document, {
      issueType: oneOf(['REVENUE', 'PURCHASE', 'CONSIGNMENT'], issueType, '발급형태'),
      taxType: oneOf(taxTypes, taxType, '과세종류'),
      purposeType: purposeType ? oneOf(['RECEIPT', 'CHARGE'], purposeType, '청구/영수') : null,
    });
    // This must come before the trusteeId step, which may set a trustee from the same call.
    if (issueType !== 'CONSIGNMENT') document.trustee = null;
  }
  // A copy is stored, so a field later reassigned on the client's record does not change the
  // document. Nested objects such as bizNumber are still shared with that record.
  if (contractorId !== undefined) document.client = { ...clientWithId(books, contractorId) };
  if (trusteeId !== undefined) document.trustee = { ...clientWithId(books, trusteeId) };
  if (productIds !== undefined) chooseProducts(books, document, productIds);
  return draftOf(document);
}

function clientRow({ companyId, companyName, ownerName, bizNumber, managerList }: Client): DocumentClientItem {
  const { registrationNumber } = bizNumber;
  const managerInfo = managerList.map(({ managerName }) => ({ managerName }));
  return {
    companyId,
    companyRegNum: registrationNumber,
    companyInfo: { companyName, registrationNumber, ownerName, managerInfo },
  };
}

// The app puts what is chosen in front of the list, so only a search finds it among the others.

function clientPage(books: Books, call: Call): DocumentClientPage {
  const { client } = documentOf(books, call);
  const others = clientsAskedFor(books, call).filter(
    ({ companyId }) => keywordOf(call) || companyId !== client?.companyId,
  );
  return { findCompanies: pageOf(others).content.map(clientRow), selectedCompany: client && clientRow(client) };
}

function productRow(product: ProductRecord): DocumentProductChoice {
  const { productId, productName, note, amount, unit, manufacturer = '', productImage, recurringPlan } = product;
  const isRecurring = Boolean(recurringPlan);
  return { productId, productName, description: note, price: amount, unit, manufacturer, productImage, isRecurring };
}

function productPage(books: Books, call: Call): DocumentProductPage {
  const chosenIds = documentOf(books, call).items.map(({ productId }) => productId);
  const wanted = call.query.get('taxType');
  // Without a taxType in the query every tax type fits. The filter applies to this list only, so
  // chosen products are returned whatever their tax type.
  const others = productsAskedFor(books, call).filter(
    ({ productId, taxType }) => (!wanted || taxType === wanted) && (keywordOf(call) || !chosenIds.includes(productId)),
  );
  // This keeps the order of the document's items and drops ids that the catalogue no longer has.
  const chosen = chosenIds.flatMap((id) => books.products.filter(({ productId }) => productId === id));
  return { findProducts: pageOf(others).content.map(productRow), selectedProducts: chosen.map(productRow) };
}

function changeItems(books: Books, call: Call) {
  const document = changeableDocument(books, call);
  for (const { documentItemId, quantity, note } of call.body.documentItems as DocumentItemChange[]) {
    const item = found(document.items, 'documentItemId', documentItemId, '품목');
    // A quantity of 0 is accepted while writing. Publishing refuses it with 4422.
    if (quantity !== undefined) item.quantity = wholeNumber(quantity, '수량');
    if (note !== undefined) item.note = note;
  }
  return itemsOf(document);
}

function preview(books: Books, call: Call): Omit<DocumentPreview, 'documentType'> {
  const document = documentOf(books, call);
  const { documentType: _kind, ...draft } = draftOf(document);
  // The total is taken out because the preview's reply does not carry it. The rest is spread after
  // the draft, so these values win where both have the same key.
  const { totalSupplyAmount: _supply, ...items } = itemsOf(document);
  const plan = document.items.find((item) => item.plan)?.plan;
  return {
    ...draft,
    ...items,
    supplierCompanyName: books.business?.storeName ?? call.world.stores[books.storeId]!.store_name,
    contractorCompanyName: document.client?.companyName ?? '',
    createdDate: document.createdDate,
    recurringInfo: plan ? { planName: plan.planName } : null,
  };
}

export const draftEndpoints = [
  forManagers('POST', '/documents', (books, call) => draftOf(create(books, call))),
  forMembers('GET', '/documents/:id', (books, call) => draftOf(documentOf(books, call))),
  forManagers('PATCH', '/documents/:id', change),
  forManagers('DELETE', '/documents/:id', (books, call) => {
    const document = changeableDocument(books, call);
    books.documents = books.documents.filter((other) => other !== document);
    // Recurrences point to their document by id, so they have to go with it.
    books.recurrences = books.recurrences.filter(({ documentId }) => documentId !== document.documentId);
  }),
  forMembers('GET', '/documents/:id/companies', clientPage),
  forMembers('GET', '/documents/:id/products', productPage),
  forMembers('GET', '/documents/:id/items', (books, call) => itemsOf(documentOf(books, call))),
  forManagers('PATCH', '/documents/:id/items', changeItems),
  forMembers('GET', '/documents/:id/preview', preview),
];
