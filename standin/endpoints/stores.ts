/** The user's workplaces: the list, and the details of one. */
import type { StoreInfoForUpdateRecord, StoreListRow, StoreModule } from '#/api/clients/store';
import type { Store } from '../data/stores';
import { refuse, signed, unsigned, type Call } from '../endpoint';
import { markStepDone } from '../features/workplaces/data';
import { managedStore, storeOf } from '../lookups';

/**
 * The order here is the order in which unused modules are offered.
 */
const moduleTypes = ['HR', 'EXPENSE', 'SALES'] as const;

/**
 * Invitations hold an email address rather than a user id, so the caller's own address is looked
 * up first and compared exactly, including upper and lower case.
 */
function isInvited({ world, account }: Call, { invitations }: Store): boolean {
  const { email } = world.people[account.userId]!;
  return invitations.some((invitation) => invitation.email === email);
}

function listRow(call: Call, store: Store): StoreListRow {
  const { store_id, store_name, module_type, timezone_id, service_type, notify_count, type_division } = store;
  // Undefined means that the user has no role here and is only invited. The row then shows role 0
  // together with isinvited true, so the two must be derived from the same value.
  const role_id = store.roles[call.account.userId];
  const company = call.world.companies[String(store.company_id)];
  return {
    store_id,
    store_name,
    store_reg_num: company?.regNumber ?? '',
    role_id: role_id ?? 0,
    module_type,
    timezone_id,
    service_type,
    isinvited: role_id === undefined,
    notify_count,
    type_division,
  };
}

/** The owner of a company is also offered the modules that it does not use yet. */
function missingModules(rows: readonly StoreListRow[]): StoreListRow[] {
  // The first row with role 4 or 6 becomes the pattern for the offered rows. Without one the user
  // gets no offers in this group.
  const owned = rows.find(({ role_id }) => role_id === 4 || role_id === 6);
  if (!owned) return [];
  // QUENDRIX counts as SALES. A company with an HR and a QUENDRIX workplace is therefore offered
  // only EXPENSE.
  const used = rows.map(({ module_type }) => (module_type === 'QUENDRIX' ? 'SALES' : module_type));
  return moduleTypes
    .filter((type) => !used.includes(type))
    .map((module_type) => ({ ...owned, store_id: undefined, store_name: '', module_type, notify_count: 0 }));
}

function storeModules(call: Call): StoreModule[] {
  // The test is against undefined, not for truth, so a stored role of 0 would still count as
  // belonging to the workplace.
  const mine = Object.values(call.world.stores).filter(
    (store) => store.roles[call.account.userId] !== undefined || isInvited(call, store),
  );
  // Grouped by company, in the order in which each company first turns up. Workplaces without a
  // company all share the null key.
  const groups = new Map<number | null, StoreListRow[]>();
  for (const store of mine) {
    groups.set(store.company_id, [...(groups.get(store.company_id) ?? []), listRow(call, store)]);
  }
  // The null group is not one company, so no unused modules are worked out for it.
  return [...groups].map(([store_group_id, rows]) => ({
    store_group_id,
    store_list: store_group_id === null ? rows : [...rows, ...missingModules(rows)],
  }));
}

/**
 * The client reads the city under names ending in _e as well, so both spellings are sent with the
 * same value.
 */
function infoForUpdate(store: Store): StoreInfoForUpdateRecord {
  return {
    ...store,
    city_detail_e: store.city_detail,
    city_name_e: store.city_name,
    nick_id: `kelvo${store.store_id}`,
  };
}

export const storeEndpoints = [
  signed('GET', '/api/v3/store/owner/newlist', (call) => ({ store_module_list: storeModules(call) })),
  unsigned('POST', '/api/v3/store/getStoreInfoForUpdate', (call) => ({
    storeInfoForUpdateVO: infoForUpdate(storeOf(call, call.body.store_id)),
  })),
  unsigned('POST', '/api/v3/store/updateStoreInfo', (call) => {
    const { store_name, store_phone, country_code, detail_address, detail_address2, postal_code } = call.body;
    // Checked before anything is looked up or written, so an empty name leaves the workplace as it
    // was.
    if (!store_name) refuse(1407, '사업장명을 입력해주세요.');
    // The request says detail_name where the workplace keeps city_detail; without the renaming,
    // infoForUpdate would go on showing the old value.
    const { city_name, detail_name: city_detail } = call.body;
    const changes = { store_name, store_phone, country_code, detail_address, detail_address2, postal_code };
    Object.assign(managedStore(call, call.body.store_id), changes, { city_name, city_detail });
  }),
  unsigned('POST', '/api/v3/store/myStoreAddress', (call) => {
    const store = storeOf(call, call.body.store_id);
    return { storeAddressVO: { ...store, detail_address_e: store.detail_address } };
  }),
  unsigned('POST', '/api/v3/store/updateWorkTable', (call) =>
    markStepDone(call.world, managedStore(call, call.body.store_id).store_id, 'step4'),
  ),
];
