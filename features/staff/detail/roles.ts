/** What the viewer may do on the staff detail, and what the staff member may do in the workplace. */
import { getLinkUserId } from '#/api/clients/payrollTransfer';
import { getRoleId } from '#/api/clients/user';
import { getRoleType, hasFullAuthority, ROLE_ID_TYPE } from '#/core/roles';
import { currentIds } from '#/core/storage/currentIds';

export interface Roles {
  /** The viewer's. */
  roleId: number;
  staffRoleId: number;
  isStaffPayrollOwner: boolean;
  isSamePerson: boolean;
}

export async function readRoles(staffId: number, isHire: boolean): Promise<Roles> {
  const { userId, storeId } = await currentIds();
  const { data: roleId } = await getRoleId(userId, storeId);
  const staffRoleId = isHire ? (await getRoleId(staffId, storeId)).data : 0;
  const link = hasFullAuthority(staffRoleId) ? await getLinkUserId(staffId, storeId) : undefined;
  return {
    roleId,
    staffRoleId,
    isStaffPayrollOwner: link?.response?.authenticated === true,
    isSamePerson: String(staffId) === userId,
  };
}

export function authorityLabel({ staffRoleId, isStaffPayrollOwner }: Roles): string {
  const type = getRoleType(staffRoleId);
  if (type === ROLE_ID_TYPE.FULL) return isStaffPayrollOwner ? '전체/급여권한자' : '전체권한자';
  if (type === ROLE_ID_TYPE.MID) return '중간권한자';
  return type === ROLE_ID_TYPE.VIEW ? '보기권한자' : '관리자 권한 추가';
}
