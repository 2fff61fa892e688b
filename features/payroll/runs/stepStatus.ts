import { getPageInfo } from '#/api/clients/payrollTransfer';
import type { Trace } from '#/api/order';
import { PAYROLL_STEP_STATUS } from './runStatus';

const { NOT_STARTED, DONE, ERROR } = PAYROLL_STEP_STATUS;

/** The status of this very step; a run's header speaks of whichever step comes next. A silent call shows no alert. */
export const readStepStatus = async (payrollId: number, step: number, isSilent = false) =>
  (await getPageInfo(payrollId, step, isSilent)).response?.presentProcess?.status;

/** What the status of a step says about an order to carry it out, whoever may have placed it. */
export function traceInStep(status: number | undefined): Trace<'before'> {
  if (status === DONE) return { arrived: 'before' };
  if (status === NOT_STARTED) return 'absent';
  return status === undefined || status === ERROR ? 'unclear' : 'underWay';
}
