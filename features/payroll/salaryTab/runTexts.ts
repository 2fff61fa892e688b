/** What the payroll tab writes about a run and about the labour cost. */
import type { PayrollProject } from '#/api/clients/payrollTransfer';
import { numberOf, textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { dateText } from '#/ui/text/dateText';
import { wholeAmount } from '#/ui/text/wholeAmount';
import type { PayPeriod } from '../frame/payTexts';

export const runTitle = (run: PayrollProject) => `${textOf(run.payrollName)} | ${dateText(run.yyyyMm, strings.YYYY_M)}`;

export function payPeriodText({ salaryPeriodStartDate: start, salaryPeriodEndDate: end }: Omit<PayPeriod, 'yyyyMm'>) {
  const isOneYear = dateText(start, 'YYYY') === dateText(end, 'YYYY');
  return `귀속기간 : ${textOf(start)} ~ ${isOneYear ? dateText(end, 'MM-DD') : textOf(end)}`;
}

export function staffText(run: Pick<PayrollProject, 'staffCount' | 'firstStaffName'>): string {
  const count = numberOf(run.staffCount);
  if (count === 0) return '직원초대 필요';
  return textOf(run.firstStaffName) + (count > 1 ? ` 외 ${count - 1}명` : '');
}

export const changeText = (percentage: number) =>
  `전월대비 ${wholeAmount(Math.abs(percentage))}% ${percentage >= 0 ? '증가' : '감소'}`;
