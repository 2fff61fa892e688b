/** The monthly pay runs of the payroll-transfer service, and how far each has come. */
import type { LocalTaxReportState, PayrollSumEntry } from '#/api/clients/payrollTax';
import { month } from './calendar';
import type { Store } from './stores';

export interface PayRun {
  payrollId: number;
  store_id: number;
  yyyyMm: string;
  paymentType: 'SALARY_AND_WITHHOLDING' | 'RETIRE';
  /** 0 ready, 1 completed, 2 running, 8 running by itself. */
  status: number;
  /** Of the steps 1 to 6: 0 not started, 1 done; the fifth also 2 to 4 while returns are filed and paid. */
  steps: number[];
  /** The kinds of staff that are paid. */
  applies: string[];
  /** Who must confirm the ledger, by their ids in the service; usually nobody in particular. */
  confirmors: { userId: number; hasConfirmed: boolean }[];
  /** What the owner has changed about the taxes, by entry id. */
  taxEntries: Record<string, PayrollSumEntry>;
  /** The return that the local tax portal has, and how often it was asked for since. */
  localReport: LocalTaxReportState & { asked: number };
  /** The account that the tax is paid into, once there is one. */
  taxAccount: string;
  /** The tax is drawn from the workplace's own account instead. */
  isFirmBanking: boolean;
}

export const staffTypes = [
  { code: 'WORK', description: '재직자' },
  { code: 'MID_CAREER', description: '중도입퇴사자' },
  { code: 'RESIGN', description: '퇴사자' },
  { code: 'LEAVE', description: '휴직자' },
];

/** The workplace whose money is drawn from its account at the bank that has a transfer page of its own. */
export const banksWithHana = (storeId: number) => storeId === 201;

export function payRun(payrollId: number, storeId: number, yyyyMm: string, known: Partial<PayRun> = {}): PayRun {
  return {
    payrollId,
    store_id: storeId,
    yyyyMm,
    paymentType: 'SALARY_AND_WITHHOLDING',
    status: 0,
    steps: [0, 0, 0, 0, 0, 0],
    applies: ['WORK', 'MID_CAREER', 'RESIGN'],
    confirmors: [],
    taxEntries: {},
    localReport: { asked: 0 },
    taxAccount: '',
    isFirmBanking: storeId === 201,
    ...known,
  };
}

/** A year of runs: the older ones are completed, the last month's waits for its tax, this month's for its ledger. */
export function createPayRuns(stores: readonly Store[]): PayRun[] {
  return stores.flatMap(({ store_id }, place) =>
    Array.from({ length: 12 }, (_, ago) => {
      const id = 1000 + place * 100 + ago;
      if (ago === 0) return payRun(id, store_id, month(), { steps: [1, 0, 0, 0, 0, 0], status: 2 });
      if (ago === 1) return payRun(id, store_id, month(-1), { steps: [1, 1, 1, 1, 0, 0], status: 2 });
      return payRun(id, store_id, month(-ago), { steps: [1, 1, 1, 1, 1, 1], status: 1 });
    }),
  );
}
