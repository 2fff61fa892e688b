/** What a month's pay comes to. The rates are rounded ones: enough for sums that agree with each other. */
import type { TaxAmounts } from '#/api/clients/payrollTax';
import type { StaffMember } from './staff';

export interface Payslip {
  base: number;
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

const toTens = (amount: number) => Math.floor(amount / 10) * 10;

function basePay({ position, wage, schedules }: StaffMember): number {
  const weeklyMinutes = schedules.reduce((sum, { workMin }) => sum + workMin, 0);
  if (position === 3) return toTens(wage / 12);
  const units = position === 1 ? Math.ceil((4.345 * weeklyMinutes) / 60) : Math.ceil(4.345 * schedules.length);
  return wage * units;
}

export function payslipOf(member: StaffMember): Payslip {
  const base = basePay(member);
  const weekly = member.position === 1 && member.pay?.allowance.settingWeeklyPay.enabled ? toTens(base / 5) : 0;
  const columns = member.pay?.columns ?? [];
  const taxFree = columns.reduce((sum, { type, value }) => sum + (type === 'TAX_FREE' ? Number(value) : 0), 0);
  const insurance = member.pay?.deduction.settingInsurance;
  const share = (kind: { enabled: boolean } | undefined, rate: number) =>
    kind?.enabled ? toTens((base + weekly) * rate) : 0;
  const pension = share(insurance?.pensionInsurance, 0.045);
  const health = share(insurance?.healthInsurance, 0.03545);
  const employment = share(insurance?.employInsurance, 0.009);
  const care = toTens(health * 0.1295);
  const incomeTax = toTens((base + weekly) * (member.position === 2 ? 0.006 : 0.025));
  const localTax = toTens(incomeTax / 10);
  const net = base + weekly + taxFree - pension - health - care - employment - incomeTax - localTax;
  return { base, weekly, taxFree, pension, employment, health, care, incomeTax, localTax, net };
}

/** The taxes of a run by kind of income. */
export function taxesOf(staff: readonly StaffMember[]): TaxAmounts {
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
  for (const member of staff) {
    const { incomeTax, localTax } = payslipOf(member);
    taxes[fieldOf[member.pay?.contract.taxType ?? 'EMPLOYEE']] += incomeTax;
    taxes.localIncomeAmount += localTax;
  }
  return taxes;
}
