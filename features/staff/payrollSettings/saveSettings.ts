/** The five writes of the payroll settings. Each replaces a whole record, so none is made unless that record was read. */
import type { Id } from '#/api/clients/endpoint';
import {
  postSalaryTypeDaily,
  postZorvelDeductInfo,
  postZorvelOtherValue,
  postZorvelStaffInfo,
  updateZorvelContract,
  type StaffAllowanceSetting,
  type StaffDeductionChange,
  type TaxType,
} from '#/api/clients/payrollTax';
import { createSender } from '#/ui/loading/useSending';
import { incomeTypes, withholdingRatios } from '../payRecords';
import { settingsOf, type SalarySettingIds, type SettingRecords, type Settings } from './settings';

type Records = Partial<SettingRecords>;

function deductionChange(settings: Settings, taxType: TaxType): StaffDeductionChange {
  const ratio = { deductionRatio: withholdingRatios[settings.withHoldingIndex]?.deductionRatio };
  return {
    taxType,
    settingInsurance: {
      employInsurance: { enabled: settings.hireInsurance, remunerate: settings.hireInsuranceAmount ?? 0 },
      healthInsurance: { enabled: settings.healthInsurance, remunerate: settings.healthInsuranceAmount ?? 0 },
      pensionInsurance: { enabled: settings.nationalPension, remunerate: settings.nationalPensionAmount ?? 0 },
    },
    settingWithholding: {
      smallBusinessTaxReduction: settings.supportSmallCompanyIndex === 1,
      ...(settings.incomeType === 0 && ratio),
    },
  };
}

function allowanceChange(settings: Settings): StaffAllowanceSetting {
  const paid = (index: number) => ({ enabled: index === 0 });
  return {
    settingExtraPay: {
      overtimePay: paid(settings.overWorkIndex),
      nightPay: paid(settings.nightWorkIndex),
      holidayPay: paid(settings.holidayWorkIndex),
    },
    settingWeeklyPay: paid(settings.weeklyWorkIndex),
    settingAnnualPay: paid(settings.annualWorkIndex),
  };
}

/** Without a kind of pay there were no allowances to read, and the form's are the first. */
const knowsAllowances = ({ allowance, contract }: Records) =>
  Boolean(allowance) || contract?.salaryType === 'UNDEFINED';

function isSaved(name: string, records: Records): boolean {
  if (name === 'incomeType') return Boolean(records.contract);
  if (name === 'overseaWorkIndex') return Boolean(records.staffData);
  if (name === 'deductArray') return true;
  return name.endsWith('WorkIndex') ? knowsAllowances(records) : Boolean(records.deduction);
}

/** Whether something was changed in a record that will not be written. */
export const losesChanges = (changes: Partial<Settings>, records: Records) =>
  Object.keys(changes).some((name) => !isSaved(name, records));

/** Settles when all have ended. Each fails alone, and the user is told. False when nothing of the form has been saved. */
export async function saveSettings(
  payrollStoreId: Id,
  { storeStaffId, staffInfoId, settingMapperId }: SalarySettingIds,
  records: Records,
  changes: Partial<Settings>,
): Promise<boolean> {
  const { contract, staffData, deduction } = records;
  const settings = { ...settingsOf(records), ...changes };
  const writes: Promise<unknown>[] = [];
  if (contract) {
    // An income type that the form has no row for stays, unless another was chosen.
    const taxType = incomeTypes[changes.incomeType ?? -1]?.taxType ?? contract.taxType;
    writes.push(updateZorvelContract(payrollStoreId, storeStaffId, { salaryType: contract.salaryType, taxType }));
  }
  if (staffData) {
    writes.push(postZorvelStaffInfo(payrollStoreId, storeStaffId, { isOverseasWork: settings.overseaWorkIndex === 1 }));
  }
  if (contract && deduction) {
    // They go back to the income type they were read for, also when another has been chosen.
    writes.push(postZorvelDeductInfo(settingMapperId, contract.taxType, deductionChange(settings, contract.taxType)));
  }
  if (contract && knowsAllowances(records)) {
    writes.push(
      postSalaryTypeDaily(settingMapperId, { salaryType: contract.salaryType, ...allowanceChange(settings) }),
    );
  }
  if (settings.deductArray.length > 0)
    writes.push(postZorvelOtherValue(staffInfoId, { updates: settings.deductArray }));
  const outcomes = await Promise.all(writes.map((write) => createSender()(() => write)));
  const isUntouched = outcomes.length === 0 && Object.keys(changes).length === 0;
  return isUntouched || outcomes.some(({ status }) => status === 'done');
}
