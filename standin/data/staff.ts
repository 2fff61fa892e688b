/** Employments: one person in one workplace, from the application to the day after leaving. */
import type {
  PayrollCustomColumnValue,
  PayrollStaffContract,
  StaffAllowanceSetting,
  StaffDeductionSetting,
} from '#/api/clients/payrollTax';
import type { SalarySchedule } from '#/api/clients/staff';
import { minutesOf, day } from './calendar';

/** `status` of somebody in employment, and of somebody who has left; the lower ones are still joining. */
export const employed = 3;
export const retired = 10;

/** How the payroll-transfer service knows a member of staff. */
export interface PayLink {
  storeStaffId: number;
  staffInfoId: number;
  settingMapperId: number;
  isPayrollAdmin: boolean;
  contract: PayrollStaffContract;
  isOverseasWork: boolean;
  /** State of the account that wages go to: 6 can be paid, 0 is not registered. */
  accountStatus: number;
  deduction: StaffDeductionSetting;
  allowance: StaffAllowanceSetting;
  columns: PayrollCustomColumnValue[];
  dependents: { relation: string }[];
}

export interface StaffMember {
  store_id: number;
  user_id: number;
  status: number;
  department: string;
  rank: string;
  /** 1 regular, 2 part-time, 3 fixed-term; 0 when nothing has been entered. */
  employment_type: number;
  /** 1 by the hour, 2 by the day, 3 by the year. */
  position: number;
  /** For an hour, a day or a year, in won. */
  wage: number;
  schedules: SalarySchedule[];
  apply_date: string;
  join_date: string;
  retire_date: string | null;
  probation_period: number;
  contract_period: number;
  contract_id?: number;
  is_on_off: number;
  commute_open: number;
  leave: { use_type: number; total_count: number; now_count: number };
  /** Missing for somebody whom the payroll-transfer service does not know. */
  pay: PayLink | null;
}

const weekdays = [1, 2, 3, 4, 5];

/** Every four hours of work earn half an hour's break. */
export const withoutBreaks = (minutes: number) => minutes - Math.floor(minutes / 270) * 30;

/** The same hours on each of these days of the week, 0 being Sunday. */
export function weekly(startTime = '09:00', endTime = '18:00', days: readonly number[] = weekdays): SalarySchedule[] {
  const span = minutesOf(endTime) - minutesOf(startTime);
  return days.map((dayType) => ({ dayType, startTime, endTime, workMin: withoutBreaks(span) }));
}

/** The service's word for how somebody is paid, by `position`. */
export const salaryTypes = ['UNDEFINED', 'HOURLY', 'DAILY', 'MONTHLY'];

/** How the service knows somebody from the moment on when there are terms of employment. */
export function payLink({
  user_id: userId,
  position,
  wage,
  join_date: joinDate,
  retire_date: retireDate,
}: Pick<StaffMember, 'user_id' | 'position' | 'wage' | 'join_date' | 'retire_date'>): PayLink {
  const monthlyPay = position === 3 ? Math.floor(wage / 12) : wage * (position === 1 ? 174 : 22);
  const insurance = { enabled: position !== 2, remunerate: monthlyPay };
  return {
    storeStaffId: 50_000 + userId,
    staffInfoId: 60_000 + userId,
    settingMapperId: 70_000 + userId,
    isPayrollAdmin: false,
    contract: {
      employmentStatus: retireDate ? 'RESIGN' : 'WORK',
      joinDate,
      leaveDates: null,
      retireDate,
      staffNum: String(userId % 1000).padStart(3, '0'),
      taxType: position === 2 ? 'DAILY' : 'EMPLOYEE',
      salaryType: salaryTypes[position]!,
    },
    isOverseasWork: false,
    accountStatus: 6,
    deduction: {
      taxType: position === 2 ? 'DAILY' : 'EMPLOYEE',
      settingWithholding: {
        deductionRatio: 'HUNDRED_PERCENT',
        smallBusinessTaxReduction: false,
        dependents: { numberOfDependents: userId % 2 ? 3 : 1, numberOfChildrenUnderTwenty: userId % 2 },
      },
      settingInsurance: {
        pensionInsurance: { ...insurance },
        healthInsurance: { ...insurance },
        employInsurance: { ...insurance },
      },
    },
    allowance: {
      settingExtraPay: { overtimePay: { enabled: true }, nightPay: { enabled: true }, holidayPay: { enabled: false } },
      settingWeeklyPay: { enabled: position === 1 },
      settingAnnualPay: { enabled: true },
    },
    columns: [
      { id: 1, type: 'TAX_FREE', name: '식대', value: position === 3 ? 200_000 : 0 },
      { id: 2, type: 'TAXABLE', name: '직책수당', value: 0 },
      { id: 3, type: 'DEDUCT', name: '사우회비', value: 0 },
    ],
    dependents: userId % 2 ? [{ relation: 'MARRIAGE_PARTNER' }, { relation: 'CHILD' }] : [],
  };
}

/** Whether somebody's leave of absence falls on one of these days. */
export function isOnLeave({ pay }: StaffMember, first: string, last = first): boolean {
  if (pay?.contract.employmentStatus !== 'LEAVE' || !pay.contract.leaveDates) return false;
  const { startDate, endDate } = pay.contract.leaveDates;
  return startDate <= last && endDate >= first;
}

/** A member of staff with what is usual wherever nothing else is said. */
export function staffMember(storeId: number, userId: number, known: Partial<StaffMember> = {}): StaffMember {
  const { position = 3, join_date = day(-400), retire_date = null, schedules = weekly() } = known;
  const { wage = [0, 10_500, 90_000, 36_000_000][position]! } = known;
  return {
    store_id: storeId,
    user_id: userId,
    status: employed,
    department: '',
    rank: '',
    employment_type: 1,
    position,
    wage,
    schedules,
    apply_date: join_date,
    join_date,
    retire_date,
    probation_period: 0,
    contract_period: 0,
    is_on_off: 1,
    commute_open: 1,
    leave: { use_type: 1, total_count: 15, now_count: 11 },
    pay: payLink({ user_id: userId, position, wage, join_date, retire_date }),
    ...known,
  };
}
