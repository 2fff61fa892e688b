/** How the sales endpoints find what a call is about. */
import { refuse, type Call } from '../../endpoint';
import { storeOf } from '../../lookups';
import type { HistoryEntry, Lead, SalesBook } from './book';

export const salesPath = '/v1/sales/sales-stores/:salesStoreId';
export const recordPath = `${salesPath}/stores/:storeId/leads/:leadId/histories/:historyId/record/:recordId`;

/**
 * Callers that write can pass a stricter way to find the store, such as managedStore. A store
 * without a book gets an empty one that is kept in the world, so whatever is pushed into it is
 * there on the next call.
 */
export function bookOf(call: Call, findStore = storeOf): SalesBook {
  const { store_id } = findStore(call, call.ids.salesStoreId);
  return (call.world.sales.books[store_id] ??= { users: [], tags: [], contacts: [], leads: [], callBacks: [] });
}

export function leadOf(call: Call, findStore = storeOf): Lead {
  const lead = bookOf(call, findStore).leads.find(({ salesLeadId }) => salesLeadId === Number(call.ids.leadId));
  return lead ?? refuse(4404, '리드를 찾을 수 없습니다.');
}

export const contactOf = (book: SalesBook, lead: Lead) =>
  book.contacts.find(({ salesStoreContactId }) => salesStoreContactId === lead.contactId);

export const entriesOf = (book: SalesBook) => book.leads.flatMap(({ histories }) => histories);

/**
 * Searches the histories of all leads in the book. Both ids must fit, and the result is undefined
 * otherwise, which leaves the kind of refusal to the caller.
 */
export function findEntry(call: Call): HistoryEntry | undefined {
  const { storeId, historyId } = call.ids;
  return entriesOf(bookOf(call)).find(
    (entry) => entry.historyId === Number(historyId) && entry.storeId === Number(storeId),
  );
}

/**
 * Pages count from zero: page 2 of size 50 holds rows 100 to 149. A missing page number reads as
 * 0, and a page past the end is empty.
 */
export function pageOf<Row>(rows: Row[], { query }: Call): Row[] {
  const size = Number(query.get('size') ?? 50);
  const first = Number(query.get('page')) * size;
  return rows.slice(first, first + size);
}
