/** The employee number is kept by the payroll-transfer service, not with the terms. */
import type { Id } from '#/api/clients/endpoint';
import { updateZorvelContract } from '#/api/clients/payrollTax';
import { isId, readPayrollStoreId } from '#/domain/payroll/payrollIds';
import { tell } from '#/ui/alerts';

/** Gives the number as the service now has it; nothing, after saying why, where it cannot be saved. */
export async function saveEmployeeNumber(staffNum: string, storeStaffId?: Id | null): Promise<string | undefined> {
  const payrollStoreId = await readPayrollStoreId();
  if (!payrollStoreId || !isId(storeStaffId)) {
    const reason = isId(storeStaffId) ? '급여 서비스를 이용할 권한이 없어' : '급여 서비스에 등록되지 않은 직원이라';
    await tell(`${reason} 사번은 저장되지 않았습니다.`);
    return undefined;
  }
  const { response } = await updateZorvelContract(payrollStoreId, storeStaffId, { staffNum });
  return response?.staffNum ?? staffNum;
}
