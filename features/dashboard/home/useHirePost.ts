import { getProfile } from '#/api/clients/user';
import { useOwnScene } from '#/core/ownScene';
import { openScene } from '#/core/scenes';
import { convertProfileData } from '#/domain/posts/timeLinePost';
import { loadRoleId } from '#/domain/roles/loadRoleId';
import { useSending } from '#/ui/loading/useSending';

/** Opens the writing of a hiring post once its author is known, unless the user has gone elsewhere meanwhile. */
export function useHirePost(storeId: string) {
  const scene = useOwnScene();
  const { send } = useSending();

  async function openWriting(): Promise<void> {
    const roleId = await loadRoleId(storeId);
    const { profileVO } = await getProfile();
    if (!roleId || !profileVO || !scene.isOnTop()) return;
    openScene('writeTimeLine', { isHirePost: true, myProfileData: convertProfileData(profileVO, storeId, roleId) });
  }

  return { goHireWriteTimeLine: () => void send(openWriting) };
}
