/** What a document comes to, where it stands, and what happens when it is issued. */
import type { ListedDocumentKind } from '#/features/expense/documents/documentValues';
import type { DocumentProcessInfo } from '#/features/expense/service/documents';
import type { DocumentTotals } from '#/features/expense/service/drafts';
import type { ProductRecord } from '#/features/expense/service/products';
import { sum } from '../../../data/sum';
import { nextId, type Books, type Document, type Item } from './books';
import { today } from './dates';

export const isTaxInvoice = ({ documentType }: Document) =>
  documentType === 'TaxInvoice' || documentType === 'ModifiedTaxInvoice';
/** It goes to the tax portal, and money is due for it. */
export const isTaxDocument = (document: Document) => isTaxInvoice(document) || document.documentType === 'CashReceipt';

/**
 * A document that revises nothing falls back to an empty reason, which is not in the list, so its
 * amounts keep their sign.
 */
const takesBack = ({ revises }: Document) => ['Duplicate', 'Canceled', 'Return'].includes(revises?.reason ?? '');

/** Tax is cut to whole won, line by line. */
export function amountsOf(document: Document, { unitPrice, quantity }: Item) {
  // Prices and quantities stay positive in the items, and the sign is applied only here. Two
  // pieces at 15,000 in a cancelling revision give a supply of -30,000 and a tax of -3,000.
  const supply = unitPrice * quantity * (takesBack(document) ? -1 : 1);
  // Cutting towards zero keeps a reversal equal to its original: 1,005 gives 100 and -1,005 gives
  // -100, where rounding down would give -101 and leave one won over. Any tax type but VAT has no
  // tax.
  return { supply, tax: document.taxType === 'VAT' ? Math.trunc(supply / 10) : 0 };
}

/**
 * Adds up tax that is already cut on each line. Two lines of 1,005 come to 200, not the 201 that a
 * tenth of their sum would give, so work from this total and not from the supply.
 */
export function totalsOf(document: Document): DocumentTotals {
  const amounts = document.items.map((item) => amountsOf(document, item));
  const totalSupplyAmount = sum(amounts.map(({ supply }) => supply));
  const totalTaxAmount = sum(amounts.map(({ tax }) => tax));
  return { totalSupplyAmount, totalTaxAmount, totalAmount: totalSupplyAmount + totalTaxAmount };
}

export const totalOf = (document: Document) => totalsOf(document).totalAmount;

/**
 * Planned documents and drafts do not count yet, and voided ones no longer do, though their state
 * stays issued.
 */
export const counts = (document: Document) => document.state === 'issued' && !document.isVoid;

/**
 * The test on the total leaves out documents that come to zero and reversals, whose total is
 * negative: nobody owes money on them.
 */
export const awaitsPayment = (document: Document) =>
  counts(document) && isTaxDocument(document) && !document.paidDate && totalOf(document) > 0;

/** A receipt says that the money has come, so it is complete even before a bank entry is matched with it. */
export function isComplete(document: Document): boolean {
  if (document.state !== 'issued') return false;
  // A routine fixed cost comes round again, so it is never finished. This has to be settled first,
  // because a fixed cost is no tax document and the last line would call it complete.
  if (document.documentType === 'FixedCost') return !document.isRoutine;
  // Documents that await no payment are complete once issued. That covers estimates and
  // statements, and voided invoices too, since counts turns those away.
  return !awaitsPayment(document) || document.purposeType === 'RECEIPT';
}

export function processOf(document: Document): DocumentProcessInfo {
  const { state, createdDate, paidDate } = document;
  // A planned document already has an issueDate, the day it waits for, so the state decides
  // whether the step is done.
  const issued = state === 'issued' ? document.issueDate : null;
  const processes = [
    { processSeq: 100, title: '작성', completeDate: state === 'writing' ? null : createdDate },
    { processSeq: 200, title: '발급(예정)', completeDate: issued },
  ];
  if (isTaxDocument(document)) {
    const title = document.issueType === 'PURCHASE' ? '출금확인' : '입금확인';
    processes.push(
      { processSeq: 300, title: '국세청 전송', completeDate: issued },
      { processSeq: 400, title, completeDate: paidDate },
    );
  }
  // The current step is the first one without a date, so the steps must stay in order. An issued
  // but unpaid tax invoice stands at 400 and a planned one at 200. When all are dated, the last
  // step is given.
  const current = processes.find(({ completeDate }) => !completeDate) ?? processes.at(-1)!;
  return { currentProcess: current.processSeq, processes };
}

