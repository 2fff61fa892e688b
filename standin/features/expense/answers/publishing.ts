/** What ends the writing of a document, and what begins its revision. */
import { refuse, type Call } from '../../../endpoint';
import type { Books, Document } from '../books/books';
import { isDay, wallClock } from '../books/dates';
import { addRecurrence, copyDocument, isTaxDocument, issue, plainItem, revise } from '../books/documentRules';
import { draftOf } from '../books/documentViews';
import { documentOf } from './drafts';
import { periodTypes } from './products';
import { forManagers, found, oneOf, wholeNumber } from './workplaceCall';

function checkWhole(books: Books, document: Document): void {
  const { client, trustee, issueType, items } = document;
  if (!client || (issueType === 'CONSIGNMENT' && !trustee)) refuse(4421, '거래처를 선택해주세요.');
  if (items.length === 0 || items.some(({ quantity }) => quantity === 0)) refuse(4422, '품목과 수량을 확인해주세요.');
  if (isTaxDocument(document) && !(books.taxPortal && books.hasCertificate)) {
    refuse(4423, '홈택스 계정 정보와 공동인증서를 등록해주세요.');
  }
}

/** A return or a change of the amount holds only the difference and stands beside its invoice; every other revision takes the invoice's place. */
function replaceRevised(books: Books, revision: Document): void {
  if (!revision.revises || ['Return', 'Change'].includes(revision.revises.reason) || revision.state !== 'writing')
    return;
  const invoice = found(books.documents, 'documentId', revision.revises.documentId, '서류');
  invoice.isVoid = true;
  revision.paidDate = invoice.paidDate;
}

function settleBankEntry(books: Books, document: Document): void {
  const entry = books.bankEntries.find((one) => one.depositWithdrawalHistoryId === document.bankEntryId);
  if (!entry) return;
  entry.isClassified = true;
  document.paidDate = entry.transactionDate.slice(0, 10);
}

/** Nothing is known to keep an invoice from being issued or revised twice: the tax portal then has two. */
function documentToIssue(books: Books, call: Call): Document {
  const document = documentOf(books, call);
  return document.approvalNum ? copyDocument(books, document, document.documentType) : document;
}

function publish(books: Books, call: Call): void {
  const document = documentToIssue(books, call);
  const { issueDate, firstIssueDate, isRoutine, sameIssueType } = call.body;
  if (!isDay(issueDate)) refuse(4402, '발행일 항목을 확인해주세요.');
  checkWhole(books, document);
  replaceRevised(books, document);
  settleBankEntry(books, document);

  const withSalesInvoice = sameIssueType === 'SalesInvoice';
  if (withSalesInvoice && document.state === 'writing') issue(copyDocument(books, document, 'SalesInvoice'), issueDate);
  Object.assign(issue(document, issueDate), { firstIssueDate, isRoutine: false });
  books.recurrences = books.recurrences.filter(({ documentId }) => documentId !== document.documentId);
  if (isRoutine) addRecurrence(books, document, withSalesInvoice);
}

function saveFixedCost(books: Books, call: Call): void {
  const cost = documentOf(books, call);
  const { itemName, amount, periodType, chargeDate } = call.body;
  const chargeTime = Date.parse(chargeDate);
  if (cost.documentType !== 'FixedCost') refuse(4402, '서류 종류 항목을 확인해주세요.');
  if (!cost.client) refuse(4421, '거래처를 선택해주세요.');
  if (Number.isNaN(chargeTime)) refuse(4402, '청구일 항목을 확인해주세요.');
  Object.assign(cost, {
    items: [plainItem(books, String(itemName ?? ''), wholeNumber(amount, '금액'))],
    periodType: periodType ? oneOf(periodTypes, periodType, '반복주기') : null,
    isRoutine: Boolean(periodType),
  });
  const { postedDate } = cost;
  // It counts from its day on without anybody's doing, so it is never merely planned.
  issue(cost, wallClock(chargeTime).slice(0, 10)).state = 'issued';
  // Its first day may be long ago, and comes with each correction.
  if (cost.isRoutine) cost.postedDate = postedDate;
}

const reasons = ['Mistake', 'Duplicate', 'Change', 'Canceled', 'Return', 'AfterCreated'] as const;

function beginRevision(books: Books, call: Call) {
  const invoice = documentOf(books, call);
  if (!invoice.approvalNum || !isTaxDocument(invoice)) refuse(4425, '국세청에 전송된 서류만 수정 발행할 수 있습니다.');
  return draftOf(revise(books, invoice, oneOf(reasons, call.body.editReason, '수정 사유')));
}

export const publishingEndpoints = [
  forManagers('POST', '/documents/:id/publish', publish),
  forManagers('POST', '/documents/:id/fixed-cost', saveFixedCost),
  forManagers('POST', '/documents/:id/publish-revision', beginRevision),
];
