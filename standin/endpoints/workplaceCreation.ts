/** New workplaces, and the regions and places where they are looked for. */
import type { StoreGroup } from '#/api/clients/workplaceCreation';
import { cities, places, regions } from '../data/geography';
import { store, withCallingCode, type Store } from '../data/stores';
import { refuse, signed, unsigned, type Call } from '../endpoint';
import { isOwnerOf, storeOf } from '../lookups';

/**
 * The one way here to bring a workplace into world.stores; the register and module calls all end
 * in it.
 */
function open({ world, account }: Call, known: Partial<Store> & { store_name: string }): Store {
  if (!known.store_name) refuse(1407, '사업장명을 입력해주세요.');
  // The id and roles come after the spread on purpose. When known is a copy of another workplace,
  // the new one still gets its own id and the caller as its only member, with role 4.
  const opened = store({ ...known, store_id: ++world.lastId, roles: { [account.userId]: 4 } });
  world.stores[opened.store_id] = opened;
  return opened;
}

function ownGroups(call: Call): StoreGroup[] {
  // A company belongs to the list when the caller owns at least one of its workplaces; being on
  // the staff of one is not enough.
  const owned = Object.values(call.world.stores).filter(({ store_id }) => isOwnerOf(call, store_id));
  return Object.values(call.world.companies)
    .filter(({ id }) => owned.some(({ company_id }) => company_id === id))
    .map(({ id, name, regNumber }) => ({ storeGroupId: id, storeName: name, storeRegNum: regNumber }));
}

function registerDomestic(call: Call): Store {
  const { store_db_id, store_group_id } = call.body;
  const { stores, registeredStores } = call.world;
  // Places that are merely registered are tried first, then workplaces already opened. The second
  // search lets somebody open a place that another user runs already.
  const found = registeredStores[store_db_id] ?? Object.values(stores).find((one) => one.store_db_id === store_db_id);
  if (!found) refuse(1408, '등록할 사업장을 찾을 수 없습니다.');
  // Spreading found copies its details, and company_id then replaces the one it had. An empty or
  // zero group id becomes null, which means no company.
  return open(call, { ...found, company_id: Number(store_group_id) || null });
}

function registerAbroad(call: Call): Store {
  const { store_name, store_phone, country_code, city_name, detail_name, detail_address, postal_code } = call.body;
  // Decides only the time zone: KR gets Asia/Seoul and every other country gets America/New_York.
  const isHome = country_code === 'KR';
  const timezone_id = isHome ? 'Asia/Seoul' : 'America/New_York';
  const address = { country_code, city_name, city_detail: detail_name, detail_address, postal_code };
  return open(call, { store_name, store_phone, ...address, timezone_id });
}

function makeStore(call: Call): { data: number } {
  const { groupId, storeName } = call.body;
  const module_type = call.ids.moduleType as Store['module_type'];
  // The type comes from the path, where any word can stand, so the cast above proves nothing until
  // this check has passed.
  if (!['HR', 'EXPENSE', 'SALES'].includes(module_type)) refuse(1409, '사업장 종류를 확인해주세요.');
  // A group is optional, but a given one must be among the caller's own, or a workplace could be
  // opened in somebody else's company. The id is converted because storeGroupId is compared with
  // ===.
  if (groupId && !ownGroups(call).some(({ storeGroupId }) => storeGroupId === Number(groupId))) {
    refuse(1405, '권한이 없습니다.');
  }
  return { data: open(call, { store_name: storeName, module_type, company_id: Number(groupId) || null }).store_id };
}

/**
 * Registered places have no roles, so the default makes them yield no owners instead of failing.
 * Roles 4 and 6 both count as running the workplace, as in the list of workplaces.
 */
function ownersOf({ world }: Call, { store_id, roles = {} }: Partial<Store>) {
  return Object.entries(roles)
    .filter(([, role]) => role === 4 || role === 6)
    .map(([userId]) => ({
      owner_username: world.people[userId]!.username,
      owner_phone: world.people[userId]!.phone,
      store_id,
    }));
}

