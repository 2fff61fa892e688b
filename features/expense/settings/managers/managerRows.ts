/*
 * Turns the server's groups of managers and its invitations into rows of one shape for the list.
 */
import type { StoreInvitation } from '#/api/clients/invitations';
import type { StoreManagerList } from '#/api/clients/managers';
import { IMAGE_RESIZE_HOST } from '#/core/configuration';
import { listOf, textOf } from '#/core/serverValues';
import { managerRoleOf } from './managerRoles';

/**
 * `invitation` is what tells the two kinds of row apart; the list goes by it.
 */
export interface ManagerRow {
  title: string;
  email: string;
  imageAddress?: string;
  /** Of somebody who has not joined yet. */
  invitation?: StoreInvitation;
}

/**
 * The order here is the order on the screen.
 */
const groups = [
  ['owner_manager', '오너권한'],
  ['full_manager', '전체권한'],
  ['mid_manager', '중간권한'],
  ['look_manager', '보기권한'],
] as const;

/**
 * A full address is kept. A bare path such as 'profile/1.jpg' is put behind the resizing host,
 * after `/unsafe/`.
 */
function imageAddressOf(path: string): string | undefined {
  if (!path) return undefined;
  return /^https?:\/\//.test(path) ? path : `https://${IMAGE_RESIZE_HOST}/unsafe/${path}`;
}

/** The managers from the highest authority down, then the open invitations. */
export function managerRows(managers: Partial<StoreManagerList>, invitations?: StoreInvitation[]): ManagerRow[] {
  // A manager without a name is shown by the label of the group alone.
  const joined = groups.flatMap(([group, label]) =>
    listOf(managers[group]).map(({ user_name, email, profile_img }) => ({
      title: textOf(user_name) ? `${user_name}(${label})` : label,
      email: textOf(email),
      imageAddress: imageAddressOf(textOf(profile_img)),
    })),
  );
  // Nobody has a name here yet, so the role stands as the title. The whole invitation goes along,
  // since sending it again needs its id and role.
  const invited = listOf(invitations).map((invitation) => ({
    title: managerRoleOf(invitation.roleId).label,
    email: textOf(invitation.email),
    invitation,
  }));
  return [...joined, ...invited];
}
