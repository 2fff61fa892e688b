/** The gate in front of what only some users of a workplace may do. */
import { getRoleId } from '#/api/clients/user';
import { hasFullAuthority, hasPermissions, type RoleType } from '#/core/roles';
import { currentIds } from '#/core/storage/currentIds';
import { strings } from '#/core/texts/strings';
import { tell } from '#/ui/alerts';

export function alertNoPermission(): void {
  void tell(strings.noPermission);
}

/** For a role that is at hand. Anybody without full authority, and a user whose role is not known, is told so. */
export function checkFullAuthority(roleId: unknown): boolean {
  const isAllowed = hasFullAuthority(roleId);
  if (!isAllowed) alertNoPermission();
  return isAllowed;
}

/**
 * Whether the signed-in user has one of the authorities in the current workplace, asked anew each time. When not, the
 * user has been told so: by this gate, or by the access layer when the role could not be read.
 */
export async function isPermitted(allowed: readonly RoleType[]): Promise<boolean> {
  const { userId, storeId } = await currentIds();
  if (userId && storeId) {
    try {
      const { data: roleId } = await getRoleId(userId, storeId);
      if (hasPermissions(allowed, roleId)) return true;
    } catch {
      return false;
    }
  }
  alertNoPermission();
  return false;
}