export function addDocument(books: Books, documentType: ListedDocumentKind, known: Partial<Document> = {}): Document {
  // A given postedDate also becomes the createdDate, unless known carries one of its own.
  const day = known.postedDate ?? today();
  const document: Document = {
    state: 'writing',
    issueType: null,
    taxType: null,
    purposeType: null,
    client: null,
    trustee: null,
    items: [],
    createdDate: day,
    postedDate: day,
    issueDate: null,
    firstIssueDate: null,
    paidDate: null,
    isRoutine: false,
    periodType: null,
    serialNum: null,
    approvalNum: null,
    ...known,
    documentType,
    documentId: nextId(books, 'document'),
  };
  books.documents.push(document);
  return document;
}

/** A new draft with the parties and the lines of another document. */
export function copyDocument(books: Books, source: Document, documentType: ListedDocumentKind): Document {
  const { issueType, taxType, purposeType, client, trustee } = source;
  // Lines get ids of their own, so the copy's lines can be told from the source's. The copying is
  // shallow: a line's plan, and the client and trustee below, are the same objects in both
  // documents. State, dates and approval number are not taken over.
  const items = source.items.map((item) => ({ ...item, documentItemId: nextId(books, 'other') }));
  return addDocument(books, documentType, { issueType, taxType, purposeType, client, trustee, items });
}

/** A line that no product of the catalogue stands behind. */
export function plainItem(books: Books, productName: string, unitPrice: number): Item {
  return {
    documentItemId: nextId(books, 'other'),
    productId: null,
    productName,
    description: '',
    unit: '',
    manufacturer: '',
    productImage: null,
    unitPrice,
    quantity: 1,
    note: null,
    plan: null,
  };
}

/**
 * Builds on plainItem, which draws the line's id, and lays the product's details over it. The
 * product's note becomes the line's description, while the line's own note stays null.
 */
export function itemOf(books: Books, product: ProductRecord, quantity = 1): Item {
  const { productId, productName, amount, note, unit, manufacturer = '', productImage, recurringPlan } = product;
  const line = plainItem(books, productName, amount);
  return { ...line, productId, description: note, unit, manufacturer, productImage, quantity, plan: recurringPlan };
}

/** Issues the document on that day, or plans it when the day is still to come. */
export function issue(document: Document, day: string): Document {
  // Days are YYYY-MM-DD texts, so comparing them as strings puts them in order. Today itself
  // counts as due. Calling this again with the same day once it has come turns a planned document
  // into an issued one.
  const isDue = day <= today();
  document.state = isDue ? 'issued' : 'planned';
  document.issueDate = day;
  // A planned document is posted today and keeps the coming day only in issueDate; issuing it
  // later moves the posted date to that day.
  document.postedDate = isDue ? day : today();
  const digits = day.replaceAll('-', '');
  const number = String(document.documentId).padStart(8, '0');
  // Numbers are given only on real issue, never on planning. Document 42 issued on 2024-03-05 gets
  // the serial number 202403-00042 and, if it is a tax document, the approval number
  // 20240305-41000000-00000042.
  if (isDue && document.documentType !== 'FixedCost') document.serialNum = `${digits.slice(0, 6)}-${number.slice(3)}`;
  if (isDue && isTaxDocument(document)) document.approvalNum = `${digits}-41000000-${number}`;
  return document;
}

export function addRecurrence(books: Books, document: Document, withSalesInvoice: boolean) {
  document.isRoutine = true;
  // A period chosen earlier is kept; only a document without one becomes monthly.
  document.periodType ??= 'MONTHLY';
  const recurrence = {
    recurringDocumentId: nextId(books, 'recurrence'),
    documentId: document.documentId,
    withSalesInvoice,
    periodEndDate: null,
    pause: false,
  };
  books.recurrences.push(recurrence);
}

/** Begins a revision. One that only takes the invoice back needs no more writing and is issued at once. */
export function revise(books: Books, invoice: Document, reason: NonNullable<Document['revises']>['reason']): Document {
  const revision = copyDocument(books, invoice, 'ModifiedTaxInvoice');
  // The invoice's approval number is copied now, so the revision can show it without looking the
  // invoice up. The reason also drives amountsOf, which gives the revision negative amounts for
  // the reasons that take an invoice back.
  revision.revises = { documentId: invoice.documentId, approvalNum: invoice.approvalNum, reason };
  // ZERO makes amountsOf give no tax on the same lines: a supply of 30,000 keeps its amount and
  // loses its 3,000 of tax.
  if (reason === 'AfterCreated') revision.taxType = 'ZERO';
  if (reason === 'Duplicate' || reason === 'Canceled') {
    // Both sides are voided together, so neither awaits payment or enters the figures. A Return is
    // not voided: it stays a draft, and once issued its negative amounts are set against the
    // invoice, which still counts.
    invoice.isVoid = revision.isVoid = true;
    issue(revision, today());
  }
  return revision;
}
