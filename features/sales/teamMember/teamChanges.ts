/** Invites and removes. Each rejects unless it was done, and the user has then been told why. */
import { deleteStoreCode, inviteStoreInvitation } from '#/api/clients/invitations';
import { removeManager } from '#/api/clients/managers';
import { createOrder } from '#/api/order';
import { hasFullAuthority, ROLE_ID } from '#/core/roles';
import { recordsOf, required } from '#/core/serverValues';
import { currentStoreId } from '#/core/storage/currentIds';
import { deleteSalesInvite, deleteSalesUser, inviteSalesUsers } from '../service/SalesService';
import { loadTeam } from '../team/teamReplies';

export interface TeamEntry {
  /** Sales staff; all others are managers. */
  isStaff?: boolean;
  /** An invitation that has not been accepted yet. */
  isSendInvite?: boolean;
  userId?: number;
  invitationCodeId?: number;
}

interface Invitation {
  email: string;
  isStaff: boolean;
}

async function isInTeam({ email, isStaff }: Invitation): Promise<boolean> {
  const { managers, invitations, salesUsers } = await loadTeam();
  const invited = recordsOf(invitations).filter(({ isExpired, roleId }) => !isExpired && hasFullAuthority(roleId));
  const members = isStaff ? recordsOf(salesUsers) : [...recordsOf(managers.full_manager), ...invited];
  return members.some((member) => member.email === email);
}

/** Gives the function that invites somebody, as sales staff or as a manager with full authority. */
export const memberInviter = () =>
  createOrder<Invitation, unknown>({
    async send({ email, isStaff }, empty) {
      if (isStaff) return inviteSalesUsers(Object.assign(empty, { email }));
      return inviteStoreInvitation(await currentStoreId(), Object.assign(empty, { email, roleId: ROLE_ID.FULL }));
    },
    look: async (invitation) => ((await isInTeam(invitation)) ? { arrived: undefined } : 'absent'),
  });

export async function removeMember({ isStaff, isSendInvite, userId, invitationCodeId }: TeamEntry): Promise<unknown> {
  const id = required(isSendInvite ? invitationCodeId : userId);
  if (isStaff) return isSendInvite ? deleteSalesInvite(id) : deleteSalesUser(id);
  const storeId = await currentStoreId();
  return isSendInvite ? deleteStoreCode(storeId, id) : removeManager({ store_id: storeId, user_id: id });
}
