/** What comes into the books when a source is linked: months of invoices, bank entries and card approvals. */
import type { ProductRecord } from '#/features/expense/service/products';
import { addDays } from '../../../data/calendar';
import { chanceFrom } from '../../../data/random';
import { sum } from '../../../data/sum';
import { nextId, type Account, type BankEntry, type Books, type Client } from '../books/books';
import { addMonths, daysAgo, daysFromTo, historyStart, today, wallClock } from '../books/dates';
import { addDocument, awaitsPayment, issue, itemOf, plainItem, totalOf } from '../books/documentRules';
import { signedAmount } from '../books/figures';
import { financeTypeOf, institutionOf } from '../books/institutions';
import { addClients, addProducts } from './partners';

/**
 * Six months, the oldest first and the current one last.
 */
const monthsOfHistory = () => [-5, -4, -3, -2, -1, 0].map((months) => addMonths(today(), months));

/** So many days of each month up to today, spread evenly. A month that has just begun has fewer. */
function daysOfHistory(perMonth: number): string[] {
  return monthsOfHistory().flatMap((month) => {
    // Past months count as 28 days, which even February has. The current month counts only up to
    // today, so no day lies ahead.
    const length = today().startsWith(month) ? Number(today().slice(8)) : 28;
    // From day 20 on a month gets the full number, before that a share of it, but at least three.
    // With 18 a month, day 5 gives 18 × 5 / 20 = 4.5, so 5.
    const count = Math.max(3, Math.ceil(perMonth * Math.min(1, length / 20)));
    // The offset stays below `length`. When there are more entries than days, days repeat: on the
    // 2nd, three entries fall on the 1st, the 1st and the 2nd.
    return Array.from({ length: count }, (_, index) => addDays(`${month}-01`, Math.floor((index * length) / count)));
  });
}

/** Two sales to each purchase. The first client has some of both in every month. */
export function addInvoices(books: Books, clients: readonly Client[], products: ProductRecord[], perMonth: number) {
  const chance = chanceFrom(books.storeId);
  // The invoices below are all of tax type VAT, so zero-rated and tax-free goods are left out, as
  // are those with a recurring plan. At least one product must remain to pick from.
  const taxed = products.filter(({ taxType, recurringPlan }) => taxType === 'VAT' && !recurringPlan);
  for (const [index, day] of daysOfHistory(perMonth).entries()) {
    // Picking the same product twice leaves one line instead of two equal ones.
    const chosen = new Set([chance.pick(taxed), chance.pick(taxed)]);
    // Of three invoices in a row exactly one is a purchase, so the three that open a month give
    // the first client both kinds. Quantities are rounded up to reach a drawn multiple of 100,000:
    // a draw of 5 with a price of 32,000 gives 15.6, so 16.
    const invoice = addDocument(books, 'TaxInvoice', {
      postedDate: day,
      issueType: index % 3 === 2 ? 'PURCHASE' : 'REVENUE',
      taxType: 'VAT',
      purposeType: index % 5 === 4 ? 'RECEIPT' : 'CHARGE',
      client: { ...(index % perMonth < 3 ? clients[0]! : chance.pick(clients)) },
      items: [...chosen].map((product) =>
        itemOf(books, product, Math.ceil((chance.between(2, 9) * 100_000) / product.amount)),
      ),
    });
    issue(invoice, day);
  }
  // Set here and not in `fetchInvoices`, so books that were seeded with invoices do not get a
  // second set when the portal is linked.
  books.hasFetchedInvoices = true;
}

/** The tax portal's invoices bring their clients and products along. */
export function fetchInvoices(books: Books): void {
  if (!books.hasFetchedInvoices) addInvoices(books, addClients(books, 8), addProducts(books, 8), 6);
}

export const usualBalance = 30_000_000;

/** A moment of the day's business hours, but none that is still to come. */
function bankingTime(day: string, index: number): string {
  // Hours run from 10 to 19 and minutes from 10 to 59, so both have two digits and the times
  // compare correctly as text. Index 23 gives 13:33.
  const time = `${day} ${10 + (index % 10)}:${10 + (index % 50)}:00`;
  return time < wallClock() ? time : wallClock();
}

