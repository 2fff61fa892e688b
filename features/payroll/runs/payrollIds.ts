/** The ids in the payroll service, stored at the link to it. A missing one is sent as "null", which is refused. */
import { AuthService } from '#/core/storage/AuthService';

const read = async (key: string) => String(await AuthService.getInstance().getItem(key));

export const payrollStoreIdText = () => read('payroll_store_id');
export const payrollUserIdText = () => read('payroll_user_id');
