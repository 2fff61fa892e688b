/** What the server tells of the current workplace's team. */
import { getStoreInvitation, type StoreInvitation } from '#/api/clients/invitations';
import { getStoreManger, type StoreManagerList } from '#/api/clients/managers';
import { currentStoreId } from '#/core/storage/currentIds';
import type { SalesUserRecord } from '../service/records';
import { getSalesUsers } from '../service/SalesService';

/** A list may be missing: that of the sales staff is when the server refuses. */
export interface Team {
  managers: Partial<StoreManagerList>;
  invitations?: StoreInvitation[] | null;
  salesUsers?: SalesUserRecord[] | null;
}

export async function loadTeam(): Promise<Team> {
  const storeId = await currentStoreId();
  const [managers, invitations, salesUsers] = await Promise.all([
    getStoreManger({ store_id: storeId }),
    getStoreInvitation(storeId),
    getSalesUsers(),
  ]);
  return { managers, invitations: invitations.data, salesUsers: salesUsers.response };
}
