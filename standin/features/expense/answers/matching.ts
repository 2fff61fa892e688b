/** Bank entries that belong to no document, documents that wait for one, and the bringing together of the two. */
import { refuse, type Call } from '../../../endpoint';
import type { BankEntry, Books } from '../books/books';
import { awaitsPayment } from '../books/documentRules';
import { documentsAskedFor } from './documents';
import { contains, forManagers, forMembers, found, keywordOf, pageOf, rowsAfter } from './workplaceCall';

/**
 * Lists the bank entries and documents that still wait for each other, and joins them. Every
 * change goes through idsOf, which refuses a missing or empty list with 4430, and the ids are then
 * looked up in the books. Matching dates the documents and marks the entries, while the
 * mapping-status call marks entries without naming a document. Setting isClassified is what takes
 * an entry off the unclassified list.
 */
const idsOf = (ids: unknown): unknown[] =>
  Array.isArray(ids) && ids.length > 0 ? ids : refuse(4430, '내역을 선택해주세요.');

// Nothing is known to keep an entry or a document from being matched twice.

const entriesOf = (books: Books, { body }: Call): BankEntry[] =>
  idsOf(body.depositWithdrawalHistoryIds).map((id) =>
    found(books.bankEntries, 'depositWithdrawalHistoryId', id, '입출금'),
  );

function match(books: Books, call: Call): void {
  const entries = entriesOf(books, call);
  // Both lists are looked up before the first write, so an unknown id leaves everything unchanged.
  const documents = idsOf(call.body.documentIds).map((id) => found(books.documents, 'documentId', id, '서류'));
  // Days written year first sort as text in order of time, so the last one is the latest payment.
  // idsOf has ruled out an empty list, so there is always a last one.
  const lastPayment = entries.map(({ transactionDate }) => transactionDate.slice(0, 10)).sort();
  for (const document of documents) document.paidDate = lastPayment.at(-1)!;
  for (const entry of entries) entry.isClassified = true;
}

function unclassifiedEntries(books: Books, call: Call) {
  const fitting = books.bankEntries.filter(
    ({ isClassified, transactionName }) => !isClassified && contains(transactionName, keywordOf(call)),
  );
  // One page is sent at a time. The app passes the last id it has as indexId to get older entries.
  const { content } = pageOf(rowsAfter(fitting, 'depositWithdrawalHistoryId', call.query.get('indexId')));
  return content.map(({ isClassified: _isClassified, ...entry }) => entry);
}

export const matchingEndpoints = [
  forMembers('GET', '/verification/receivable-histories', unclassifiedEntries),
  forMembers(
    'GET',
    '/verification/unclassified-deposit',
    (books, call) => documentsAskedFor(books, call, awaitsPayment).content,
  ),
  forManagers('POST', '/documents/document-deposit-mapping', match),
  forManagers('PUT', '/deposit-withdrawal-history/mapping-status', (books, call) => {
    for (const entry of entriesOf(books, call)) entry.isClassified = true;
  }),
];
