/** The roles that a manager of an expense workplace can be given, and what each may do. */
import { hasFullAuthority, hasPermissions, ROLE_ID, ROLE_ID_TYPE } from '#/core/roles';

export interface ManagerRole {
  label: string;
  roleId: number;
}

const full: ManagerRole = { label: '전체권한', roleId: ROLE_ID.FULL };
const middle: ManagerRole = { label: '중간권한', roleId: ROLE_ID.MID };
const viewing: ManagerRole = { label: '보기권한', roleId: ROLE_ID.VIEW };

/** In the order in which they are offered. */
export const managerRoles: readonly ManagerRole[] = [full, middle, viewing];

/** Whatever is neither of the two higher ones counts as viewing. */
export function managerRoleOf(roleId: unknown): ManagerRole {
  if (hasFullAuthority(roleId)) return full;
  return hasPermissions([ROLE_ID_TYPE.MID], roleId) ? middle : viewing;
}

const permissions: [text: string, roles: readonly ManagerRole[]][] = [
  ['각종 서류의 생성/조회/수정/삭제', [full, middle]],
  ['현금흐름(캐시 플로우) 통계 조회', managerRoles],
  ['매입/매출내역 통계 조회', managerRoles],
  ['미수금 내역확인', managerRoles],
  ['입금내역의 분류 및 수정', [full, middle]],
  ['거래처 정보의 생성/조회/수정/삭제', managerRoles],
  ['상품/품목 정보의 생성/조회/수정/삭제', managerRoles],
  ['(내사업장) 은행계좌 생성/조회/수정/삭제', [full]],
  ['(내사업장) 카드정보 생성/조회/수정/삭제', [full]],
  ['(내사업장) 홈택스 연동 생성/조회/수정/삭제', [full]],
  ['관리자 초대/삭제', [full, middle]],
];

/** Only for showing: it is the server that allows and refuses. */
export const permissionsOf = (role: ManagerRole) =>
  permissions.map(([text, roles]) => ({ text, isIncluded: roles.includes(role) }));
