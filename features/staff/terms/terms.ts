/** The terms of employment while they are edited. */
import { payClause } from './payClause';
import type { BreakRule, SalaryScheduleItem } from './workPattern';

/** In the order of their tabs. */
export const employmentTypes = ['regular', 'partTime', 'fixedTerm'] as const;
export const payTypes = ['annual', 'hourly', 'daily'] as const;

export type EmploymentType = (typeof employmentTypes)[number];
export type PayType = (typeof payTypes)[number];

/** The server's `employment_type` and `position`. */
export const employmentCodes: Record<EmploymentType, number> = { regular: 1, partTime: 2, fixedTerm: 3 };
export const payCodes: Record<PayType, number> = { hourly: 1, daily: 2, annual: 3 };

export interface Period {
  isOn: boolean;
  months: number;
}

export interface Periods {
  contract: Period;
  probation: Period;
}

export interface Terms {
  departName: string;
  positionName: string;
  employeeNo: string;
  schedules: readonly SalaryScheduleItem[];
  breakRule: BreakRule;
  employmentType: EmploymentType;
  /** Each type keeps its own, so that a look at another tab loses nothing. */
  periods: Record<EmploymentType, Periods>;
  payType: PayType;
  wages: Record<PayType, number>;
  /** Weekly holiday pay comes on top of the wage; null where nobody knows. */
  weeklyPay: boolean | null;
  note: string;
  /** The note shows from its first line. */
  noteFirst: boolean;
  /** From when the terms apply, in epoch milliseconds; for somebody new also the day of joining. */
  enterDate: number;
}

/** Lays these members over the terms. The same function as long as the form is open. */
export type ChangeTerms = (change: Partial<Terms>) => void;

export function blankTerms(now: number): Terms {
  const off = { isOn: false, months: 0 };
  return {
    departName: '',
    positionName: '',
    employeeNo: '',
    schedules: [],
    breakRule: { unitTime: 0, breakTime: 0 },
    employmentType: 'regular',
    periods: {
      regular: { contract: off, probation: off },
      partTime: { contract: off, probation: off },
      fixedTerm: { contract: { ...off, isOn: true }, probation: off },
    },
    payType: 'annual',
    wages: { annual: 0, hourly: 0, daily: 0 },
    weeklyPay: false,
    note: '',
    noteFirst: true,
    enterDate: now,
  };
}

const clauseInputs = ({ payType, employmentType, weeklyPay, wages }: Terms) =>
  [payType, employmentType, weeklyPay, wages.hourly, wages.daily].join();

/** A change that touches the pay clause writes the note anew, also over the user's own words. */
export function changedTerms(terms: Terms, change: Partial<Terms>): Terms {
  const changed = { ...terms, ...change };
  if (clauseInputs(changed) === clauseInputs(terms)) return changed;
  const { payType, employmentType, wages, weeklyPay } = changed;
  if (payType === 'annual') return { ...changed, note: '' };
  const isFixedTerm = employmentType === 'fixedTerm';
  return { ...changed, note: payClause({ payType, wage: wages[payType], weeklyPay, isFixedTerm }) };
}
