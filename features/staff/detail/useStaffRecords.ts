import type { PayrollStaffContract } from '#/api/clients/payrollTax';
import { getAnnualLeave, getEmployments, getRetirementStaff, getStaffInfoOne } from '#/api/clients/staff';
import { myStoreAddress } from '#/api/clients/store';
import { useOwnScene, useSceneRefresh } from '#/core/ownScene';
import { listOf, required } from '#/core/serverValues';
import { AuthService } from '#/core/storage/AuthService';
import { findPayrollStoreId, isId } from '#/domain/payroll/payrollIds';
import { useLoad } from '#/ui/loading/useLoad';
import {
  hasSalaryType,
  nullWithoutTerms,
  readAllowance,
  readColumns,
  readContract,
  readDeduction,
  readEmployment,
  readStaffData,
} from '../payRecords';
import { useRecords } from '../useRecords';
import { readRoles } from './roles';
import type { StaffInfoProps, StaffRecords } from './staffRecords';

export const readPayrollAuthenticated = () => AuthService.getInstance().getItem('payroll_authenticated');

export type StaffPage = ReturnType<typeof useStaffRecords>;

/** Loads the roles and then, side by side, everything else: when the page opens and when it is told to update. */
export function useStaffRecords(properties: StaffInfoProps) {
  const { staff_id, store_id, storeStaffId, staffInfoId, settingMapperId, fromRetirementPage } = properties;
  const isHire = !fromRetirementPage;
  const scene = useOwnScene();
  const { records, failed, load, put } = useRecords<StaffRecords>();

  const loadRoles = () => load('roles', () => readRoles(staff_id, isHire));
  const loadAnnualLeave = () =>
    load('annualLeave', async () => (await getAnnualLeave(staff_id, store_id)).data ?? null);

  async function loadPaySettings(contract: PayrollStaffContract | undefined): Promise<void> {
    if (!contract || !isId(settingMapperId)) return;
    if (hasSalaryType(contract)) await load('allowance', () => readAllowance(settingMapperId, contract));
    await load('deduction', () => readDeduction(settingMapperId, contract));
  }

  async function loadPay(): Promise<void> {
    const payrollStoreId = await load('payrollStoreId', findPayrollStoreId);
    if (!payrollStoreId || !isId(storeStaffId)) return;
    const isLinked = (await readPayrollAuthenticated()) === 'true';
    await Promise.all([
      load('contract', () => readContract(payrollStoreId, storeStaffId)).then(loadPaySettings),
      isLinked && load('staffData', () => readStaffData(payrollStoreId, storeStaffId)),
      isLinked && isId(staffInfoId) && load('columns', () => readColumns(staffInfoId)),
    ]);
  }

  async function loadPage(): Promise<void> {
    if (!(await loadRoles())) return;
    const readProfile = isHire ? getStaffInfoOne : getRetirementStaff;
    await Promise.all([
      load('employments', async () =>
        listOf((await getEmployments(staff_id, store_id).catch(nullWithoutTerms))?.employments),
      ),
      load('profile', async () => required((await readProfile({ store_id, user_id: staff_id })).profileVO)),
      load('storeAddress', async () => (await myStoreAddress({ store_id })).storeAddressVO ?? null),
      isHire && loadAnnualLeave(),
      loadPay(),
      load('employment', () => readEmployment(staff_id, store_id)),
    ]);
  }

  const { isLoading, reload } = useLoad(loadPage);
  useSceneRefresh(({ needToUpdate }) => {
    if (!needToUpdate) return;
    // The list below sums up the terms.
    scene.leaveNews({ needToUpdate: true });
    void reload();
  });

  return {
    records,
    /** The first load of the roles does not count: until then the page shows nothing that could be out of date. */
    isLoading: isLoading && records.roles !== undefined,
    failed,
    /** Whether something may be sent that rests on these records. If not, the page loads again and the user presses once more. */
    ensureLoaded(...names: (keyof StaffRecords)[]): boolean {
      const areLoaded = names.every((name) => records[name] !== undefined && !failed.includes(name));
      if (!areLoaded) void reload();
      return areLoaded;
    },
    reload,
    loadRoles,
    loadAnnualLeave,
    loadPaySettings,
    put,
  };
}
