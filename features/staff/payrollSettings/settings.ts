/** The payroll settings of one member of staff: as the service has them, and as the form holds them. */
import type { Id } from '#/api/clients/endpoint';
import type {
  PayrollCustomColumnValue,
  PayrollStaffContract,
  PayrollStaffData,
  StaffAllowanceSetting,
  StaffDeductionSetting,
  StoreExtraPay,
} from '#/api/clients/payrollTax';
import type { EmploymentDetailRecord } from '#/api/clients/staff';
import { numberOf } from '#/core/serverValues';
import { incomeTypes, paidAllowances, payBasisText, withholdingRatios } from '../payRecords';

/**
 * The ids are not interchangeable. `storeStaffId` goes with the workplace's id for contract, staff
 * data and dependants, `settingMapperId` is for allowances and deductions, `staffInfoId` for the
 * pay columns, and the last two for the employment record.
 */
export type SalarySettingIds = { staffInfoId: Id; storeStaffId: Id; settingMapperId: Id; staff_id: Id; store_id: Id };

export interface PayrollDependent {
  /**
   * A code from `relationLabels`; one that is not listed there is counted as 기타.
   */
  relation: string;
}

/** The workplace's own allowances, for the person's kind of pay. */
interface WorkplaceAllowanceDefault {
  /**
   * Null when the workplace has no row for the person's kind of pay.
   */
  storeExtraPay: StoreExtraPay | null;
  storeWeeklyPay: boolean;
  storeAnnualPay: boolean;
}

/**
 * Passed around as a Partial: a missing key means that the record was not read, and the save
 * relies on this to decide what it may write.
 */
export interface SettingRecords extends WorkplaceAllowanceDefault {
  staffData: PayrollStaffData;
  contract: PayrollStaffContract;
  allowance: StaffAllowanceSetting;
  deduction: StaffDeductionSetting;
  columns: PayrollCustomColumnValue[];
  dependents: PayrollDependent[];
  employment: EmploymentDetailRecord | null;
}

/** What can be changed. An index is that of the chosen row or tab; an amount is missing while its field is empty. */
export interface Settings {
  incomeType: number;
  withHoldingIndex: number;
  overseaWorkIndex: number;
  overWorkIndex: number;
  nightWorkIndex: number;
  holidayWorkIndex: number;
  weeklyWorkIndex: number;
  annualWorkIndex: number;
  /**
   * The complete list, not just the edited columns, since the save sends it whole. Its order
   * matters, as a column is addressed by its place.
   */
  deductArray: PayrollCustomColumnValue[];
  supportSmallCompanyIndex: number;
  nationalPension: boolean;
  healthInsurance: boolean;
  hireInsurance: boolean;
  /**
   * Undefined, the empty field, is saved as 0.
   */
  nationalPensionAmount: number | undefined;
  healthInsuranceAmount: number | undefined;
  hireInsuranceAmount: number | undefined;
}

/**
 * `losesChanges` goes by the keys, so a setting that is handed over counts as changed even if its
 * value is the same.
 */
export type ChangeSettings = (changes: Partial<Settings>) => void;

/**
 * Gives every setting a value even when records are missing, so the form can be drawn before or
 * without them. The save calls it again and lays the changes on top, which sends untouched
 * settings back as they were read.
 */
