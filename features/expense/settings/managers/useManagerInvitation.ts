/*
 * Keeps the state of the invitation form and sends it. A new invitation goes through an order from
 * `createOrder`, which has a way to look whether it has arrived; an expired one is sent again by
 * its id.
 */
import { useState } from 'react';
import { getStoreInvitation, inviteStoreInvitation, retryInviteStoreInvitation } from '#/api/clients/invitations';
import { createOrder } from '#/api/order';
import { useOwnScene } from '#/core/ownScene';
import type { SceneProps } from '#/core/scenes';
import { listOf, required } from '#/core/serverValues';
import { currentStoreId } from '#/core/storage/currentIds';
import { useSending } from '#/ui/loading/useSending';
import { managerRoleOf, managerRoles } from './managerRoles';

interface Invitation {
  email: string;
  roleId: number;
}

const createInvitationOrder = () =>
  createOrder<Invitation, unknown>({
    send: async (invitation) => inviteStoreInvitation(await currentStoreId(), invitation),
    async look({ email, roleId }) {
      // An expired invitation does not count as arrived.
      const pending = listOf((await getStoreInvitation(await currentStoreId())).data).filter((one) => !one.isExpired);
      // The server's role is mapped before it is compared, so an id such as 64 matches the viewing
      // role. The address must match exactly.
      const isThere = pending.some((one) => one.email === email && managerRoleOf(one.roleId).roleId === roleId);
      return isThere ? { arrived: undefined } : 'absent';
    },
  });

/** The address is sent as it was typed: the server judges it. */
export function useManagerInvitation({
  isExpired,
  passRoleId,
  invitationCodeId,
  onRefresh,
}: SceneProps['costManageAdd']) {
  const scene = useOwnScene();
  const [email, setEmail] = useState('');
  // `managerRoleOf` returns the very objects of `managerRoles`, so `indexOf` finds them: role 34
  // gives index 1.
  const [roleIndex, setRoleIndex] = useState(isExpired ? managerRoles.indexOf(managerRoleOf(passRoleId)) : 0);
  const role = managerRoles[roleIndex]!;
  // The initializer runs once, so one order lasts as long as the form, across renders and repeated
  // presses.
  const [invite] = useState(createInvitationOrder);
  const { isSending, send } = useSending(onRefresh);

  const sendInvitation = () =>
    send(async () => {
      if (isExpired) await retryInviteStoreInvitation(await currentStoreId(), required(invitationCodeId));
      else await invite({ email, roleId: role.roleId });
      // Reached only when the sending did not throw, so after a failure the form stays open with
      // what was typed.
      scene.close();
    });

  return { email, setEmail, role, roleIndex, setRoleIndex, isSending, sendInvitation };
}
