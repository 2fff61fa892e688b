import { useState } from 'react';
import { createPayroll, getCommonPayrollInfo, getPayrollProject, type NewPayroll } from '#/api/clients/payrollTransfer';
import { createOrder } from '#/api/order';
import { ignoreFailure } from '#/core/failures';
import { useOwnScene } from '#/core/ownScene';
import { recordsOf, required } from '#/core/serverValues';
import { storeTime, type Dayjs } from '#/core/time';
import { payrollStoreIdText } from '#/domain/payroll/payrollIds';
import { tell } from '#/ui/alerts';
import { monthFormat } from '../frame/payTexts';
import { heldBack } from '../frame/stepEnd';
import { shortestPeriodWith } from '../runs/periods';
import { PAYROLL_STEP_STATUS, PAYROLL_STEP_VALUE } from '../runs/runStatus';
import { openWorkLog } from './openStep';

export const payTypes = { regular: 0, retirement: 3 } as const;
export const payMonths = { last: 0, current: 1 } as const;

export const payMonthOf = (choice: number, now: Dayjs) => (choice === payMonths.last ? now.subtract(1, 'month') : now);

/** Gives the function that creates a run and opens its first step. Meanwhile the tab turns to the runs of that month. */
export function useRunCreation(turnToPeriod: (periodIndex: number) => Promise<unknown>) {
  const scene = useOwnScene();
  const [orderRun] = useState(() =>
    createOrder({
      send: async (wanted: NewPayroll) => required((await createPayroll(wanted)).response?.payrollId),
      // The service does not say which of a month's runs this order has created.
      async look({ storeId, yyyyMm }) {
        const { response } = await getPayrollProject(storeId, yyyyMm, yyyyMm);
        return recordsOf(response).length > 0 ? 'unclear' : 'absent';
      },
    }),
  );

  return async (payType: number, payMonth: number, monthsAsOf: Dayjs): Promise<unknown> => {
    const month = payMonthOf(payMonth, monthsAsOf);
    const yyyyMM = month.format(monthFormat);
    const paymentType = payType === payTypes.regular ? null : payType;
    const showRuns = () => turnToPeriod(shortestPeriodWith(month, storeTime()));
    const wanted = { storeId: await payrollStoreIdText(), yyyyMm: yyyyMM, paymentType };
    // Not after the order: until then a return to the app would load the month before.
    void showRuns();
    const outcome = await orderRun(wanted).catch(async (reason) => {
      // Without an answer the run may be there all the same.
      await showRuns();
      throw reason;
    });
    if (typeof outcome === 'string') return tell(heldBack[outcome]).then(showRuns);

    const payrollId = outcome.arrived;
    const header = (await getCommonPayrollInfo(payrollId).catch(ignoreFailure))?.response;
    // Whoever has gone on meanwhile finds the run in the list.
    if (!header || !scene.isOnTop()) return scene.isOpen() ? showRuns() : undefined;
    return openWorkLog({
      payrollId,
      yyyyMM,
      nowProcessValue: PAYROLL_STEP_VALUE.WORK_RECORDS,
      isReal: true,
      status: PAYROLL_STEP_STATUS.NOT_STARTED,
      startDate: header.salaryPeriodStartDate,
      endDate: header.salaryPeriodEndDate,
    });
  };
}
