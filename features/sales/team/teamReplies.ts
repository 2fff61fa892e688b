/** What the server tells of the current workplace's team. */
import { getStoreInvitation, type StoreInvitation } from '#/api/clients/invitations';
import { getStoreManger, type StoreManagerList } from '#/api/clients/managers';
import { isOwner } from '#/core/roles';
import { AuthService } from '#/core/storage/AuthService';
import { loadRoleId } from '#/domain/roles/loadRoleId';
import type { SalesUserRecord } from '../service/records';
import { getSalesUsers } from '../service/SalesService';

/** A list may be missing: that of the sales staff is when the server refuses. */
export interface Team {
  managers: Partial<StoreManagerList>;
  invitations?: StoreInvitation[] | null;
  salesUsers?: SalesUserRecord[] | null;
}

const storage = AuthService.getInstance();

export const currentStoreId = async () => (await storage.getStoreId()) ?? '';

export async function loadTeam(): Promise<Team> {
  const storeId = await currentStoreId();
  const [managers, invitations, salesUsers] = await Promise.all([
    getStoreManger({ store_id: storeId }),
    getStoreInvitation(storeId),
    getSalesUsers(),
  ]);
  return { managers, invitations: invitations.data, salesUsers: salesUsers.response };
}

export const isUserOwner = async () => isOwner(await loadRoleId());
