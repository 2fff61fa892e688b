import type { Id } from '#/api/clients/endpoint';
import { strings } from '#/core/texts/strings';
import { isId } from '#/domain/payroll/payrollIds';
import { tell } from '#/ui/alerts';

/** Why the service's record of a person cannot be changed: it has none, or does not know the user. */
export const tellNoPayrollAccess = (storeStaffId: Id | null | undefined) =>
  tell(isId(storeStaffId) ? strings.noPermission : '급여 서비스에 등록되지 않은 직원입니다.');
