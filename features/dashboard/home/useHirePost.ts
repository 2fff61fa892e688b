import { useContext } from 'react';
import { getProfile, getRoleId } from '#/api/clients/user';
import { OwnSceneContext } from '#/core/ownScene';
import { openScene } from '#/core/scenes';
import { AuthService } from '#/core/storage/AuthService';
import { convertProfileData } from '#/domain/posts/timeLinePost';
import { useSending } from '#/ui/loading/useSending';

/** Opens the writing of a hiring post once its author is known, unless the user has gone elsewhere meanwhile. */
export function useHirePost(storeId: string) {
  const scene = useContext(OwnSceneContext);
  const { send } = useSending();

  async function openWriting(): Promise<void> {
    const userId = (await AuthService.getInstance().getUserId()) ?? '';
    const { data: roleId } = await getRoleId(userId, storeId);
    const { profileVO } = await getProfile();
    if (!roleId || !profileVO || !scene.isOnTop()) return;
    openScene('writeTimeLine', { isHirePost: true, myProfileData: convertProfileData(profileVO, storeId, roleId) });
  }

  return { goHireWriteTimeLine: () => void send(openWriting) };
}
