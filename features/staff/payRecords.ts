/** How somebody is paid: the records that the staff detail shows and the payroll settings change. */
import type { Id } from '#/api/clients/endpoint';
import {
  getZorvelAllowance,
  getZorvelContract,
  getZorvelDeductInfo,
  getZorvelOtherValue,
  getZorvelStaffInfo,
  type PayrollStaffContract,
  type StaffAllowanceSetting,
} from '#/api/clients/payrollTax';
import { getEmployment, type EmploymentDetailRecord } from '#/api/clients/staff';
import { recordsOf, required } from '#/core/serverValues';
import { wholeAmount } from '#/ui/text/wholeAmount';

export const incomeTypes = [
  { taxType: 'EMPLOYEE', label: '근로소득' },
  { taxType: 'BUSINESS', label: '사업소득' },
  { taxType: 'DAILY', label: '일용소득' },
  { taxType: 'RETIRE', label: '퇴직소득' },
  { taxType: 'ETC', label: '기타소득' },
] as const;

export const withholdingRatios = [
  { deductionRatio: 'HUNDRED_PERCENT', label: '100%' },
  { deductionRatio: 'EIGHTY_PERCENT', label: '80%' },
  { deductionRatio: 'ONE_HUNDRED_TWENTY_PERCENT', label: '120%' },
] as const;

export const paidText = (isPaid: boolean) => (isPaid ? '지급함' : '지급안함');
export const appliesText = (applies: boolean) => (applies ? '대상' : '비대상');

/** As in "시급 9,860(세전)"; empty while no kind of pay is set. */
export function payBasisText(employment: EmploymentDetailRecord | null | undefined): string {
  // A missing employment or salary ends in the empty text, as does a position other than 1, 2 or
  // 3. The position also picks the field: 2 reads `dailyWage`, and 3 shows the amount for a year.
  const salary = employment?.salary;
  if (salary?.position === 1) return `시급 ${wholeAmount(salary.hourWage)}(세전)`;
  if (salary?.position === 2) return `일급 ${wholeAmount(salary.dailyWage)}(세전)`;
  return salary?.position === 3 ? `연봉 ${wholeAmount(salary.annualWage)}(세전)` : '';
}

export function paidAllowances(allowance: StaffAllowanceSetting | undefined) {
  // Compared with true, so a missing setting, a missing group or a missing allowance all read as
  // not paid, and callers get five plain booleans.
  return {
    overTimePay: allowance?.settingExtraPay?.overtimePay?.enabled === true,
    nightPay: allowance?.settingExtraPay?.nightPay?.enabled === true,
    holidayPay: allowance?.settingExtraPay?.holidayPay?.enabled === true,
    weeklyPay: allowance?.settingWeeklyPay?.enabled === true,
    annualPay: allowance?.settingAnnualPay?.enabled === true,
  };
}

/** The service keeps allowances by the kind of pay, so there are none to read before that is set. */
export const hasSalaryType = ({ salaryType }: PayrollStaffContract) =>
  Boolean(salaryType) && salaryType !== 'UNDEFINED';

const withoutTerms = 7007;

/** For `.catch(…)`: that somebody has no terms of employment yet is an answer, not a failure. */
export function nullWithoutTerms(reason: unknown): null {
  // Anything can be thrown, null included, hence the careful reading. The code must be the number:
  // the text "7007" would be thrown on.
  if ((reason as { return_code?: unknown } | null)?.return_code === withoutTerms) return null;
  // Other reasons go on to the caller; returning null here would make a broken connection look
  // like somebody without terms.
  throw reason;
}

/**
 * Null stands for both an answer without the record and the refusal for want of terms. The handler
 * is the second argument of `then`, so it sees only a rejected request.
 */
export const readEmployment = (staffId: Id, storeId: Id) =>
  getEmployment(staffId, storeId).then(({ employmentDetailVO }) => employmentDetailVO ?? null, nullWithoutTerms);

/**
 * `Id` is also the type of the main back end's ids in `readEmployment`, so the compiler does not
 * notice when the two kinds are mixed up or the arguments swapped.
 */
export const readContract = async (payrollStoreId: Id, storeStaffId: Id) =>
  required((await getZorvelContract(payrollStoreId, storeStaffId)).response);

export const readStaffData = async (payrollStoreId: Id, storeStaffId: Id) =>
  required((await getZorvelStaffInfo(payrollStoreId, storeStaffId)).response);

/**
 * Needs the contract first, since its `salaryType` is part of the request; `hasSalaryType` tells
 * whether there is one to ask with.
 */
export const readAllowance = async (settingMapperId: Id, { salaryType }: PayrollStaffContract) =>
  required((await getZorvelAllowance(settingMapperId, salaryType)).response);

/**
 * The tax type goes through `required` before the request is made, the response after it.
 */
export const readDeduction = async (settingMapperId: Id, { taxType }: PayrollStaffContract) =>
  required((await getZorvelDeductInfo(settingMapperId, required(taxType))).response);

/**
 * Goes through `recordsOf`, not `required` as the readers above do.
 */
export const readColumns = async (staffInfoId: Id) => recordsOf((await getZorvelOtherValue(staffInfoId)).response);
