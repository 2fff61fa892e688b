/*
 * Loads managers and invitations as one list and opens the invitation form from it. Both ways into
 * the form carry `reload`, so that it can refresh the list.
 */
import { getStoreInvitation, type StoreInvitation } from '#/api/clients/invitations';
import { getStoreManger } from '#/api/clients/managers';
import { openScene } from '#/core/scenes';
import { textOf } from '#/core/serverValues';
import { currentStoreId } from '#/core/storage/currentIds';
import { useLoad } from '#/ui/loading/useLoad';
import { managerRows } from './managerRows';

async function loadRows() {
  const storeId = await currentStoreId();
  // The two are asked for together and for the same workplace. If either fails the whole load
  // fails, so half a list is never shown.
  const [managers, invitations] = await Promise.all([
    getStoreManger({ store_id: storeId }),
    getStoreInvitation(storeId),
  ]);
  return managerRows(managers, invitations.data);
}

export function useManagerList() {
  // Empty until a value is there, so the screen can draw at once.
  const { value: rows = [], isLoading, hasFailed, reload } = useLoad(loadRows);
  return {
    rows,
    isLoading,
    hasFailed,
    reload,
    invite: () => openScene('costManageAdd', { onRefresh: reload, isExpired: false, passEmail: '', passRoleId: 0 }),
    resend: ({ email, roleId, invitationCodeId }: StoreInvitation) =>
      openScene('costManageAdd', {
        onRefresh: reload,
        isExpired: true,
        passEmail: textOf(email),
        passRoleId: roleId,
        invitationCodeId,
      }),
  };
}
