/** The books of a café that also roasts for others, with every source linked. */
import type { ListedDocumentKind } from '#/features/expense/documents/documentValues';
import { addDays } from '../../../data/calendar';
import { emptyBooks, nextId, type Books, type Document } from '../books/books';
import { addMonths, daysAgo, sameDayIn, today } from '../books/dates';
import { addDocument, addRecurrence, issue, itemOf, plainItem, revise } from '../books/documentRules';
import { banks, cardCompanies, holdingsAt } from '../books/institutions';
import { addInvoices, linkAccount, usualBalance } from './feeds';
import { addClients, addProducts } from './partners';

/** One document of each kind and state, by id, for tests to open. Most are of today, so every period lists them. */
export const cafeDocuments = {
  draft: 1,
  unpaidInvoice: 2,
  paidInvoice: 3,
  unmatchedReceipt: 4,
  purchase: 5,
  consignment: 6,
  plannedRoutine: 7,
  pausedRoutine: 8,
  salesInvoice: 9,
  estimate: 10,
  cashReceipt: 11,
  rent: 12,
  insurance: 13,
  repair: 14,
  toClosedBusiness: 15,
  cancelledInvoice: 16,
  cancellation: 17,
  fixedCostDraft: 18,
};

export const seededStamp = 'docu/stamp.svg';

/**
 * The ids in `cafeDocuments` count the documents in the order in which these statements create
 * them, so this has to run on books without documents, and a new statement belongs at the end.
 * Moving one shifts the ids after it.
 */
function addOneOfEach(books: Books): void {
  // Spreads the client into a new object, so a document keeps the client's own fields as they were
  // when it was written.
  const client = (index: number) => ({ ...books.clients[index]! });
  const line = (index: number, quantity: number) => itemOf(books, books.products[index]!, quantity);
  // `known` is spread last and therefore wins over the defaults, including an explicit null such
  // as `purposeType: null`.
  const write = (kind: ListedDocumentKind, clientIndex: number, known: Partial<Document> = {}) =>
    addDocument(books, kind, {
      issueType: 'REVENUE',
      taxType: 'VAT',
      purposeType: 'CHARGE',
      client: client(clientIndex),
      items: [line(0, 10), line(5, 6)],
      ...known,
    });
  const publish = (kind: ListedDocumentKind, clientIndex: number, known: Partial<Document> = {}) =>
    issue(write(kind, clientIndex, known), known.postedDate ?? today());
  const fixedCost = { issueType: 'PURCHASE', taxType: 'FREE', purposeType: null, periodType: 'MONTHLY' } as const;
  // A month of 31 days, so that it has today's day whatever that is.
  const longAgo = sameDayIn(`${addMonths(today(), -12).slice(0, 4)}-01`, today());
  // The posting date lies in January of the year that twelve months ago falls in. On 2024-03-14
  // that is 2023-01-14, which leaves a routine months of past behind it.
  const monthly = (name: string, amount: number) => ({
    ...fixedCost,
    isRoutine: true,
    postedDate: longAgo,
    items: [plainItem(books, name, amount)],
  });

  write('TaxInvoice', 0);
  publish('TaxInvoice', 0);
  publish('TaxInvoice', 1, { paidDate: today(), items: [line(4, 15), line(7, 80)] });
  publish('TaxInvoice', 2, { purposeType: 'RECEIPT' });
  publish('TaxInvoice', 5, { issueType: 'PURCHASE', taxType: 'FREE', items: [line(3, 120)] });
  publish('TaxInvoice', 6, { issueType: 'CONSIGNMENT', trustee: client(10), items: [line(6, 30)] });
  // Goes round `publish`, which would issue it today: this one is issued a week ahead.
  addRecurrence(books, issue(write('TaxInvoice', 1, { items: [line(1, 2)] }), addDays(today(), 7)), true);
  addRecurrence(
    books,
    publish('SalesInvoice', 3, { purposeType: null, periodType: 'WEEKLY', items: [line(7, 40)] }),
    false,
  );
  // Index 1 is the weekly sales invoice, the second recurrence added above.
  Object.assign(books.recurrences[1]!, { pause: true, periodEndDate: addDays(today(), 180) });
  publish('SalesInvoice', 2, { purposeType: null, items: [line(10, 12)] });
  publish('Estimate', 3, { purposeType: null, items: [line(9, 3)] });
  publish('CashReceipt', 7, { purposeType: 'RECEIPT', items: [line(6, 4)] });
  // The posting date moves to today only after the document was issued as of `longAgo`, so the
  // rent is listed today. The insurance below keeps its old date.
  publish('FixedCost', 4, monthly('매장 임대료', 2_200_000)).postedDate = today();
  publish('FixedCost', 9, monthly('화재 보험료', 88_000));
  publish('FixedCost', 8, { ...fixedCost, periodType: null, items: [plainItem(books, '간판 수리', 350_000)] });
  // Closing comes before the invoice is written, because `client` copies the flag into the
  // document.
  books.clients[11]!.isClosed = true;
  publish('TaxInvoice', 11, { items: [line(9, 2)] });
  // Leaves two documents: the invoice of three days ago takes id 16 and its cancellation id 17.
  revise(books, publish('TaxInvoice', 7, { postedDate: daysAgo(3), items: [line(13, 4)] }), 'Canceled');
  write('FixedCost', 4, { ...fixedCost, items: [] });
}

/** Larger numbers make books for measuring long lists. */
export function cafeBooks(storeId: number, { clients = 24, products = 23, invoicesPerMonth = 18 } = {}): Books {
  const books: Books = {
    ...emptyBooks(storeId),
    business: {
      type: 'COOPERATION',
      storeName: '한빛카페',
      ownerName: '한가람',
      registrationNumber: '1234567890',
      dependentBusinessNumber: '',
      bizType: '음식점업',
      classification: '커피 전문점',
      address: '서울특별시 마포구 새솔로 21 1층',
      managerName: '한가람',
      contact: '01055500100',
      phone: '01055500100',
      email: 'owner@kelvo.example',
    },
    taxPortal: { storeId, storeAuthInfoId: 1, hometaxId: 'hanbitcafe', hometaxPassword: 'played-password' },
    hasCertificate: true,
    hasGateway: true,
    baseLines: { CASH: usualBalance, CARD: 550_000 },
  };
  books.signatures.push({ storeDocuId: nextId(books, 'other'), fileType: 'CompanyStamp', fileKey: seededStamp });
  // Clients and products come first, since `addOneOfEach` picks them by position. It reaches
  // client 11 and product 13, so `clients` must be at least 12 and `products` at least 14.
  addClients(books, clients);
  addProducts(books, products);
  // Runs before the bulk invoices, so that the documents for tests get the lowest ids whatever
  // `invoicesPerMonth` is.
  addOneOfEach(books);
  // Leaves out the client that `addOneOfEach` has just closed, so no month of trade is booked with
  // it.
  const trading = books.clients.filter(({ isClosed }) => !isClosed);
  addInvoices(books, trading, books.products, invoicesPerMonth);

  const bank = banks.find(({ code }) => code === '0004')!;
  const cardCompany = cardCompanies[0]!;
  // The bank is linked after the invoices exist, because its entries pay them. The memo can be set
  // here because the returned account is the very object kept in `books.accounts`.
  linkAccount(books, bank.financeId, holdingsAt(bank)[0]!).memo = '주거래 통장';
  linkAccount(books, cardCompany.financeId, holdingsAt(cardCompany)[0]!);
  books.cardLogins.push(cardCompany.financeId);
  return books;
}
