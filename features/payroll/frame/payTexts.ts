/** How the payroll screens write amounts and dates. */
import type { PayrollRunHeader } from '#/api/clients/payrollTransfer';
import { numberOf, textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { dateFormat, storeTime } from '#/core/time';
import { dateText } from '#/ui/text/dateText';

export const monthFormat = 'YYYY-MM';

export type PayPeriod = Pick<PayrollRunHeader, 'yyyyMm' | 'salaryPeriodStartDate' | 'salaryPeriodEndDate'>;

export function periodLine({ yyyyMm, salaryPeriodStartDate, salaryPeriodEndDate }: PayPeriod): string {
  const [start, end] = [salaryPeriodStartDate, salaryPeriodEndDate].map((day) => dateText(day, 'YYYY.MM.DD'));
  return `${dateText(yyyyMm, strings.YYYY_MM)}귀속(${start} - ${end})`;
}

/** The period of all samples. */
export function thisMonthsPeriod(): PayPeriod {
  const now = storeTime();
  return {
    yyyyMm: now.format(monthFormat),
    salaryPeriodStartDate: now.startOf('month').format(dateFormat),
    salaryPeriodEndDate: now.endOf('month').format(dateFormat),
  };
}

export function transferCountLine(run: Pick<PayrollRunHeader, 'staffCount' | 'firstStaffName'>): string {
  const count = numberOf(run.staffCount);
  return `급여이체 건수 : ${count}건(${textOf(run.firstStaffName)}${count > 1 ? `외 ${count - 1}명` : ''})`;
}
