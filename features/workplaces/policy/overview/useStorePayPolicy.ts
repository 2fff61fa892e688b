/*
 * Loads the rules of the current store and turns them into the sections of the overview. A pull, a
 * host update or a word from another scene loads them again.
 */
import { getStoreSetting } from '#/api/clients/schedules';
import { getStorePolicy } from '#/api/clients/storePolicy';
import { StoreSettingService } from '#/api/clients/storeSettings';
import { useHostUpdate } from '#/core/hostRequests';
import { useSceneRefresh } from '#/core/ownScene';
import { openScene } from '#/core/scenes';
import { listOf } from '#/core/serverValues';
import { currentStoreId } from '#/core/storage/currentIds';
import { useLoad } from '#/ui/loading/useLoad';
import { pushSectionData, type WorkplaceRules } from './policySections';

/** One call after the other, so that a lost connection is told once. */
async function loadRules(): Promise<WorkplaceRules & { store_id: string }> {
  // Read anew on each load, so a reload follows a change of workplace.
  const store_id = await currentStoreId();
  const policy = await getStorePolicy(store_id);
  const { data } = await StoreSettingService.getEnterpriseSetting(store_id);
  const { setting } = await getStoreSetting(store_id);
  const workRules = StoreSettingService.convertEnterpriseInfo(listOf(data));
  return { store_id, policy, workRules, scheduler: setting ?? {} };
}

export function useStorePayPolicy() {
  const { value: rules, isRefreshing, hasFailed, reload, refresh } = useLoad(loadRules);
  useHostUpdate('StorePayPolicy', refresh);
  // When both flags are set, update wins, so a single load is started.
  useSceneRefresh(({ update, successChangePolicy }) => {
    if (update) refresh();
    else if (successChangePolicy) void reload();
  });

  // Takes the id that came with the rules, so the editor opens for the store on display; before
  // the first load it is undefined.
  const editPayPolicy = () => openScene('payPolicy', { store_id: rules?.store_id, prevSceneName: 'storePayPolicy' });
  // Stays empty until rules have come, which makes the list show its placeholder.
  const sections = rules ? pushSectionData(rules, editPayPolicy) : [];
  return { sections, refreshing: isRefreshing, hasFailed, reload, refresh };
}
