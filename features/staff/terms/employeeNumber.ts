/** The employee number is kept by the payroll-transfer service, not with the terms. */
import type { Id } from '#/api/clients/endpoint';
import { updateZorvelContract } from '#/api/clients/payrollTax';
import { isId, readPayrollStoreId } from '#/features/staff/payrollIds';
import { tell } from '#/ui/alerts';

/** Gives the number as the service now has it; nothing, after saying so, for somebody whom it does not know. */
export async function saveEmployeeNumber(staffNum: string, storeStaffId?: Id | null): Promise<string | undefined> {
  const payrollStoreId = await readPayrollStoreId();
  if (!payrollStoreId || !isId(storeStaffId)) {
    await tell('급여 서비스에 등록되지 않은 직원이라 사번은 저장되지 않았습니다.');
    return undefined;
  }
  const { response } = await updateZorvelContract(payrollStoreId, storeStaffId, { staffNum });
  return response?.staffNum ?? staffNum;
}
