import { joinName } from '#/core/nameJoiner';
import { recordsOf, textOf } from '#/core/serverValues';
import type { Team } from './teamReplies';

export const staffLabel = '영업사원/상담사';
export const managerLabel = '관리자';
/** Sales staff have no role in the workplace itself. */
export const staffRoleId = 0;

export interface SalesTeamRow {
  imageUrl?: string | null;
  name?: string;
  authorized: string;
  email: string;
  /** An invitation that has not been accepted yet. */
  isSendInvite: boolean;
  isExpired: boolean;
  roleId: number;
  userId: number;
  invitationCodeId?: number;
}

const managerGroups = ['owner_manager', 'full_manager', 'mid_manager', 'look_manager'] as const;

/** The managers from the owner down, their invitations, then the sales staff who are neither. */
export function teamRows({ managers, invitations, salesUsers }: Team): SalesTeamRow[] {
  const rows = managerGroups
    .flatMap((group) => recordsOf(managers[group]))
    .map(({ profile_img, user_name, email, role_id, user_id }): SalesTeamRow => ({
      imageUrl: profile_img,
      name: textOf(user_name),
      authorized: managerLabel,
      email: textOf(email),
      isSendInvite: false,
      isExpired: false,
      roleId: role_id,
      userId: user_id,
      invitationCodeId: 0,
    }));
  for (const { email, isExpired, roleId, invitationCodeId } of recordsOf(invitations)) {
    const invitation = { isSendInvite: true, isExpired: Boolean(isExpired), invitationCodeId };
    rows.push({ ...invitation, authorized: managerLabel, email: textOf(email), roleId, userId: 0 });
  }
  const listed = new Set(rows.map(({ email }) => email));
  for (const user of recordsOf(salesUsers)) {
    const email = textOf(user.email);
    // Two people without an address are still two.
    if (email && listed.has(email)) continue;
    listed.add(email);
    rows.push({
      imageUrl: user.profile_img,
      name: joinName(user.userName?.firstName, user.userName?.lastName),
      authorized: staffLabel,
      email,
      isSendInvite: user.invitationStatus === 'PENDING',
      isExpired: false,
      roleId: staffRoleId,
      userId: user.userId,
      invitationCodeId: user.invitationId ?? undefined,
    });
  }
  return rows;
}

export const titleOf = ({ name, authorized }: SalesTeamRow) => (name ? `${name}(${authorized})` : authorized);

export function badgeOf({ isExpired, isSendInvite }: SalesTeamRow) {
  if (isExpired) return 'expired';
  return isSendInvite ? 'sent' : undefined;
}
