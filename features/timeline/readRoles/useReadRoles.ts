/*
 * Loads the roles that can be chosen, keeps the current selection and saves it. Presses go through
 * toggledRole, which needs the offered roles to know what TOTAL stands for. With a post id the
 * choice is sent to the server before the caller hears of it; without one it is just handed back.
 */
import { useState } from 'react';
import {
  getViewPermissionList,
  postViewPermissionModification,
  READ_ROLE,
  type ReadAuthorityItem,
  type ReadRole,
} from '#/api/clients/posts';
import { useOwnScene } from '#/core/ownScene';
import type { SceneProps } from '#/core/scenes';
import { recordsOf } from '#/core/serverValues';
import { tell } from '#/ui/alerts';
import { useLoad } from '#/ui/loading/useLoad';
import { useSending } from '#/ui/loading/useSending';
import { postsChanged } from '../posts/postsChanged';
import { toggledRole } from './toggledRole';

/** Only the writing of a hiring post makes it public. */
async function loadOffer(): Promise<ReadAuthorityItem[]> {
  // Entries without a code are dropped, because the code is both the row's key and the value that
  // is saved.
  return recordsOf((await getViewPermissionList()).data).filter(
    ({ roleCode }) => roleCode && roleCode !== READ_ROLE.PUBLIC_VONTREL && roleCode !== READ_ROLE.STAFF_APP_NOTICE,
  );
}

export function useReadRoles({
  storeId,
  postId,
  selectedRoleArray,
  selectedSettingAuth,
}: SceneProps['settingTimeLine']) {
  const scene = useOwnScene();
  const [selection, setSelection] = useState(selectedRoleArray ?? []);
  const offer = useLoad(loadOffer);
  const { isSending, send } = useSending();
  const items = offer.value ?? [];

  function toggle(role: ReadRole): void {
    // Empty until the roles have loaded.
    const offered = items.map(({ roleCode }) => roleCode);
    setSelection((before) => toggledRole(before, role, offered));
  }

  async function save(): Promise<void> {
    // An empty selection is refused before anything is sent.
    if (selection.length === 0) return tell('조회권한을 설정하고 저장해주세요.');
    const { status } = await send(async () => {
      // Compared with undefined, so an id of 0 would still be saved. If the request rejects, the
      // callback is not reached.
      if (postId !== undefined) await postViewPermissionModification(storeId, postId, { readRoles: selection });
      scene.close();
      selectedSettingAuth(selection, postId);
    });
    if (status === 'failed') scene.leaveNews(postsChanged);
  }

  return { offer, items, selection, toggle, save, isBusy: offer.isLoading || isSending };
}
