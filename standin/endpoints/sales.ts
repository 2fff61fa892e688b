/** The sales module of a company. */
import { signed } from '../endpoint';
import { storeOf } from '../lookups';

export const salesEndpoints = [
  /** The other workplaces of the company: their sales records may be opened from this one. */
  signed('GET', '/v1/sales/sales-stores/:storeId/integration/stores', (call) => {
    const { store_id, company_id } = storeOf(call, call.ids.storeId);
    const storeIds = Object.values(call.world.stores)
      .filter((store) => company_id !== null && store.company_id === company_id && store.store_id !== store_id)
      .map((store) => store.store_id);
    return { response: { storeIds, salesStoreId: store_id } };
  }),
];
