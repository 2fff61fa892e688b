/*
 * Fetches the records behind the payroll settings, handing each read to `load` under its name in
 * SettingRecords. The workplace's id comes first, as reads of the payroll service need it. The
 * rest then runs side by side, except that the contract starts a chain of its own: the allowances,
 * the workplace's pay rules and the deductions wait for it.
 */
import type { Id } from '#/api/clients/endpoint';
import {
  getZorvelDependents,
  getZorvelStoreAnnual,
  getZorvelStoreInfo,
  getZorvelStoreWeekly,
} from '#/api/clients/payrollTax';
import { listOf, required } from '#/core/serverValues';
import { readPayrollStoreId } from '#/domain/payroll/payrollIds';
import {
  hasSalaryType,
  readAllowance,
  readColumns,
  readContract,
  readDeduction,
  readEmployment,
  readStaffData,
} from '../payRecords';
import type { LoadRecord } from '../useRecords';
import type { SalarySettingIds, SettingRecords } from './settings';

type Load = LoadRecord<SettingRecords>;

async function loadContractAndItsSettings(load: Load, payrollStoreId: Id, ids: SalarySettingIds): Promise<void> {
  const contract = await load('contract', () => readContract(payrollStoreId, ids.storeStaffId));
  // Allowances and deductions are read for what the contract says, so without it they stay
  // missing, and the save then leaves them alone.
  if (!contract) return;
  if (hasSalaryType(contract)) {
    // The workplace's rules come as rows, told apart by kind of pay; the contract's kind picks the
    // row. Null means that the read went well but held no such row.
    const ownRow = <Row extends { salary_type: string }>(rows: Row[]) =>
      listOf(rows).find(({ salary_type }) => salary_type === contract.salaryType) ?? null;
    await load('allowance', () => readAllowance(ids.settingMapperId, contract));
    await load('storeExtraPay', async () => ownRow((await getZorvelStoreInfo(payrollStoreId)).data));
    await load(
      'storeWeeklyPay',
      async () => ownRow((await getZorvelStoreWeekly(payrollStoreId)).data)?.enabled === true,
    );
  }
  // Outside the check on purpose of order: deductions are read for a contract without a kind of
  // pay too, while the allowances are not.
  await load('deduction', () => readDeduction(ids.settingMapperId, contract));
}

/** Reads side by side what does not hang on one another. Gives the workplace's id in the service once all have ended. */
export async function loadSettings(load: Load, ids: SalarySettingIds): Promise<Id> {
  const payrollStoreId = required(await readPayrollStoreId());
  await Promise.all([
    load('staffData', () => readStaffData(payrollStoreId, ids.storeStaffId)),
    loadContractAndItsSettings(load, payrollStoreId, ids),
    load('columns', () => readColumns(ids.staffInfoId)),
    load('dependents', async () => listOf((await getZorvelDependents(payrollStoreId, ids.storeStaffId)).response)),
    load(
      'storeAnnualPay',
      async () => (await getZorvelStoreAnnual(payrollStoreId)).data?.annual_pay?.annual_pay === true,
    ),
    load('employment', () => readEmployment(ids.staff_id, ids.store_id)),
  ]);
  return payrollStoreId;
}
