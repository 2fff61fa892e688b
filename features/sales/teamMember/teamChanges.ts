/** Invites and removes. Each rejects unless it was done, and the user has then been told why. */
import { deleteStoreCode, inviteStoreInvitation } from '#/api/clients/invitations';
import { removeManager } from '#/api/clients/managers';
import { required } from '#/core/serverValues';
import { currentStoreId } from '#/core/storage/currentIds';
import { deleteSalesInvite, deleteSalesUser, inviteSalesUsers } from '../service/SalesService';

export interface TeamEntry {
  /** Sales staff; all others are managers. */
  isStaff?: boolean;
  /** An invitation that has not been accepted yet. */
  isSendInvite?: boolean;
  userId?: number;
  invitationCodeId?: number;
}

const fullAuthority = 16;

export async function inviteMember(email: string, isStaff: boolean): Promise<unknown> {
  if (isStaff) return inviteSalesUsers({ email });
  return inviteStoreInvitation(await currentStoreId(), { email, roleId: fullAuthority });
}

export async function removeMember({ isStaff, isSendInvite, userId, invitationCodeId }: TeamEntry): Promise<unknown> {
  const id = required(isSendInvite ? invitationCodeId : userId);
  if (isStaff) return isSendInvite ? deleteSalesInvite(id) : deleteSalesUser(id);
  const storeId = await currentStoreId();
  return isSendInvite ? deleteStoreCode(storeId, id) : removeManager({ store_id: storeId, user_id: id });
}
