import { createPayroll, getCommonPayrollInfo } from '#/api/clients/payrollTransfer';
import { required } from '#/core/serverValues';
import { storeTime, type Dayjs } from '#/core/time';
import type { Sending } from '#/ui/loading/useSending';
import { monthFormat } from '../frame/payTexts';
import { readPayrollStoreId } from '../runs/payrollIds';
import { PAYROLL_STEP_STATUS, PAYROLL_STEP_VALUE } from '../runs/runStatus';
import { openWorkLog } from './openStep';

export const payTypes = { regular: 0, retirement: 3 } as const;
export const payMonths = { last: 0, current: 1 } as const;

export const payMonthOf = (choice: number, now: Dayjs) => (choice === payMonths.last ? now.subtract(1, 'month') : now);

/** Creates the run, and takes the user to its first step. */
export async function createRun(payType: number, payMonth: number, { step }: Sending): Promise<void> {
  const yyyyMm = payMonthOf(payMonth, storeTime()).format(monthFormat);
  const paymentType = payType === payTypes.regular ? null : payType;
  const wanted = { storeId: await readPayrollStoreId(), yyyyMm, paymentType };
  // After a later failure the tab looks as if nothing was created, and another try must not make a second run.
  const payrollId = await step('run', wanted, async () => required((await createPayroll(wanted)).response?.payrollId));
  const header = required((await getCommonPayrollInfo(payrollId)).response);
  await openWorkLog({
    payrollId,
    yyyyMM: yyyyMm,
    nowProcessValue: PAYROLL_STEP_VALUE.WORK_RECORDS,
    isReal: true,
    status: PAYROLL_STEP_STATUS.NOT_STARTED,
    startDate: header.salaryPeriodStartDate,
    endDate: header.salaryPeriodEndDate,
  });
}
