/** The pay day and the payroll period as they are chosen on the day calendar. */
import { END_OF_MONTH, type SalaryPolicyRecord } from '#/api/clients/storePolicy';
import { strings } from '#/core/texts/strings';
import { dayOrdinal } from '../policyTexts';

/** Every month has the days up to this one. */
export const lastChoosableDay = 28;

export type MonthSide = 'prev' | 'curr';

export interface PayChoice {
  payDate: number | null;
  /** First day of the period. */
  payrollPeriod: number | null;
  /** Which month a period from the 1st is, seen from the pay day. */
  payrollTimeTense: MonthSide | null;
}

export const nothingChosen: PayChoice = { payDate: null, payrollPeriod: null, payrollTimeTense: null };

/** The first press chooses the pay day and later ones the period's start; a press on that start begins anew. */
export function chooseDay(choice: PayChoice, day: number): PayChoice {
  if (choice.payDate === null) return { ...nothingChosen, payDate: day };
  if (day === choice.payrollPeriod) return nothingChosen;
  return { payDate: choice.payDate, payrollPeriod: day, payrollTimeTense: null };
}

export const lacksMonthSide = (choice: PayChoice) => choice.payrollPeriod === 1 && choice.payrollTimeTense === null;

/** What is saved; nothing while a choice is open. */
export function salaryPolicyOf(choice: PayChoice): SalaryPolicyRecord | undefined {
  const { payDate, payrollPeriod, payrollTimeTense } = choice;
  if (payDate === null || payrollPeriod === null || lacksMonthSide(choice)) return undefined;
  return {
    salary_add_month: payrollTimeTense === 'curr' ? 1 : 0,
    salary_day: payDate,
    salary_start_day: payrollPeriod,
    salary_end_day: payrollPeriod === 1 ? END_OF_MONTH : payrollPeriod - 1,
  };
}

function wholeMonth(side: MonthSide | null, end: string): string {
  const month = side === 'curr' ? strings.currentMonth : strings.previousMonth;
  return strings.formatString(strings.payrollPeriodMonthly, month, month, dayOrdinal(1), end);
}

/** One of the two answers to the question which month is meant. */
export const monthSideText = (side: MonthSide) => wholeMonth(side, strings.lastDate);

export function periodText({ payrollPeriod: start, payrollTimeTense }: PayChoice): string {
  if (start === null) return strings.noResults;
  if (start === 1) return wholeMonth(payrollTimeTense, dayOrdinal(31));
  const { payrollPeriodMonthly, previousMonth, currentMonth } = strings;
  return strings.formatString(
    payrollPeriodMonthly,
    previousMonth,
    currentMonth,
    dayOrdinal(start),
    dayOrdinal(start - 1),
  );
}
