/** The sales module's own data. A refusal of the server is no failure here: it gives the empty answer. */
import { salesAPI } from '#/api/request';
import type { Id } from './endpoint';

const path = (salesStoreId: Id) => `/v1/sales/sales-stores/${salesStoreId}`;

/** The workplaces whose sales records may be opened from a sales workplace, itself included as the last. */
export async function getAffiliatedStoreIdList(salesStoreId: Id): Promise<Id[]> {
  const reply = await salesAPI<{ response?: { storeIds?: Id[]; salesStoreId: Id } }>(
    `${path(salesStoreId)}/integration/stores`,
    'get',
  );
  const { storeIds, salesStoreId: ownId } = (reply.success && reply.response) || {};
  return storeIds ? [...storeIds, ownId ?? salesStoreId] : [];
}
