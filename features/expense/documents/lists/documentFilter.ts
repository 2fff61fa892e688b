/** What the filter bar offers, and what the server is asked for it. */
import type { DocumentListQuery } from '../../service/documents';
import type { Clock } from '../listKit/processSteps';
import { isMatchingRoute, type DocumentListRoute } from '../processTabs/documentTabs';

export type ListStatus = DocumentListQuery['status'];

export interface DocumentFilter {
  searchName: string;
  selectedKindIndex: number;
  selectedPeriodIndex: number;
  /** These two count only for the period that the user sets. */
  periodStartDate: Date;
  periodEndDate: Date;
}

export const kindChips = [
  { text: '세금계산서', kind: 'TaxInvoice' },
  { text: '수정세금계산서', kind: 'ModifiedTaxInvoice' },
  { text: '현금영수증', kind: 'CashReceipt' },
  { text: '고정비', kind: 'FixedCost' },
  { text: '거래명세서', kind: 'SalesInvoice' },
  { text: '견적서', kind: 'Estimate' },
  { text: '신용카드', kind: 'Card' },
] as const;

export const periodChips = ['이번주', '지난달', '이번달', '기간설정'];
const [thisWeek, lastMonth, thisMonth] = [0, 1, 2];
export const customPeriod = 3;

/** The kinds on offer, by their places in `kindChips`, row by row. */
export function kindRows(route: DocumentListRoute, status: ListStatus): number[][] {
  if (route === 'closedBusinessConfirm') return [[0, 1]];
  if (isMatchingRoute(route)) return [[0, 1, 2]];
  return [[0, 1, 2], status === 'complete' ? [3, 4, 5, 6] : [3, 4, 5]];
}

export function firstFilter(): DocumentFilter {
  const now = new Date();
  return {
    searchName: '',
    selectedKindIndex: 0,
    selectedPeriodIndex: thisMonth,
    periodStartDate: now,
    periodEndDate: now,
  };
}

function periodOf({ selectedPeriodIndex, periodStartDate, periodEndDate }: DocumentFilter, clock: Clock) {
  const today = clock();
  // Weeks begin on Sunday in every language.
  if (selectedPeriodIndex === thisWeek) return { start: today.subtract(today.day(), 'day'), end: today };
  if (selectedPeriodIndex === customPeriod) return { start: clock(periodStartDate), end: clock(periodEndDate) };
  const start = today.startOf('month').subtract(selectedPeriodIndex === lastMonth ? 1 : 0, 'month');
  return { start, end: start.endOf('month') };
}

export function queryOf(filter: DocumentFilter, clock: Clock): Omit<DocumentListQuery, 'status' | 'indexId'> {
  const { start, end } = periodOf(filter, clock);
  return {
    startDate: start.format('YYYY-MM-DD'),
    endDate: end.format('YYYY-MM-DD'),
    documentType: kindChips[filter.selectedKindIndex]?.kind ?? null,
    keyword: filter.searchName || null,
  };
}
