/** Where a run stands, and what each of its steps is called and shows. */
import type { PayrollProcessStep, PayrollProject } from '#/api/clients/payrollTransfer';
import { listOf, textOf } from '#/core/serverValues';
import { dayjs } from '#/core/time';
import { PAYROLL_PROJECT_STATUS, PAYROLL_STEP_STATUS as STATUS, PAYROLL_STEP_VALUE as STEP } from '../runs/runStatus';

/** The one bank on whose own page a transfer is approved. */
export const hanaBankCode = '081';

const labels: Record<number, string> = {
  [STEP.WORK_RECORDS]: '근무기록 확인',
  [STEP.LEDGER]: '급여대장 확인',
  [STEP.DEPOSIT]: '급여총액 입금',
  [STEP.TRANSFER]: '월급날(급여이체)',
  [STEP.WITHHOLDING]: '원천세 신고/납부',
  [STEP.COMPLETION]: '최종 완료',
};

export function stepLabel(processValue: number, bankCode: string): string {
  return processValue === STEP.TRANSFER && bankCode === hanaBankCode
    ? '급여이체(하나은행)'
    : (labels[processValue] ?? '');
}

const { READY, COMPLETED, ERROR } = PAYROLL_PROJECT_STATUS;
export const isRunning = (status: number) => status !== READY && status !== COMPLETED && status !== ERROR;

/** A copy of the run with all its lists. While it pays wages, its staff filter stands after the first step. */
export function runToShow(run: PayrollProject, today: string): PayrollProject {
  const steps = listOf(run.processDtoList);
  const paysWages = run.paymentType === 'SALARY' || run.paymentType === 'SALARY_AND_WITHHOLDING';
  if (paysWages && isRunning(run.status)) {
    steps.splice(1, 0, { processSeq: 0, processValue: STEP.FILTER, status: STATUS.FILTER, ddate: today });
  }
  const payrollFilter = {
    applyStaffTypes: listOf(run.payrollFilter?.applyStaffTypes),
    exceptStaffTypes: listOf(run.payrollFilter?.exceptStaffTypes),
  };
  return { ...run, payrollFilter, processDtoList: steps };
}

type Steps = readonly PayrollProcessStep[];

/** The first step that is not done; the index is -1 once all are. */
export function currentStep(steps: Steps): { index: number; value: number } {
  const index = steps.findIndex(({ processValue, status }) => processValue > STEP.FILTER && status !== STATUS.DONE);
  return { index, value: steps[index]?.processValue ?? STEP.COMPLETION };
}

/** "3/6": at the third of six steps. */
export function progressText(steps: Steps): string {
  const total = steps.filter(({ processValue }) => processValue !== STEP.FILTER).length;
  const done = steps.filter(({ status }) => status === STATUS.DONE).length;
  return `${Math.min(done + 1, total)}/${total}`;
}

/** Counted between dates without a zone, so that no change of the clocks makes a day shorter. */
export function dayLabel({ ddate, status }: Pick<PayrollProcessStep, 'ddate' | 'status'>, today: string): string {
  const due = dayjs.utc(textOf(ddate)).startOf('day');
  if (!due.isValid()) return '';
  const daysPast = dayjs.utc(today).diff(due, 'day');
  if (daysPast >= 100 || status === STATUS.DONE) return due.format('M/D');
  return daysPast > 0 ? `D+${daysPast}` : `D-${Math.abs(daysPast)}`;
}

export interface Banner {
  text: string;
  look: 'quiet' | 'error' | 'tag' | 'active';
}

export function bannerOf(status: number, isCurrent: boolean, processValue: number): Banner {
  const isTax = processValue === STEP.WITHHOLDING;
  if (status === STATUS.NOT_STARTED && !isCurrent) return { text: 'SCHEDULED', look: 'quiet' };
  if (status === STATUS.DONE) return { text: isTax ? '원천세 납부완료' : 'CONFIRMED', look: 'quiet' };
  if (status === STATUS.ERROR) return { text: 'ERROR', look: 'error' };
  if (isTax && (status === STATUS.TAX_TO_PAY || status === STATUS.LOCAL_RETURN_DUE)) {
    return { text: '신고파일 업로드', look: 'tag' };
  }
  if (isTax && status === STATUS.FILED) return { text: '신고완료 / 납부필요', look: 'tag' };
  return { text: 'IN PROGRESS', look: 'active' };
}
