/** What a month's pay comes to. The rates are rounded ones: enough for sums that agree with each other. */
import type { TaxAmounts } from '#/api/clients/payrollTax';
import type { MonthOfWork } from './monthOfWork';
import type { StaffMember } from './staff';

export interface Payslip {
  member: StaffMember;
  base: number;
  overtime: number;
  weekly: number;
  taxFree: number;
  pension: number;
  employment: number;
  health: number;
  care: number;
  incomeTax: number;
  localTax: number;
  /** What is paid out. */
  net: number;
}

/**
 * Rounds down: 21,531 becomes 21,530.
 */
const toTens = (amount: number) => Math.floor(amount / 10) * 10;

const weeksInMonth = 4.345;
/** The paid hours of a full-time month, with its weekly day of rest. */
const hoursInMonth = 209;

/**
 * Five days of 480 minutes make 40 hours a week, which gives ceil(4.345 * 5) = 22 days and
 * ceil(4.345 * 40) = 174 hours, or 10,440 minutes. An empty schedule gives zero.
 */
function agreedWork({ schedules }: StaffMember): MonthOfWork {
  const weeklyHours = schedules.reduce((sum, { workMin }) => sum + workMin, 0) / 60;
  const days = Math.ceil(weeksInMonth * schedules.length);
  return { days, minutes: Math.ceil(weeksInMonth * weeklyHours) * 60, overtimeMinutes: 0 };
}

/**
 * Hourly pay follows the minutes and daily pay the days. Any other position gets a twelfth of the
 * yearly wage, however much was worked: 36,000,000 gives a base of 3,000,000, and the hour for
 * overtime is that divided by 209.
 */
function wagesFor({ position, wage, pay }: StaffMember, { days, minutes, overtimeMinutes }: MonthOfWork) {
  const [base, hourly] =
    position === 1
      ? [(wage * minutes) / 60, wage]
      : position === 2
        ? [wage * days, wage / 8]
        : [wage / 12, wage / 12 / hoursInMonth];
  const rate = pay?.allowance.settingExtraPay.overtimePay.enabled ? 1.5 : 1;
  return { base: toTens(base), overtime: toTens((hourly * rate * overtimeMinutes) / 60) };
}

/** Where no work is given, that of the contract is taken. */
export function payslipOf(member: StaffMember, work = agreedWork(member)): Payslip {
  const { base, overtime } = wagesFor(member, work);
  const weekly = member.position === 1 && member.pay?.allowance.settingWeeklyPay.enabled ? toTens(base / 5) : 0;
  const taxable = base + overtime + weekly;
  const columns = member.pay?.columns ?? [];
  const taxFree = columns.reduce((sum, { type, value }) => sum + (type === 'TAX_FREE' ? Number(value) : 0), 0);
  const insurance = member.pay?.deduction.settingInsurance;
  // An insurance that is disabled, or missing because the member has no `pay`, costs nothing.
  const share = (kind: { enabled: boolean } | undefined, rate: number) => (kind?.enabled ? toTens(taxable * rate) : 0);
  const pension = share(insurance?.pensionInsurance, 0.045);
  const health = share(insurance?.healthInsurance, 0.03545);
  const employment = share(insurance?.employInsurance, 0.009);
  // Taken from the health share and not from the pay, so it is zero without health insurance; a
  // share of 106,350 gives 13,770.
  const care = toTens(health * 0.1295);
  const incomeTax = toTens(taxable * (member.position === 2 ? 0.006 : 0.025));
  const localTax = toTens(incomeTax / 10);
  // The tax-free part joins only here, after the rates have been applied, so it raises the payout
  // but no deduction.
  const net = taxable + taxFree - pension - health - care - employment - incomeTax - localTax;
  return { member, base, overtime, weekly, taxFree, pension, employment, health, care, incomeTax, localTax, net };
}

/** The taxes of a run by kind of income. */
export function taxesOf(slips: readonly Payslip[]): TaxAmounts {
  const taxes: TaxAmounts = {
    employeeAmount: 0,
    businessAmount: 0,
    dailyAmount: 0,
    etcAmount: 0,
    etcInterestAmount: 0,
    etcAllocationAmount: 0,
    retireAmount: 0,
    localIncomeAmount: 0,
  };
  const fieldOf = {
    EMPLOYEE: 'employeeAmount',
    BUSINESS: 'businessAmount',
    DAILY: 'dailyAmount',
    RETIRE: 'retireAmount',
    ETC: 'etcAmount',
  } as const;
  // Somebody without `pay` counts as an employee. Local tax goes into one sum whatever the kind of
  // income. The amounts are already rounded on each slip, so the totals match the slips exactly.
  for (const { member, incomeTax, localTax } of slips) {
    taxes[fieldOf[member.pay?.contract.taxType ?? 'EMPLOYEE']] += incomeTax;
    taxes.localIncomeAmount += localTax;
  }
  return taxes;
}
