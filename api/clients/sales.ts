/** What the list of workplaces asks of the sales module. A refusal is no failure here: it gives the empty answer. */
import { salesAPI } from '#/api/request';
import type { Id } from './endpoint';

export const salesStorePath = (salesStoreId: Id) => `/v1/sales/sales-stores/${salesStoreId}`;

/** The workplaces whose sales records may be opened from a sales workplace, itself included as the last. */
export async function getAffiliatedStoreIdList(salesStoreId: Id): Promise<Id[]> {
  const reply = await salesAPI<{ response?: { storeIds?: Id[]; salesStoreId: Id } }>(
    `${salesStorePath(salesStoreId)}/integration/stores`,
    'get',
  );
  const { storeIds, salesStoreId: ownId } = (reply.success && reply.response) || {};
  return storeIds ? [...storeIds, ownId ?? salesStoreId] : [];
}
