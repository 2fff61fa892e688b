/*
 * Turns the stored pay and commute settings into the short texts of the overview. Missing settings
 * come out as the text that asks for a setting, except for the pay day, which has a default.
 */
import {
  END_OF_MONTH,
  type CommutePolicyRecord,
  type SalaryPolicyRecord,
  type StorePolicy,
} from '#/api/clients/storePolicy';
import { strings } from '#/core/texts/strings';
import { breakText, dayOrdinal, roundingText } from '../policyTexts';

const usualPayDay = 15;

const dayWord = (day: number) => (day === END_OF_MONTH ? strings.lastDate : dayOrdinal(day));

export function formatPayrollPeriod(policy: Partial<SalaryPolicyRecord>): string {
  const { salary_add_month, salary_start_day: start, salary_end_day: end } = policy;
  // A 0 counts as missing, like undefined.
  if (!start || !end) return strings.needSetting;
  const { previousMonthShort: previous, currentMonthShort: current } = strings;
  const wholeMonth = salary_add_month === 1 ? current : previous;
  // A period from the 1st stays within one month, so both ends carry that month's name. Any other
  // start runs from the previous month into the current one, whatever salary_add_month says: 11
  // and 10 read as the previous 11th to the current 10th.
  const months = start === 1 ? [wholeMonth, wholeMonth] : [previous, current];
  return strings.formatString(strings.payrollPeriodMonthly, ...months, dayWord(start), dayWord(end));
}

function formatBreakRule({ apply_date, break_time_on_off, unit_time, break_time }: Partial<CommutePolicyRecord>) {
  if (!apply_date) return strings.needSetting;
  return break_time_on_off === 0 ? strings.breakTimeOff : breakText(unit_time ?? 0, break_time ?? 0);
}

/** The pay and commute policies in words. */
export function timeSettings({ salary_policy, commutePolicyRequest }: StorePolicy) {
  // A time of 0 counts as unset, and an unset end time repeats the start's text: -5 and 0 give the
  // text for -5 twice.
  const { enuri_time, enuri_time_e } = commutePolicyRequest ?? {};
  const startTimeText = enuri_time ? roundingText(enuri_time) : strings.needSetting;
  return {
    salaryPeriodText: formatPayrollPeriod(salary_policy ?? {}),
    salaryDayText: strings.formatString(strings.salaryDayText, salary_policy?.salary_day || usualPayDay),
    startTimeText,
    endTimeText: enuri_time_e ? roundingText(enuri_time_e) : startTimeText,
    breakTimeText: formatBreakRule(commutePolicyRequest ?? {}),
  };
}
