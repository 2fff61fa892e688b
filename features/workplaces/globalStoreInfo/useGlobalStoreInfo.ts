import { useState } from 'react';
import { useSceneRefresh } from '#/core/ownScene';
import { hasFullAuthority } from '#/core/roles';
import { openScene } from '#/core/scenes';
import { currentStoreId } from '#/core/storage/currentIds';
import { storeTime } from '#/core/time';
import { loadRoleId } from '#/domain/roles/loadRoleId';
import { alertNoPermission } from '#/domain/roles/permission';
import { useLoad } from '#/ui/loading/useLoad';
import { loadStoreInfo, timeZoneText } from './storeInfo';

async function loadPage() {
  const storeId = await currentStoreId();
  const roleId = await loadRoleId(storeId);
  return { roleId, info: await loadStoreInfo(storeId) };
}

/** What is stored of a workplace abroad, and the ways to change it. */
export function useGlobalStoreInfo() {
  const { value, hasFailed, reload } = useLoad(loadPage);
  const [timeZone] = useState(() => timeZoneText(storeTime().format('Z')));
  useSceneRefresh(({ needToUpdate }) => needToUpdate && void reload());
  return {
    info: value?.info,
    timeZone,
    hasFailed,
    reload,
    // Before the page has loaded the form gets nothing, and takes everything from its own load.
    edit: () => openScene('storeInfoSettingEditGlobal', value?.info),
    openPolicy: () => (hasFullAuthority(value?.roleId) ? openScene('storePayPolicy') : alertNoPermission()),
  };
}
