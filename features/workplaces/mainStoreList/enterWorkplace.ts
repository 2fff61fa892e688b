import type { Id } from '#/api/clients/endpoint';
import { getAffiliatedStoreIdList } from '#/api/clients/sales';
import { CommonData } from '#/core/commonData';
import { openScene } from '#/core/scenes';
import { AuthService } from '#/core/storage/AuthService';
import type { StoreListItem } from '#/state/storeGroups';
import type { NewModule } from '../moduleCreator';
import { storeNameOf } from './storeNames';

type GroupId = Id | null | undefined;

const storage = AuthService.getInstance();

/** The recorded calls of one app and the sales of the other are one module. */
const modules: Partial<Record<string, NewModule['moduleType']>> = {
  HR: 'HR',
  EXPENSE: 'EXPENSE',
  SALES: 'SALES',
  QUENDRIX: 'SALES',
};

/**
 * Makes the workplace the current one and opens its module. A module that has no workplace yet is first created with
 * `create`; whoever is only invited is asked for the code. Rejects, and opens nothing, when a call fails. Opens nothing
 * either when a reply comes too late and `isWanted` says no: another user may have signed in meanwhile.
 */
export async function enterWorkplace(
  store: StoreListItem,
  groupId: GroupId,
  create: (module: NewModule) => Promise<Id>,
  isWanted = () => true,
): Promise<void> {
  await storage.setStoreId(store.store_id);
  const moduleType = modules[store.module_type];
  if (!moduleType) return;

  if (!store.store_id) {
    const id = await create({ moduleType, groupId, storeName: store.fakeStoreName });
    if (!isWanted()) return;
    if (moduleType === 'HR') return enterHr(store, id, store.fakeStoreName);
    await chooseWorkplace(groupId, id, store.fakeStoreName);
    // The list of the sales workplace before would keep this one from its own transcripts.
    if (moduleType === 'SALES') await storage.setSalesAffiliatedStoreList([id]);
  } else {
    if (moduleType === 'HR') return enterHr(store, store.store_id, storeNameOf(store));
    if (store.isinvited) return openScene('inviteExpense', { selectedStoreId: store.store_id });
    await chooseWorkplace(groupId, store.store_id, storeNameOf(store));
    if (moduleType === 'SALES') {
      const affiliated = await getAffiliatedStoreIdList(store.store_id);
      if (!isWanted()) return;
      await storage.setSalesAffiliatedStoreList(affiliated);
    }
  }
  // Invoices and calls are dated on this clock, which would otherwise stay that of the workplace before.
  CommonData.getInstance().setTimezone(store.timezone_id ?? '');
  openScene(moduleType === 'EXPENSE' ? 'costHome' : 'salesHome');
}

async function chooseWorkplace(groupId: GroupId, id: Id, name: string): Promise<void> {
  await storage.setStoreGroupId(groupId);
  await storage.setStoreName(name);
  await storage.setStoreId(id);
}

async function enterHr(store: StoreListItem, id: Id, name: string): Promise<void> {
  await chooseHrWorkplace(store, id, name);
  openScene('dashboard');
}

/** Makes an HR workplace the current one. Without a time zone it has the device's. */
export async function chooseHrWorkplace(
  { timezone_id, service_type }: Partial<StoreListItem>,
  id: Id,
  name: string,
): Promise<void> {
  const workplace = CommonData.getInstance();
  workplace.setTimezone(timezone_id ?? '');
  workplace.setStoreId(id);
  workplace.setServiceType(service_type ?? 0);
  await storage.setStoreName(name);
  await storage.setStoreId(id);
  await storage.setServiceType(service_type ?? 0);
}
