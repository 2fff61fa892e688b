/** Creates a company's module workplaces, and never one of them twice. */
import type { Id } from '#/api/clients/endpoint';
import { newStoreList } from '#/api/clients/store';
import { makeStore } from '#/api/clients/workplaceCreation';
import { failWithAlert } from '#/api/failure';
import { strings } from '#/core/texts/strings';
import { buildStoreGroups, type StoreGroupRecord } from '#/state/storeGroups';

export interface NewModule {
  moduleType: 'HR' | 'EXPENSE' | 'SALES';
  groupId?: Id | null;
  storeName: string;
}

async function loadGroups(): Promise<StoreGroupRecord[]> {
  const { store_module_list } = await newStoreList();
  try {
    return buildStoreGroups(store_module_list);
  } catch {
    return failWithAlert(strings.invalidAttempt);
  }
}

const idsIn = (groups: readonly StoreGroupRecord[]) =>
  new Set(groups.flatMap(({ storeList }) => storeList.map(({ store_id }) => store_id)));

function findModule(groups: readonly StoreGroupRecord[], wanted: NewModule, known: ReadonlySet<number | undefined>) {
  // Where no company was named, the server chooses.
  const possible = groups.filter(
    ({ storeGroupId }) => !wanted.groupId || String(storeGroupId) === String(wanted.groupId),
  );
  return possible
    .flatMap(({ storeList }) => storeList)
    .find(
      ({ store_id, store_name, module_type }) =>
        !known.has(store_id) &&
        store_name.trim() === wanted.storeName.trim() &&
        (module_type === 'QUENDRIX' ? 'SALES' : module_type) === wanted.moduleType,
    );
}

async function addModule({ moduleType, groupId = null, storeName }: NewModule): Promise<number> {
  const { data } = await makeStore(moduleType, { groupId, storeName });
  return data || failWithAlert(strings.invalidAttempt);
}

/**
 * Gives the function that creates a module and answers with its workplace's id. A creation that failed may have reached
 * the server all the same, so what is asked for again is first looked for among the workplaces that were not there
 * before the first try. `shown` is the list as the user sees it; one that did not load is asked for first.
 * `create` is for workplaces that arise by another call than the one that adds a module.
 */
export function moduleCreator() {
  const knownBefore = new Map<string, ReadonlySet<number | undefined>>();

  return async (module: NewModule, shown: readonly StoreGroupRecord[], create = addModule): Promise<number> => {
    const { moduleType, groupId = null, storeName } = module;
    const key = JSON.stringify([moduleType, groupId, storeName]);
    const known = knownBefore.get(key);
    if (known) {
      const created = findModule(await loadGroups(), module, known);
      if (created?.store_id) return created.store_id;
    } else knownBefore.set(key, idsIn(shown.length > 0 ? shown : await loadGroups()));

    return create(module);
  };
}
