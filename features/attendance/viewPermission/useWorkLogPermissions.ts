/*
 * Loads the current store's permissions sorted by name, changes them in memory and sends the whole
 * list on save. Loading and sending share one busy flag.
 */
import { getCommuteOpenSetting, getCommuteOpenStatusList } from '#/api/clients/staff';
import { useOwnScene, useSceneRefresh } from '#/core/ownScene';
import { recordsOf } from '#/core/serverValues';
import { currentStoreId } from '#/core/storage/currentIds';
import { sortByName } from '#/domain/staff/sortByName';
import { useLoad } from '#/ui/loading/useLoad';
import { useSending } from '#/ui/loading/useSending';
import { permissionChange, withAllFlipped, withOneFlipped } from './permissionEntries';

async function loadEntries() {
  const { commute_open_status_list } = await getCommuteOpenStatusList({ type: 1, store_id: await currentStoreId() });
  return sortByName(recordsOf(commute_open_status_list));
}

export function useWorkLogPermissions() {
  const scene = useOwnScene();
  const { value: entries, isLoading, hasFailed, reload, setValue, whenLoaded } = useLoad(loadEntries);
  const { isSending, send } = useSending();

  useSceneRefresh(({ needToUpdate }) => {
    if (needToUpdate) void reload();
  });

  // The list comes from whenLoaded, not from this render's entries. The scene closes after the
  // request has resolved; a rejected one skips the close and leaves the flips on screen.
  const save = () =>
    whenLoaded((loaded) => {
      void send(async () => {
        await getCommuteOpenSetting(permissionChange(loaded, await currentStoreId()));
        scene.close();
      });
    });

  return {
    entries,
    isBusy: isLoading || isSending,
    hasFailed,
    reload,
    // Works on the value that setValue hands in, so quick flips build on each other.
    flipOne: (userId: number) => setValue((before) => withOneFlipped(before, userId)),
    flipAll: () => setValue(withAllFlipped),
    save,
  };
}
