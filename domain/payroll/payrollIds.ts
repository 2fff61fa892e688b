/**
 * The ids in the payroll-transfer service, stored at the link to it. Who or what the service does not know has the text
 * "null" there; the host may send NaN.
 */
import type { Id } from '#/api/clients/endpoint';
import { AuthService } from '#/core/storage/AuthService';
import { ensurePayrollLink } from './payrollLink';

export const isId = (id: Id | null | undefined): id is Id => Boolean(id) && id !== 'null';

async function read(key: string): Promise<Id | undefined> {
  const id = await AuthService.getInstance().getItem(key);
  return isId(id) ? id : undefined;
}

/** As the last link has left it. */
export const readPayrollStoreId = () => read('payroll_store_id');

/** The same after a failed link has been tried again. Rejects while nobody knows whether the workplace has an id. */
export async function findPayrollStoreId(): Promise<Id | null> {
  await ensurePayrollLink();
  return (await readPayrollStoreId()) ?? null;
}

/** For calls that always name the workplace or the user: the service refuses a "null". */
async function findText(key: string): Promise<string> {
  await ensurePayrollLink({ isNeeded: true });
  return String((await read(key)) ?? null);
}

export const payrollStoreIdText = () => findText('payroll_store_id');
export const payrollUserIdText = () => findText('payroll_user_id');
