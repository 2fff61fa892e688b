/** Where the signed-in user is, and what the user may do there. */
import { hasPermissions, ROLE_ID_TYPE } from '#/core/roles';
import { AuthService } from '#/core/storage/AuthService';
import { alertNoPermission } from '#/domain/roles/permission';

export const currentStoreId = async () => (await AuthService.getInstance().getStoreId()) ?? '';

/** Only full authority may change attendance. Everybody else, and a user whose role is not known, is told so. */
export function checkFullAuthority(roleId: number | undefined): boolean {
  const isAllowed = hasPermissions([ROLE_ID_TYPE.FULL], roleId);
  if (!isAllowed) alertNoPermission();
  return isAllowed;
}
