/** The figures of the home, all worked out from the books. */
import type {
  DailyHistoryKind,
  DailyHistoryStats,
  ExpenseSetupStatus,
  OperatingIncomeStats,
  PlannedWithdrawal,
  TodayWithdrawalPlan,
  VerificationCounts,
} from '#/features/expense/service/home';
import { refuse, type Call } from '../../../endpoint';
import type { Books, Document } from '../books/books';
import { addMonths, daysFromTo, isDay, today, wallClock } from '../books/dates';
import { awaitsPayment, counts, isTaxDocument, totalOf } from '../books/documentRules';
import { balanceOn, cardSalesOn, chargeDayIn, monthOf } from '../books/figures';
import { financeTypeOf } from '../books/institutions';
import { forManagers, forMembers, found, oneOf, wholeNumber } from './workplaceCall';

/**
 * Works out the figures of the home afresh from the books on each call and stores none of them.
 * The one thing written here is the base line per kind, which the statistics-median call sets and
 * the daily histories send back. Periods come from the query and are refused with 4402 before any
 * figure is worked out. One function serves both the cash and the card history, and another serves
 * the operating income of the whole workplace or of a single client.
 */
function setupStatus(books: Books): ExpenseSetupStatus {
  const linked = books.accounts.map(({ financeId }) => financeTypeOf(financeId));
  return {
    storeInfoSetting: Boolean(books.business),
    hometaxSyncSetting: Boolean(books.taxPortal),
    bankSetting: linked.includes('BANK'),
    cardSetting: linked.includes('CARD'),
    portoneSetting: books.hasGateway,
    pfxFileSetting: books.hasCertificate,
  };
}

function verificationCounts({ bankEntries, documents }: Books): VerificationCounts {
  // Both document counts start from this narrower set, so fixed costs and other papers outside
  // isTaxDocument do not appear in them.
  const issued = documents.filter((document) => counts(document) && isTaxDocument(document));
  return {
    receivablesHistoryCount: bankEntries.filter(({ isClassified }) => !isClassified).length,
    closedCompanyDocumentCount: issued.filter(({ client }) => client?.isClosed).length,
    unclassifiedDepositCount: issued.filter(awaitsPayment).length,
  };
}

function dailyHistory(books: Books, { query }: Call, kind: DailyHistoryKind): DailyHistoryStats {
  const [first, last] = [query.get('startDate'), query.get('endDate')];
  // A refusal ends the call, so the lines below can rely on two valid days.
  if (!isDay(first) || !isDay(last)) refuse(4402, '기간 항목을 확인해주세요.');
  const dailyStats = daysFromTo(first, last).map((date) => (kind === 'CASH' ? balanceOn : cardSalesOn)(books, date));
  // Days without an amount drop out, but a real 0 stays, because ?? only replaces null and
  // undefined. Amounts of 500, null and 0 become [500, 0], which gives a last balance of 0, a
  // maximum of 500 and a minimum of 0.
  const amounts = dailyStats.flatMap(({ amount }) => amount ?? []);
  // Math.max of nothing is -Infinity and Math.min of nothing is Infinity, so a period without
  // figures has to answer 0 instead.
  const hasFigures = amounts.length > 0;
  return {
    dailyStats,
    statisticsMedianValue: books.baseLines[kind],
    lastDateBalance: amounts.at(-1) ?? 0,
    maxValue: hasFigures ? Math.max(...amounts) : 0,
    minValue: hasFigures ? Math.min(...amounts) : 0,
    ...(kind === 'CARD' && { maxCount: Math.max(0, ...dailyStats.map(({ count }) => count ?? 0)) }),
    lastSearchDateTime: hasFigures ? `${wallClock().slice(0, 13)}:00` : null,
  };
}

function withdrawalPlan({ documents }: Books): TodayWithdrawalPlan {
  // A cost is due when its charge day, worked out for the current month, is today.
  const due = documents.filter(
    (cost) => cost.documentType === 'FixedCost' && counts(cost) && chargeDayIn(today().slice(0, 7), cost) === today(),
  );
  // The date is only the day of the month as a number, so "07" becomes 7. A cost without items or
  // client gives empty texts.
  const withdrawal = (cost: Document): PlannedWithdrawal => ({
    description: cost.items[0]?.productName ?? '',
    issueType: '매입',
    date: Number(today().slice(8)),
    documentId: cost.documentId,
    companyName: cost.client?.companyName ?? '',
    amount: totalOf(cost),
  });
  // Each due cost lands in exactly one list. Those with a payrollStoreId are the wages that the
  // payroll link added.
  return {
    dailyCashWithdrawList: due.filter(({ payrollStoreId }) => !payrollStoreId).map(withdrawal),
    dailyPayrollAmountList: due.filter(({ payrollStoreId }) => payrollStoreId).map(withdrawal),
  };
}

function operatingIncome(books: Books, { query }: Call, companyId?: number): OperatingIncomeStats {
  // The query names a month, and its first day makes it something isDay can check. A missing month
  // becomes "null-01" and is refused.
  const lastMonth = `${query.get('endMonth')}-01`;
  if (!isDay(lastMonth)) refuse(4402, '기간 항목을 확인해주세요.');
  // Five months, the oldest first and the asked one last: asking for May gives January to May.
  const monthlyStats = [-4, -3, -2, -1, 0].map((months) => monthOf(books, addMonths(lastMonth, months), companyId));
  return { dataExist: monthlyStats.some(({ revenue, purchase }) => revenue.size + purchase.size > 0), monthlyStats };
}

export const homeEndpoints = [
  forMembers('GET', '/setups/completion-rates', setupStatus),
  forMembers('GET', '/verification', verificationCounts),
  forMembers('GET', '/stats/deposit-history/dates', (books, call) => dailyHistory(books, call, 'CASH')),
  forMembers('GET', '/stats/card-history/dates', (books, call) => dailyHistory(books, call, 'CARD')),
  forManagers('POST', '/setups/statistics-median', (books, { body }) => {
    // Both the kind and the value are checked before the assignment, so a refused call keeps the
    // old base line.
    books.baseLines[oneOf(['CASH', 'CARD'], body.type, '종류')] = wholeNumber(body.statisticsMedianValue, '기준액');
  }),
  forMembers('GET', '/stats/today-cash-withdrawal-plan', withdrawalPlan),
  forMembers('GET', '/stats/increased-operating-income', (books, call) => operatingIncome(books, call)),
  forMembers('GET', '/stats/companies/:id/increased-operating-income', (books, call) =>
    operatingIncome(books, call, found(books.clients, 'companyId', call.ids.id, '거래처').companyId),
  ),
];