export function settingsOf(records: Partial<SettingRecords>): Settings {
  const { contract, staffData, allowance, deduction, columns = [] } = records;
  const withholding = deduction?.settingWithholding;
  const insurance = deduction?.settingInsurance;
  const paid = paidAllowances(allowance);
  // Tab 0 is paid. With allowances read, an unpaid one gives 1; with none read, all five stand at
  // 0, which is also what is saved first for a person without a kind of pay.
  const paidIndex = (isPaid: boolean) => (isPaid || !allowance ? 0 : 1);
  // Gives -1 for a type that the form has no row for, such as INTEREST, and `Math.max` below turns
  // that into row 0. The shown row can thus differ from the contract, which is why the save asks
  // `changes.incomeType` and not this index.
  const incomeType = incomeTypes.findIndex(({ taxType }) => taxType === contract?.taxType);
  const ratio = withholdingRatios.findIndex(({ deductionRatio }) => deductionRatio === withholding?.deductionRatio);
  return {
    incomeType: Math.max(incomeType, 0),
    withHoldingIndex: Math.max(ratio, 0),
    overseaWorkIndex: staffData?.isOverseasWork === true ? 1 : 0,
    overWorkIndex: paidIndex(paid.overTimePay),
    nightWorkIndex: paidIndex(paid.nightPay),
    holidayWorkIndex: paidIndex(paid.holidayPay),
    weeklyWorkIndex: paidIndex(paid.weeklyPay),
    annualWorkIndex: paidIndex(paid.annualPay),
    deductArray: columns,
    supportSmallCompanyIndex: withholding?.smallBusinessTaxReduction === true ? 1 : 0,
    nationalPension: insurance?.pensionInsurance?.enabled === true,
    healthInsurance: insurance?.healthInsurance?.enabled === true,
    hireInsurance: insurance?.employInsurance?.enabled === true,
    nationalPensionAmount: numberOf(insurance?.pensionInsurance?.remunerate),
    healthInsuranceAmount: numberOf(insurance?.healthInsurance?.remunerate),
    hireInsuranceAmount: numberOf(insurance?.employInsurance?.remunerate),
  };
}

/** The columns with one amount changed. The calculation takes no empty amounts, so from now on they are 0. */
export function withAmount(columns: readonly PayrollCustomColumnValue[], amount: number | undefined, index: number) {
  // `||` replaces null and undefined in the other columns too: the values null and 5, with 100 put
  // at place 1, become 0 and 100. The columns are copied, so the array handed in stays as it was.
  return columns.map((column, place) => ({ ...column, value: (place === index ? amount : column.value) || 0 }));
}

const relationLabels: Record<string, string> = {
  DIRECT_ANCESTOR: '소득자의 직계존속',
  MARRIAGE_PARTNER_DIRECT_ANCESTOR: '배우자의 직계존속',
  MARRIAGE_PARTNER: '배우자',
  CHILD: '직계비속(자녀,입양자)',
  DIRECT_DESCENDANT_EXCEPT_CHILD: '직계비속(4제외)',
  SIBLINGS: '형제자매',
  RECIPIENT: '수급자(1~6)',
  ETC: '기타(위탁아동)',
};

function countByRelation(dependents: readonly PayrollDependent[]): { key: string; value: number }[] {
  const counts = new Map<string, number>();
  for (const { relation } of dependents) {
    // Counting goes by label and not by code, so different unlisted relations add up in one entry.
    const label = relationLabels[relation] ?? '기타';
    counts.set(label, (counts.get(label) ?? 0) + 1);
  }
  // A Map keeps the order of first insertion, so the list follows the order in which the labels
  // first occur.
  return [...counts].map(([key, value]) => ({ key, value }));
}

/**
 * Derived from the function, so that a fact added there reaches the form without a second list to
 * keep in step.
 */
export type SettingFacts = ReturnType<typeof factsOf>;

/** What the form only shows. */
export function factsOf(records: Partial<SettingRecords>) {
  const { staffData, deduction, dependents = [], storeExtraPay } = records;
  // Two counts from the deduction record. They are independent of the list of dependants, which is
  // read separately and counted by relation.
  const family = deduction?.settingWithholding?.dependents;
  // Any other status is shown as not registered. While the staff data is missing the text stays
  // empty, because nothing is known yet.
  const isConnected = staffData?.zorvelAccountRegistStatus === 'CONNECT_COMPLETE_ACCOUNT';
  return {
    salaryType: payBasisText(records.employment),
    canSeeSalary: staffData ? (isConnected ? '조회가능' : '조회불가(미등록)') : '',
    overWorkCompanyPay: storeExtraPay?.overtime_pay_enabled === true,
    nightWorkCompanyPay: storeExtraPay?.night_pay_enabled === true,
    holidayWorkCompanyPay: storeExtraPay?.holiday_pay_enabled === true,
    weeklyWorkCompanyPay: records.storeWeeklyPay === true,
    annualWorkCompanyPay: records.storeAnnualPay === true,
    dependentArray: countByRelation(dependents),
    dependencyNum: numberOf(family?.numberOfDependents),
    underTwenty: numberOf(family?.numberOfChildrenUnderTwenty),
  };
}
