import { numberOf } from '#/core/serverValues';
import { PROCESS_STEP } from '../runs/runStatus';

export interface FinishedTransfer {
  /** One of `PROCESS_STEP`. */
  currentProcessStep: number;
  /** With `isAllTransfer` the wages and their tax went in one transfer. */
  salary: { totalSalary: number; tax: number; isAllTransfer: boolean };
}

export function transferredAmounts({ currentProcessStep: step, salary }: FinishedTransfer) {
  const wages = step === PROCESS_STEP.PAY_OUT ? numberOf(salary?.totalSalary) : 0;
  const tax = step === PROCESS_STEP.PAY_TAX || salary?.isAllTransfer ? numberOf(salary?.tax) : 0;
  return { wages, tax, total: wages + tax };
}

export function confirmationEvent({ currentProcessStep: step, salary }: FinishedTransfer): string | undefined {
  if (step === PROCESS_STEP.PAY_OUT) return salary?.isAllTransfer ? 'bt_paytax_transfer_ok' : 'bt_pay_transfer_ok';
  return step === PROCESS_STEP.PAY_TAX ? 'bt_tax_transfer_ok' : undefined;
}
