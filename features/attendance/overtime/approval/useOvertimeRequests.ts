/*
 * Loads the role and the pending requests of the current workplace, loads them again when a
 * refresh of the scene asks for it, and opens a request for its decision. The role that came with
 * the list decides whether a press opens anything.
 */
import { useEffect } from 'react';
import { getRequestExtraRollsList, type OvertimeRequest } from '#/api/clients/workRecords';
import { useSceneRefresh } from '#/core/ownScene';
import { openScene } from '#/core/scenes';
import { listOf } from '#/core/serverValues';
import { currentStoreId } from '#/core/storage/currentIds';
import { loadRoleId } from '#/domain/roles/loadRoleId';
import { checkFullAuthority } from '#/domain/roles/permission';
import { usePressGuard } from '#/ui/buttons/usePressGuard';
import { useLoad } from '#/ui/loading/useLoad';
import { WheelPicker } from '#/ui/wheelPicker/WheelPicker';

async function loadPending() {
  // A failure in one of these calls fails the whole load, so the role and the rows arrive together
  // or not at all.
  const roleId = await loadRoleId();
  const { entities } = await getRequestExtraRollsList({ store_id: await currentStoreId() });
  return { roleId, historyList: listOf(entities) };
}

export function useOvertimeRequests() {
  const { value, hasFailed, reload } = useLoad(loadPending);
  const preventPressingWhileRouting = usePressGuard();

  // Runs once on mount; the refresh below hides the picker again, whether or not the list has to
  // be reloaded.
  useEffect(() => WheelPicker.hide(), []);
  useSceneRefresh(({ needToUpdate }) => {
    WheelPicker.hide();
    if (needToUpdate) void reload();
  });

  // Without full authority the press does nothing.
  const review = preventPressingWhileRouting((overtimeWorkApp: OvertimeRequest) => {
    if (checkFullAuthority(value?.roleId)) openScene('overTimeWorkDecision', { overtimeWorkApp });
  });

  // After a decision, old rows do not pass for those that could not be loaded.
  return { historyList: hasFailed ? undefined : value?.historyList, hasFailed, reload, review };
}
