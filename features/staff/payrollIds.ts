import type { Id } from '#/api/clients/endpoint';
import { AuthService } from '#/core/storage/AuthService';
import { strings } from '#/core/texts/strings';
import { ensurePayrollLink } from '#/domain/payroll/payrollLink';
import { tell } from '#/ui/alerts';

/** A workplace that the payroll-transfer service does not know has the text "null" in storage; the host may send NaN. */
export const isId = (id: Id | null | undefined): id is Id => Boolean(id) && id !== 'null';

/** The workplace's id in the payroll-transfer service, if it has one. */
export async function readPayrollStoreId(): Promise<Id | undefined> {
  const id = await AuthService.getInstance().getItem('payroll_store_id');
  return isId(id) ? id : undefined;
}

/** As `readPayrollStoreId`, but rejects while nobody knows whether the workplace has one. */
export async function findPayrollStoreId(): Promise<Id | null> {
  await ensurePayrollLink();
  return (await readPayrollStoreId()) ?? null;
}

/** Why the service's record of a person cannot be changed: it has none, or does not know the user. */
export const tellNoPayrollAccess = (storeStaffId: Id | null | undefined) =>
  tell(isId(storeStaffId) ? strings.noPermission : '급여 서비스에 등록되지 않은 직원입니다.');
