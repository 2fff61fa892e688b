/** Where the steps of a run lead. */
import type { PayrollProcessStep, PayrollProject } from '#/api/clients/payrollTransfer';
import { ignoreFailure } from '#/core/failures';
import { handOff } from '#/core/handOff';
import { openScene } from '#/core/scenes';
import { PAYROLL_STEP_STATUS as STATUS, PAYROLL_STEP_VALUE as STEP } from '../runs/runStatus';
import { currentStep, hanaBankCode } from './runSteps';

/** What the host's screen for work records is told of the run. */
export interface PayrollInfoRecord {
  payrollId: number;
  /**
   * The same text as the run's yyyyMm, under a key that is spelled differently.
   */
  yyyyMM: string;
  /**
   * Value of the current step, which need not be the step that was pressed.
   */
  nowProcessValue: number;
  isReal: boolean;
  /** Of the first step. */
  status: number;
  startDate: string;
  endDate: string;
}

/**
 * The record travels as one JSON string, so the field names above are the keys that the host gets.
 * The promise is returned, and the caller decides what a failure means: createRun waits for it,
 * openStep ignores it.
 */
export const openWorkLog = (record: PayrollInfoRecord) =>
  handOff('goPayrollWorkLog', 'StaffWorkLogActivity', { payroll_info: JSON.stringify(record) });

/** At any other the returns are filed, and their result is shown. */
const openTaxStatuses: number[] = [STATUS.NOT_STARTED, STATUS.TAX_TO_PAY, STATUS.LOCAL_RETURN_DUE, STATUS.ERROR];

export function openStep(
  run: PayrollProject,
  { processValue, status }: PayrollProcessStep,
  { isReal, bankCode }: { isReal: boolean; bankCode: string },
): void {
  const { payrollId, yyyyMm: yyyyMM, salaryPeriodStartDate: startDate, salaryPeriodEndDate: endDate } = run;
  // With the first step done and the second open this is 2, even when the user presses the first
  // again.
  const nowProcessValue = currentStep(run.processDtoList).value;
  // The filter and the final completion have no case, so a press on them opens nothing.
  switch (processValue) {
    case STEP.WORK_RECORDS:
      openWorkLog({ payrollId, yyyyMM, nowProcessValue, isReal, status, startDate, endDate }).catch(ignoreFailure);
      return;
    case STEP.LEDGER:
      return openScene('payrollDetailView2', { payrollId, yyyyMM, isReal, status });
    case STEP.DEPOSIT:
      return openScene('salaryDeposit', { payrollId, isReal, status, processValue });
    case STEP.TRANSFER:
      // The bank comes from the caller's options, not from the run.
      return bankCode === hanaBankCode
        ? openScene('hanaWeb', { payrollId })
        : openScene('salaryTransfer', { payrollId, isReal, nowProcessValue });
    case STEP.WITHHOLDING:
      return openTaxStatuses.includes(status)
        ? openScene('salaryWithHolding', { payrollId, isReal, processValue, status })
        : openScene('salaryWithHoldingFinish', { payrollId });
  }
}
