import { useState } from 'react';
import { getRoleId } from '#/api/clients/user';
import { useSceneRefresh } from '#/core/ownScene';
import { hasPermissions, ROLE_ID_TYPE } from '#/core/roles';
import { openScene } from '#/core/scenes';
import { AuthService } from '#/core/storage/AuthService';
import { storeTime } from '#/core/time';
import { alertNoPermission } from '#/domain/roles/permission';
import { useLoad } from '#/ui/loading/useLoad';
import { loadStoreInfo, timeZoneText } from './storeInfo';

async function loadPage() {
  const storage = AuthService.getInstance();
  const storeId = (await storage.getStoreId()) ?? '';
  const { data: roleId } = await getRoleId((await storage.getUserId()) ?? '', storeId);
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
    openPolicy: () =>
      hasPermissions([ROLE_ID_TYPE.FULL], value?.roleId ?? 0) ? openScene('storePayPolicy') : alertNoPermission(),
  };
}
