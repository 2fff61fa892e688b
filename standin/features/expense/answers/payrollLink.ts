/** The wages of HR workplaces as fixed costs of an expense workplace. The payroll-transfer service answers these. */
import { payslipOf } from '../../../data/payslips';
import { employed } from '../../../data/staff';
import { sum } from '../../../data/sum';
import { signed, type Call } from '../../../endpoint';
import { managedStore, staffOf } from '../../../lookups';
import { today } from '../books/dates';
import { addDocument, issue, plainItem } from '../books/documentRules';
import { shopNamed } from '../seed/feeds';
import { booksOf } from './workplaceCall';

/**
 * Answers which HR workplaces have their wages linked to an expense workplace, and changes those
 * links. A link is nothing but a fixed cost that carries a payrollStoreId, so both calls read it
 * from the documents.
 */
function inquire(call: Call) {
  const linked = booksOf(call).documents.map(({ payrollStoreId }) => payrollStoreId);
  // Splitting an empty text gives one empty part, which Number would turn into 0, so empty parts
  // are dropped first: "12,,7" gives [12, 7].
  const asked = (call.query.get('kelvoStoreIds') ?? '').split(',').filter(Boolean).map(Number);
  return { response: { storeAuthInfos: asked.map((storeId) => ({ storeId, mapped: linked.includes(storeId) })) } };
}

/** The list says which are linked from now on. */
function link(call: Call): void {
  const books = booksOf(call, managedStore);
  // Each workplace is looked up through managedStore before any document is removed or added.
  const stores = (call.body.kelvoStoreIds as unknown[]).map((storeId) => managedStore(call, storeId));
  // Documents without a payrollStoreId are not wages and stay, whatever the list says.
  books.documents = books.documents.filter(
    ({ payrollStoreId }) => !payrollStoreId || stores.some(({ store_id }) => store_id === payrollStoreId),
  );
  for (const { store_id, store_name } of stores) {
    // A workplace that is already linked keeps its cost and amount as they are. This also stops an
    // id listed twice from adding a second cost.
    if (books.documents.some(({ payrollStoreId }) => payrollStoreId === store_id)) continue;
    const paid = staffOf(call, store_id).filter(({ status, pay }) => status === employed && pay);
    const wages = addDocument(books, 'FixedCost', {
      issueType: 'PURCHASE',
      taxType: 'FREE',
      isRoutine: true,
      periodType: 'MONTHLY',
      payrollStoreId: store_id,
      client: shopNamed(store_name),
      items: [plainItem(books, '급여', sum(paid.map((member) => payslipOf(member).net)))],
    });
    issue(wages, today());
  }
}

const path = '/payroll/web/v2/expenses/:storeId/authorize';

export const payrollLinkEndpoints = [signed('GET', path, inquire), signed('POST', path, link)];
