import { useState } from 'react';
import { inviteStoreInvitation, retryInviteStoreInvitation } from '#/api/clients/invitations';
import { useOwnScene } from '#/core/ownScene';
import type { SceneProps } from '#/core/scenes';
import { required } from '#/core/serverValues';
import { currentStoreId } from '#/core/storage/currentIds';
import { useSending } from '#/ui/loading/useSending';
import { managerRoleOf, managerRoles } from './managerRoles';

/** The address is sent as it was typed: the server judges it. */
export function useManagerInvitation({
  isExpired,
  passRoleId,
  invitationCodeId,
  onRefresh,
}: SceneProps['costManageAdd']) {
  const scene = useOwnScene();
  const [email, setEmail] = useState('');
  const [roleIndex, setRoleIndex] = useState(isExpired ? managerRoles.indexOf(managerRoleOf(passRoleId)) : 0);
  const role = managerRoles[roleIndex]!;
  const { isSending, send } = useSending(onRefresh);

  const sendInvitation = () =>
    send(async () => {
      const storeId = await currentStoreId();
      if (isExpired) await retryInviteStoreInvitation(storeId, required(invitationCodeId));
      else await inviteStoreInvitation(storeId, { email, roleId: role.roleId });
      scene.close();
    });

  return { email, setEmail, role, roleIndex, setRoleIndex, isSending, sendInvitation };
}
