/** The lists of documents, a document's detail and its page, and those that are issued again by themselves. */
import type { DocumentListItem, RecurringDocumentRecord } from '#/features/expense/service/documents';
import { FileReply, signed, unsigned, type Call } from '../../../endpoint';
import type { Books, Document, Recurrence } from '../books/books';
import { documentPage, documentPdf } from '../books/documentPage';
import { counts, isComplete, isTaxInvoice, totalOf, totalsOf } from '../books/documentRules';
import { detailOf, draftOf, listItemOf, periodValueOf, revisableItemOf } from '../books/documentViews';
import { documentOf } from './drafts';
import {
  booksOf,
  forManagers,
  forMembers,
  found,
  isClientFound,
  keywordOf,
  pageOf,
  rowsAfter,
  workplacePath,
} from './workplaceCall';

/**
 * Negative when `one` comes first. Documents posted on the same day are ordered by id, the higher
 * first, so no two share a place and a cursor has one clear position.
 */
const newestFirst = (one: Document, other: Document) =>
  other.postedDate.localeCompare(one.postedDate) || other.documentId - one.documentId;

/** The page that the call's filters and cursor ask for, out of the documents that belong on the list. */
export function documentsAskedFor(
  books: Books,
  call: Call,
  belongs: (document: Document) => boolean,
  itemOf: (document: Document) => Partial<DocumentListItem> = listItemOf,
) {
  const { status, startDate, endDate, documentType, documentTypes, indexId } = Object.fromEntries(call.query);
  // The kind may come under either name; where both are filled in, `documentType` wins.
  const kind = documentType || documentTypes;
  // Looked for among all documents, not only the fitting ones, so paging goes on even when the
  // cursor's document no longer passes the filters. If it is gone altogether, lower ids are taken
  // as what follows.
  const cursor = books.documents.find(({ documentId }) => documentId === Number(indexId));
  // An absent or empty filter lets everything through. Any status other than `complete` asks for
  // the incomplete ones, and both dates belong to the range. After a cursor with id 7, a document
  // of the same day with id 5 follows (5 - 7 is negative), while id 9 was on an earlier page.
  const fitting = books.documents.filter(
    (document) =>
      belongs(document) &&
      (!status || isComplete(document) === (status === 'complete')) &&
      (!startDate || document.postedDate >= startDate) &&
      (!endDate || document.postedDate <= endDate) &&
      (!kind || document.documentType === kind) &&
      (!indexId || (cursor ? newestFirst(cursor, document) < 0 : document.documentId < Number(indexId))) &&
      isClientFound(document.client, keywordOf(call)),
  );
  // `filter` has made a new array, so sorting it in place leaves the order of the books alone.
  const { content, last } = pageOf(fitting.sort(newestFirst));
  return { content: content.map(itemOf), last };
}

/**
 * Narrows the list to sales tax invoices that count and have a total above zero.
 */
const isRevisable = (document: Document) =>
  isTaxInvoice(document) && counts(document) && document.issueType === 'REVENUE' && totalOf(document) > 0;

/**
 * Joins a recurrence with the document it repeats, which must therefore still be in the books. The
 * recurrence's own fields are spread last and win over those of the draft. The registration number
 * gets its dashes here: `5552300654` becomes `555-23-00654`.
 */
function recurringRow(books: Books, recurrence: Recurrence): RecurringDocumentRecord {
  const { withSalesInvoice, ...own } = recurrence;
  const document = found(books.documents, 'documentId', recurrence.documentId, '서류');
  return {
    ...(draftOf(document) as Omit<RecurringDocumentRecord, 'recurringDocumentId'>),
    ...totalsOf(document),
    ...own,
    companyName: document.client?.companyName,
    registrationNumber: document.client?.bizNumber.registrationNumber.replace(/^(\d{3})(\d{2})/, '$1-$2-'),
    relatedPublishDocument: withSalesInvoice ? '거래명세서' : null,
    periodValue: periodValueOf(document),
    periodStartDate: document.issueDate ?? undefined,
  };
}

const recurrenceOf = (books: Books, { ids }: Call) =>
  found(books.recurrences, 'recurringDocumentId', ids.id, '자동 발행');

/**
 * The same address serves two lists: with `hometaxSend=true` only the documents that can be
 * revised, in a row shape of their own, and otherwise all of them.
 */
export const documentEndpoints = [
  forMembers('GET', '/documents', (books, call) =>
    call.query.get('hometaxSend') === 'true'
      ? documentsAskedFor(books, call, isRevisable, revisableItemOf)
      : documentsAskedFor(books, call, () => true),
  ),
  forMembers('GET', '/documents/:id/detail', (books, call) => detailOf(books, documentOf(books, call))),
  signed('GET', `${workplacePath}/documents/:id/html`, (call) => {
    // This endpoint is made with `signed` rather than `forMembers`, so it has to fetch the books
    // itself.
    const books = booksOf(call);
    return new FileReply('text/html;charset=UTF-8', documentPage(books, documentOf(books, call)));
  }),
  unsigned(
    'GET',
    `${workplacePath}/documents/:id/pdf`,
    (call) => new FileReply('application/pdf', documentPdf(documentOf(booksOf(call), call))),
  ),

  forMembers('GET', '/recurring-documents', (books, { query }) => {
    const rows = rowsAfter(books.recurrences, 'recurringDocumentId', query.get('recurringDocumentId'));
    // A size that is missing, 0 or not a number is passed on as undefined, which leaves the length
    // of the page to `pageOf`.
    const { content, last } = pageOf(rows, Number(query.get('size')) || undefined);
    return { content: content.map((recurrence) => recurringRow(books, recurrence)), last };
  }),
  forManagers('POST', '/recurring-documents/:id/play', (books, call) => {
    // Anything but `true` pauses the recurrence, a missing `play` included.
    recurrenceOf(books, call).pause = call.query.get('play') !== 'true';
  }),
  forManagers('DELETE', '/recurring-documents/:id', (books, call) => {
    // Looked up before it is removed, since its `documentId` is still needed. The document itself
    // stays in the books and only loses its mark as a routine one.
    const recurrence = recurrenceOf(books, call);
    books.recurrences = books.recurrences.filter((other) => other !== recurrence);
    found(books.documents, 'documentId', recurrence.documentId, '서류').isRoutine = false;
  }),
];
