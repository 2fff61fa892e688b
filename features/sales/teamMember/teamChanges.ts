/** Invites and removes. Each rejects unless it was done, and the user has then been told why. */
import { deleteStoreCode, inviteStoreInvitation } from '#/api/clients/invitations';
import { removeManager } from '#/api/clients/managers';
import { failWithAlert } from '#/api/failure';
import type { ServerReply } from '#/api/reply';
import { isSuccess } from '#/api/request';
import { required, textOf } from '#/core/serverValues';
import { currentStoreId } from '#/core/storage/currentIds';
import { strings } from '#/core/texts/strings';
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

/** The sales back end refuses with an ordinary reply, which nobody else shows. */
async function unlessRefused(call: Promise<ServerReply>): Promise<void> {
  const reply = await call;
  if (!isSuccess(reply)) await failWithAlert(textOf(reply.return_message) || strings.invalidAttempt);
}

export async function inviteMember(email: string, isStaff: boolean): Promise<unknown> {
  if (isStaff) return unlessRefused(inviteSalesUsers({ email }));
  return inviteStoreInvitation(await currentStoreId(), { email, roleId: fullAuthority });
}

export async function removeMember({ isStaff, isSendInvite, userId, invitationCodeId }: TeamEntry): Promise<unknown> {
  const id = required(isSendInvite ? invitationCodeId : userId);
  if (isStaff) return unlessRefused(isSendInvite ? deleteSalesInvite(id) : deleteSalesUser(id));
  const storeId = await currentStoreId();
  return isSendInvite ? deleteStoreCode(storeId, id) : removeManager({ store_id: storeId, user_id: id });
}
