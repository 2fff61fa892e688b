/** What a user may do in a workplace: the back end gives a role id, screens ask for an authority. */
export const ROLE_ID_TYPE = {
  FULL: 'FULL_AUTHORITY',
  MID: 'INTERMEDIATE_AUTHORITY',
  VIEW: 'VIEWING_AUTHORITY',
  TAX: 'TAX_ACCOUNTANT_AUTHORITY',
} as const;

export type RoleType = (typeof ROLE_ID_TYPE)[keyof typeof ROLE_ID_TYPE];

/** The role ids that a manager can be given. */
export const ROLE_ID = { FULL: 16, MID: 32, VIEW: 8 } as const;

const ownerRoles: readonly unknown[] = [4, 6];

const rolesByType: [RoleType, readonly unknown[]][] = [
  [ROLE_ID_TYPE.FULL, [...ownerRoles, ROLE_ID.FULL, 18]],
  [ROLE_ID_TYPE.MID, [ROLE_ID.MID, 34]],
  [ROLE_ID_TYPE.VIEW, [ROLE_ID.VIEW, 10]],
  [ROLE_ID_TYPE.TAX, [64, 66]],
];

/** Role ids count only as numbers: one that arrives as text gives no authority. */
export function getRoleType(roleId: unknown): RoleType | undefined {
  return rolesByType.find(([, ids]) => ids.includes(roleId))?.[0];
}

export function hasPermissions(allowed: readonly RoleType[], roleId: unknown): boolean {
  const type = getRoleType(roleId);
  return type !== undefined && allowed.includes(type);
}

export const hasFullAuthority = (roleId: unknown) => getRoleType(roleId) === ROLE_ID_TYPE.FULL;

/** Every authority but the tax accountant's. */
export function isManagerRole(roleId: unknown): boolean {
  return hasPermissions([ROLE_ID_TYPE.FULL, ROLE_ID_TYPE.MID, ROLE_ID_TYPE.VIEW], roleId);
}

export function isOwner(roleId: unknown): boolean {
  return ownerRoles.includes(roleId);
}