/** Each workplace once, with everybody who runs it. */
function findStore(call: Call) {
  const { store_name, city_code } = call.body;
  const { stores, registeredStores } = call.world;
  // Registered places go first, which matters below: same[0] then gives the name and address from
  // the registration when there is one. A city code that is empty, zero or not a number leaves the
  // city out of the search.
  const found = [...Object.values(registeredStores), ...Object.values(stores)]
    .filter((one) => one.store_name.includes(store_name))
    .filter((one) => !Number(city_code) || one.city_code === Number(city_code));
  // The Set keeps the first appearance of each store_db_id. One registered place opened by two
  // users gives three matches but a single row, with both owners in already_resister_stores.
  return [...new Set(found.map(({ store_db_id }) => store_db_id))].map((store_db_id) => {
    const same = found.filter((one) => one.store_db_id === store_db_id);
    return {
      store_db_id,
      name: same[0]!.store_name,
      address: same[0]!.detail_address,
      type_division: 1,
      already_resister_stores: same.flatMap((one) => ownersOf(call, one)),
    };
  });
}

export const workplaceCreationEndpoints = [
  signed('GET', '/api/v3/store/groups', (call) => ({ data: { list: ownGroups(call) } })),
  unsigned('POST', '/api/v3/store/create', ({ body, world }) => {
    if (!body.name) refuse(1407, '사업장명을 입력해주세요.');
    // Creating only adds a place that can be found; it has no members yet. The id returned here is
    // what the client sends to the register call, which opens the workplace.
    const store_db_id = ++world.lastId;
    const { name, tel, detail_name: city_detail, city_code, city_name, detail_address } = body;
    const store_phone = withCallingCode(tel);
    const address = { city_code, city_name, city_detail, detail_address };
    world.registeredStores[store_db_id] = { store_db_id, store_name: name, store_phone, ...address };
    return { store_db_id };
  }),
  unsigned('POST', '/api/v3/store/register', (call) => {
    // A store_db_id decides the path: with one, the details are copied from the known place;
    // without one, they are read from the body.
    const { store_id } = call.body.store_db_id ? registerDomestic(call) : registerAbroad(call);
    return { entity: { storeId: store_id, newDivision: 1 } };
  }),
  signed('POST', '/api/v3/store/:storeId/certificate', (call) => {
    // Found with storeOf, not through an owner's lookup, and stored as a number even if the body
    // sends text.
    storeOf(call, call.ids.storeId).type_division = Number(call.body.type_division);
  }),

  unsigned('POST', '/api/v3/store/loadingLocation', () => ({ locationList: regions })),
  unsigned('POST', '/api/v3/store/findStore', (call) => ({ storeList: findStore(call) })),
  signed('POST', '/api/v3/store/getSearchCityInfo', ({ body }) => {
    // Both sides are put in lower case, so part of a name is enough in any spelling of capitals.
    const text = String(body.region_name).toLowerCase();
    return { cityInfoList: cities.filter(({ region_name }) => region_name.toLowerCase().includes(text)) };
  }),
  signed('POST', '/api/v3/store/findStoreByGoogle', ({ body }) => {
    const found = places.filter(({ name }) => name.toLowerCase().includes(String(body.store_name).toLowerCase()));
    // The search by name refuses when it finds nothing, while the details call below answers with
    // an empty list for an unknown place_id.
    if (found.length === 0) refuse(1807, 'No place was found.');
    // The matches are wrapped in a second array: entities holds one element, which is the list
    // itself.
    return {
      entities: [found.map(({ place_id, name, formatted_address }) => ({ place_id, name, formatted_address }))],
    };
  }),
  signed('POST', '/api/v3/store/findStoreDetailByGoogle', ({ body }) => ({
    entities: places.filter(({ place_id }) => place_id === body.place_id),
  })),

  // Modules are added below the same path as the calls above: this one comes last.
  signed('POST', '/api/v3/store/:moduleType', makeStore),
];
