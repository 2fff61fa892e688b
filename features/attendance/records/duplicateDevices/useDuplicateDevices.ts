/*
 * Loads the phones that are still to be reviewed and the role of the user, and offers the two
 * actions on them. Confirming a phone or coming back from the record editor loads the list again.
 * A load that finds no phones closes the scene, so neither action has to check for the end itself.
 */
import type { Id } from '#/api/clients/endpoint';
import {
  confirmRollsDeviceDuplicate,
  getDeviceDuplicateList,
  type DuplicateDeviceEntry,
  type DuplicateRecord,
} from '#/api/clients/workRecords';
import { EventTracker } from '#/core/analytics';
import { useOwnScene, useSceneRefresh } from '#/core/ownScene';
import { listOf } from '#/core/serverValues';
import { loadRoleId } from '#/domain/roles/loadRoleId';
import { checkFullAuthority } from '#/domain/roles/permission';
import { useLoad } from '#/ui/loading/useLoad';
import { useSending } from '#/ui/loading/useSending';
import { editingOfOne, openWorkRecordEditor } from '../editor/editorProps';

export interface ReviewedWorkplace {
  service_type?: number;
  store_id?: Id;
}

export type SharedPhone = DuplicateDeviceEntry['deviceList'];

/** The phones that several people have clocked in with. With none left to review, the scene closes. */
export function useDuplicateDevices({ service_type, store_id }: ReviewedWorkplace) {
  const scene = useOwnScene();

  async function loadDeviceDuplicateList(): Promise<SharedPhone[]> {
    const { mapList } = await getDeviceDuplicateList({ service_type: service_type || 0, store_id: store_id || 0 });
    const phones = listOf(listOf(mapList).map(({ deviceList }) => deviceList));
    // This sits in the loader itself, so a reload that comes back empty closes the scene just like
    // the first load.
    if (phones.length === 0) scene.close({ update: true });
    return phones;
  }

  const list = useLoad(loadDeviceDuplicateList);
  const role = useLoad(loadRoleId);
  const { isSending, send } = useSending({ update: true });
  // Opening the editor changes no phone, so it has its own sender without `update: true`. Either
  // sender turns the spinner on.
  const opening = useSending();

  useSceneRefresh(({ fromWorkRecored }) => {
    if (fromWorkRecored) void list.reload();
  });

  return {
    // After a change, old records do not pass for those that could not be loaded.
    duplicateList: list.hasFailed ? [] : (list.value ?? []),
    isSpinnerShow: list.isLoading || role.isLoading || isSending || opening.isSending,
    hasFailed: list.hasFailed,
    reload: list.reload,

    confirm: (phone: SharedPhone) =>
      send(async () => {
        const { create_at, parent_uuid } = phone;
        // `finally` waits for the reload and then passes a rejection on, so the event below is
        // tracked only for a confirmation that succeeded.
        const confirmed = confirmRollsDeviceDuplicate({ action: 1, create_at, parent_uuid, store_id: phone.store_id });
        // Also after a lost answer: the confirmation may have arrived.
        await confirmed.finally(list.reload);
        EventTracker.track('confirmRequired_confirm');
      }),

    edit: (record: DuplicateRecord) =>
      void opening.send(async () => {
        // A role that failed to load is asked for again here. `isOnTop` is read after that wait,
        // because the user may have left or opened another scene meanwhile.
        if (!checkFullAuthority(role.value ?? (await loadRoleId())) || !scene.isOnTop()) return;
        openWorkRecordEditor({ ...editingOfOne(record), prevSceneName: 'duplicatedList' });
      }),
  };
}
