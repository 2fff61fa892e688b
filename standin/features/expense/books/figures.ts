/** The figures of the home and of a client's chart. */
import type { DailyStat, MonthlyOperatingStat, Tally } from '#/features/expense/service/home';
import { chanceFrom } from '../../../data/random';
import { sum } from '../../../data/sum';
import type { BankEntry, Books, Document } from './books';
import { dayNumber, daysFromTo, historyStart, lastDayIn, sameDayIn, today } from './dates';
import { awaitsPayment, counts, isTaxDocument, totalOf } from './documentRules';

export const signedAmount = ({ type, transactionAmount }: Pick<BankEntry, 'type' | 'transactionAmount'>) =>
  type === 'DEPOSIT' ? transactionAmount : -transactionAmount;

const isKnown = (date: string) => date >= historyStart() && date <= today();

/** What all linked accounts hold at the end of the day. */
export function balanceOn({ bankEntries }: Books, date: string): DailyStat {
  if (bankEntries.length === 0 || !isKnown(date)) return { date, amount: null };
  const soFar = bankEntries.filter(({ transactionDate }) => transactionDate.slice(0, 10) <= date);
  return { date, amount: sum(soFar.map(signedAmount)) };
}

/** What the payment gateway has taken on that day: the same whenever it is asked, and more at weekends. */
export function cardSalesOn({ hasGateway, storeId }: Books, date: string): DailyStat {
  if (!hasGateway || !isKnown(date)) return { date, amount: null, count: null };
  const chance = chanceFrom(dayNumber(date) * 1000 + storeId);
  const isWeekend = [0, 6].includes(new Date(date).getUTCDay());
  const count = chance.between(30, 60) + (isWeekend ? 25 : 0);
  return { date, count, amount: count * chance.between(95, 125) * 100 };
}

/** The day in that month on which a fixed cost is paid, if there is one. */
export function chargeDayIn(month: string, { issueDate, isRoutine, periodType }: Document): string | undefined {
  if (!issueDate || issueDate.slice(0, 7) > month) return undefined;
  if (!isRoutine) return issueDate.startsWith(month) ? issueDate : undefined;
  const skipsMonth = periodType === 'ANNUALLY' && issueDate.slice(5, 7) !== month.slice(5);
  return skipsMonth ? undefined : sameDayIn(month, issueDate);
}

function fallsIn(month: string, document: Document): boolean {
  if (!counts(document)) return false;
  if (document.documentType !== 'FixedCost') return document.issueDate?.startsWith(month) ?? false;
  const day = chargeDayIn(month, document);
  return day !== undefined && day <= today();
}

const partOf = (documents: readonly Document[]) => ({ size: documents.length, amount: sum(documents.map(totalOf)) });

function tallyOf(taxInvoice = partOf([]), card = partOf([])): Tally {
  return { size: taxInvoice.size + card.size, amount: taxInvoice.amount + card.amount, taxInvoice, card };
}

/** Of the whole workplace, or of its dealings with one client. Estimates and statements are no sales. */
export function monthOf(books: Books, yearMonth: string, companyId?: number): MonthlyOperatingStat {
  const documents = books.documents.filter(
    (document) => fallsIn(yearMonth, document) && (companyId === undefined || document.client?.companyId === companyId),
  );
  const sales = documents.filter((document) => isTaxDocument(document) && document.issueType !== 'PURCHASE');
  const bills = documents.filter(
    (document) =>
      document.issueType === 'PURCHASE' && (isTaxDocument(document) || document.documentType === 'FixedCost'),
  );
  const days = companyId === undefined ? daysFromTo(`${yearMonth}-01`, lastDayIn(yearMonth)) : [];
  const cardSales = days.map((date) => cardSalesOn(books, date));
  return {
    yearMonth,
    revenue: tallyOf(partOf(sales), {
      size: sum(cardSales.map(({ count }) => count ?? 0)),
      amount: sum(cardSales.map(({ amount }) => amount ?? 0)),
    }),
    purchase: tallyOf(partOf(bills), partOf(documents.filter(({ documentType }) => documentType === 'Card'))),
    uncollected: tallyOf(partOf(sales.filter((sale) => awaitsPayment(sale) && sale.purposeType !== 'RECEIPT'))),
  };
}