function addBankEntries(books: Books, account: Account): void {
  const entries: Omit<BankEntry, 'depositWithdrawalHistoryId'>[] = [];
  // Takes a signed amount: the sign becomes the type and the size is stored. The number of entries
  // so far sets the time of day.
  const book = (day: string, transactionName: string, amount: number, isClassified: boolean) =>
    entries.push({
      type: amount < 0 ? 'WITHDRAWAL' : 'DEPOSIT',
      bankName: institutionOf(account.financeId)?.name,
      accountNum: account.accountNumber,
      transactionDate: bankingTime(day, entries.length),
      transactionName,
      transactionAmount: Math.abs(amount),
      isClassified,
    });

  // When another account has already brought entries, this one gets only an opening balance. The
  // invoices are then not paid a second time.
  if (books.bankEntries.length > 0) book(historyStart(), '이월 잔액', 2_000_000, true);
  else {
    // The filter makes its own list first, so setting `paidDate` in the loop does not disturb the
    // indexes.
    for (const [index, invoice] of books.documents.filter(awaitsPayment).entries()) {
      const { client, issueDate, issueType } = invoice;
      const day = addDays(issueDate!, 5);
      // Payment falls five days after issue. Invoices not yet due, every ninth one and those of
      // closed clients stay unpaid.
      if (day > today() || index % 9 === 0 || client?.isClosed) continue;
      // Of late, money also comes under names that the books do not know.
      const isKnown = day < daysAgo(40) || index % 2 === 1;
      const name = (isKnown ? client?.companyName : client?.ownerName) ?? '';
      // An entry under the owner's name stays unclassified and its invoice stays unpaid, which
      // leaves something to match by hand.
      book(day, name, totalOf(invoice) * (issueType === 'PURCHASE' ? -1 : 1), isKnown);
      if (isKnown) invoice.paidDate = day;
    }
    // Every other day over the last 22 days, one unclassified entry, with each fourth a
    // withdrawal. Index 3 is 209,000 going out six days ago.
    for (let index = 0; index < 12; index++) {
      const isDeposit = index % 4 !== 3;
      const name = isDeposit ? ['윤채원', '서준호', '단체주문'][index % 3]! : '새솔마트';
      book(daysAgo(index * 2), name, (isDeposit ? 1 : -1) * (110_000 + index * 33_000), false);
    }
    // Takings and running costs let the balance swing about its usual level.
    let balance = 0;
    // Comes after the other entries, since it books what each day still lacks to reach its closing
    // balance. On the first day `balance` is 0, so that entry carries the whole opening balance.
    for (const [index, day] of daysFromTo(historyStart(), today()).entries()) {
      const ofDay = entries.filter(({ transactionDate }) => transactionDate.startsWith(day));
      // The two waves together stay within 9,000,000 of the usual level. Index 7 gives about 637 −
      // 124 = 513, so a closing balance of 35,130,000.
      const closing = usualBalance + Math.round(700 * Math.sin(index / 3.5) + 200 * Math.sin(index * 1.7)) * 10_000;
      const rest = closing - balance - sum(ofDay.map(signedAmount));
      book(day, index === 0 ? '이월 잔액' : rest < 0 ? '운영비 이체' : '매출 정산', rest, true);
      balance = closing;
    }
  }
  // Entries were booked by kind, not by time. Sorting before the ids are given makes the ids
  // follow the time.
  entries.sort((one, other) => one.transactionDate.localeCompare(other.transactionDate));
  for (const entry of entries) {
    books.bankEntries.push({ ...entry, depositWithdrawalHistoryId: nextId(books, 'bankEntry') });
  }
}

const shops = ['새솔주유소', '가온문구', '누리마트', '마루택배'];

function addCardApprovals(books: Books, account: Account): void {
  const chance = chanceFrom(account.storeAccountId);
  // Today is added on its own, so there is an approval of today whatever the spread gives.
  for (const day of [...daysOfHistory(4), today()]) {
    const companyName = chance.pick(shops);
    const approval = addDocument(books, 'Card', {
      postedDate: day,
      issueType: 'PURCHASE',
      taxType: 'VAT',
      client: shopNamed(companyName),
      items: [plainItem(books, companyName, chance.between(20, 400) * 1000)],
    });
    // A card purchase counts as paid on the day it is made. The approval number comes from the
    // document's id: document 45 gets 30000045.
    Object.assign(issue(approval, day), { paidDate: day, approvalNum: String(30_000_000 + approval.documentId) });
  }
}

/** A party to a document that is none of the workplace's clients. */
export function shopNamed(companyName: string): Client {
  // Built anew on each call, so documents do not share its nested objects.
  return {
    companyId: 0,
    storeId: null,
    corporateType: 'SOLE',
    companyName,
    bizNumber: { registrationNumber: '', dependentBusinessNumber: '' },
    ownerName: '',
    bizInfo: { bizType: '', classification: '', address: '', countryCode: 'KR' },
    billingType: 0,
    accountNum: '',
    depositorNames: [],
    memo: '',
    managerList: [],
  };
}

/**
 * Linking also fills the books at once: a bank brings entries, any other institution card
 * approvals. Link a bank after the invoices are in, or it finds none to pay.
 */
export function linkAccount(books: Books, financeId: number, holding: { name: string; number: string }): Account {
  const storeAccountId = nextId(books, 'account');
  const account = { storeAccountId, financeId, accountName: holding.name, accountNumber: holding.number, memo: null };
  books.accounts.push(account);
  if (financeTypeOf(financeId) === 'BANK') addBankEntries(books, account);
  else addCardApprovals(books, account);
  return account;
}
