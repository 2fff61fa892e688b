/*
 * Loads the incomplete records of the current store, for a period or altogether, and opens the
 * editor for a pressed one. The role is loaded along with the records and kept in the same value,
 * so a press is judged without another request. When the editor's scene reports a change through
 * `fromWorkRecored`, everything is loaded again.
 */
import {
  getAbnormalCommuteForStore,
  getAbnormalCommuteForStoreDate,
  type AbnormalRecordEntry,
} from '#/api/clients/workRecords';
import { EventTracker } from '#/core/analytics';
import { useSceneRefresh } from '#/core/ownScene';
import { recordsOf } from '#/core/serverValues';
import { currentStoreId } from '#/core/storage/currentIds';
import { storeTime } from '#/core/time';
import { loadRoleId } from '#/domain/roles/loadRoleId';
import { checkFullAuthority } from '#/domain/roles/permission';
import { useLoad } from '#/ui/loading/useLoad';
import { WheelPicker } from '#/ui/wheelPicker/WheelPicker';
import { editingOfOne, openWorkRecordEditor } from '../editor/editorProps';
import { generateDataSource } from './monthSections';

/** Moments on the first and the last day. Unless both are given, all records are listed. */
export interface ListedDays {
  startTimestamp?: number;
  endTimestamp?: number;
}

async function loadRecords({ startTimestamp, endTimestamp }: ListedDays) {
  const roleId = await loadRoleId();
  const store_id = await currentStoreId();
  // Both ends must be truthy to ask for a period; one alone, or a 0, asks for all records. The
  // period is widened to whole days in the store's time zone, so moments at 15:00 and 22:00 still
  // cover their full days.
  const { storeAbnormalCommuteList } = await (startTimestamp && endTimestamp
    ? getAbnormalCommuteForStoreDate({
        store_id,
        start_date: storeTime(startTimestamp).startOf('day').valueOf(),
        end_date: storeTime(endTimestamp).endOf('day').valueOf(),
      })
    : getAbnormalCommuteForStore({ store_id }));
  return { roleId, dataSource: generateDataSource(recordsOf(storeAbnormalCommuteList ?? [])) };
}

export function useAbnormalRecords(days: ListedDays) {
  const { value, isLoading, hasFailed, reload } = useLoad(() => loadRecords(days));
  useSceneRefresh(({ fromWorkRecored }) => {
    if (fromWorkRecored) void reload();
  });

  function onPressItem(entry: AbnormalRecordEntry): void {
    // Without full authority a press does nothing, although the row still looks pressable.
    if (!checkFullAuthority(value?.roleId)) return;
    WheelPicker.hide();
    EventTracker.track('uncheckedList_list_select');
    // The clock times are added under the names `start_time_e` and `end_time_e` on a copy, so the
    // listed entry stays unchanged.
    const record = { ...entry, start_time_e: entry.commute_start_time, end_time_e: entry.commute_end_time };
    openWorkRecordEditor({ ...editingOfOne(record), prevSceneName: 'uncheckedList' });
  }

  // After an edit, old records do not pass for those that could not be loaded.
  const dataSource = hasFailed ? [] : (value?.dataSource ?? []);
  return { dataSource, isSpinnerShow: isLoading, hasFailed, reload, onPressItem };
}
