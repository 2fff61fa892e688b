/**
 * The ids in the payroll service, stored at the link to it. Where there is no link, it is tried again first. Without one
 * the id is sent as "null", which is refused.
 */
import { AuthService } from '#/core/storage/AuthService';
import { ensurePayrollLink } from '#/domain/payroll/payrollLink';

async function read(key: string): Promise<string> {
  await ensurePayrollLink({ isNeeded: true });
  return String(await AuthService.getInstance().getItem(key));
}

export const payrollStoreIdText = () => read('payroll_store_id');
export const payrollUserIdText = () => read('payroll_user_id');
