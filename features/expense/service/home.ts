/** What the expense home shows: how far the set-up has come, what needs a look, and the figures. */
import { storeCall } from './storeCall';

/** Which data sources are linked; one that is not named is not. */
export interface ExpenseSetupStatus {
  storeInfoSetting?: boolean;
  hometaxSyncSetting?: boolean;
  bankSetting?: boolean;
  cardSetting?: boolean;
  portoneSetting?: boolean;
  /** A joint certificate is registered, with which tax documents are signed. */
  pfxFileSetting?: boolean;
}

/** Invoices fetched from the tax portal; all null when nothing is under way. */
export interface TaxPortalSyncProgress {
  totalCount: number | null;
  completeCount: number | null;
  failCount: number | null;
}

/** The server's names cross over: go by the comments. */
export interface VerificationCounts {
  /** Bank entries that are not classified yet. */
  receivablesHistoryCount: number;
  /** Documents issued to businesses that have closed. */
  closedCompanyDocumentCount: number;
  /** Documents whose payment has not been seen. */
  unclassifiedDepositCount: number;
}

/** Bank balances, or sales paid by card. */
export type DailyHistoryKind = 'CASH' | 'CARD';

export interface DailyStat {
  /** YYYY-MM-DD */
  date: string;
  amount?: number | null;
  count?: number | null;
}

export interface DailyHistoryStats {
  dailyStats: DailyStat[];
  /** The base line that the owner has set; 0 without one. */
  statisticsMedianValue?: number | null;
  lastDateBalance: number;
  maxValue: number;
  minValue: number;
  /** Of card sales only. */
  maxCount?: number;
  lastSearchDateTime: string | null;
}

export interface PlannedWithdrawal {
  description: string;
  /** In words, ready to be shown. */
  issueType: string;
  /** Day of the month. */
  date: number;
  documentId: number;
  companyName: string;
  amount: number;
}

export interface TodayWithdrawalPlan {
  dailyCashWithdrawList: PlannedWithdrawal[];
  dailyPayrollAmountList: PlannedWithdrawal[];
}

export interface TallyPart {
  /** Number of documents. */
  size: number;
  amount: number;
}

export interface Tally extends TallyPart {
  taxInvoice?: TallyPart;
  card?: TallyPart;
}

export interface MonthlyOperatingStat {
  /** YYYY-MM */
  yearMonth: string;
  revenue: Tally;
  purchase: Tally;
  uncollected: Tally;
}

export interface OperatingIncomeStats {
  dataExist: boolean;
  /** Five months, the oldest first; the last is the one asked for. */
  monthlyStats: MonthlyOperatingStat[];
}

export const getIsStoreSetting = (storeId?: string) =>
  storeCall<ExpenseSetupStatus>('get', '/setups/completion-rates', undefined, storeId);
export const getIsHomeTaxSync = (storeId?: string) =>
  storeCall<TaxPortalSyncProgress>('get', '/sync/invoice/details-stat', undefined, storeId);
export const getNotiCardInfo = () => storeCall<VerificationCounts>('get', '/verification');

/** The dates are YYYY-MM-DD. */
export function getTodayChartData(
  startDate: string,
  endDate: string,
  type: DailyHistoryKind = 'CASH',
  storeId?: string,
) {
  const history = type === 'CASH' ? 'deposit-history' : 'card-history';
  return storeCall<DailyHistoryStats>('get', `/stats/${history}/dates`, { startDate, endDate }, storeId);
}

/** Sets a chart's base line, given as a text of digits. */
export const postMinimumCashBase = (value: string, type: DailyHistoryKind = 'CASH') =>
  storeCall('post', '/setups/statistics-median', { type, statisticsMedianValue: value });

export const getWithdrawalList = () => storeCall<TodayWithdrawalPlan>('get', '/stats/today-cash-withdrawal-plan');

/** The month is YYYY-MM. */
export const getCostChartData = (endMonth: string) =>
  storeCall<OperatingIncomeStats>('get', '/stats/increased-operating-income', { endMonth });
