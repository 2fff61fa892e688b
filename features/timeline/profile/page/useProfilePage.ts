/*
 * Loads the profile page and keeps it current as other scenes cover and uncover it. The profile
 * lives in the load's value and the notices in a state of their own, because they are also changed
 * by the post actions and read again by themselves. A ref remembers a visit to the timeline, and
 * the next time the page is on top the notices are read once more. The editor gets a freshly read
 * profile, never the one on display.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getStoreTimeLineList } from '#/api/clients/posts';
import { getProfileDetail } from '#/api/clients/profile';
import { ignoreFailure } from '#/core/failures';
import { useIsOnTop, useOwnScene, useSceneRefresh } from '#/core/ownScene';
import { openScene } from '#/core/scenes';
import { listOf, required } from '#/core/serverValues';
import { currentStoreId } from '#/core/storage/currentIds';
import { convertData, type TimeLinePost } from '#/domain/posts/timeLinePost';
import { editProfile } from '#/domain/profile/editProfile';
import { useLoad } from '#/ui/loading/useLoad';
import { useSending } from '#/ui/loading/useSending';
import { onceEach } from '#/ui/lists/onceEach';
import { loadReader } from '../../posts/loadReader';
import { usePostList } from '../../posts/usePostList';
import { profileViewOf } from '../preview/profileView';

export function useProfilePage(modifyProfileDetail: () => void) {
  const scene = useOwnScene();
  // Undefined means not known, which the page tells apart from an empty list.
  const [notices, setNotices] = useState<TimeLinePost[]>();

  async function loadNotices(): Promise<void> {
    const { data } = await getStoreTimeLineList(await currentStoreId());
    // The posts are told apart by postId, which is also the key of the page's list.
    setNotices(onceEach(await convertData(required(data).content), ({ postId }) => postId));
  }

  const load = useLoad(async () => {
    const storeId = await currentStoreId();
    const myProfileData = await loadReader(storeId);
    const profile = required((await getProfileDetail(storeId)).data);
    // The profile can be seen and edited without them.
    await loadNotices().catch(ignoreFailure);
    return { myProfileData, profile };
  });

  useSceneRefresh(({ needToUpdate }) => {
    if (needToUpdate) void load.reload();
  });

  const isOnTop = useIsOnTop();
  // Raised when the timeline is opened and lowered on return. A ref is enough, since nothing on
  // the page is drawn from it.
  const wasInTimeline = useRef(false);
  // Shared by reading the notices again and opening the editor, so the page shows as busy during
  // both. When a read of the notices fails, they are set back to undefined.
  const reading = useSending();
  /** The timeline can edit the notices too, and an edit of this page's old copies would undo that. */
  const readNotices = () =>
    void reading.send(loadNotices).then(({ status }) => status === 'failed' && setNotices(undefined));
  // An effect event sees the latest values without being a dependency, so the effect below runs
  // only when isOnTop changes.
  const readAgain = useEffectEvent(() => {
    if (wasInTimeline.current) readNotices();
    // Lowered after each return, so coming back later from another scene does not read the notices
    // again.
    wasInTimeline.current = false;
  });
  useEffect(() => {
    if (isOnTop) readAgain();
  }, [isOnTop]);

  const { cardActions, menu, isSending } = usePostList({
    myProfileData: load.value?.myProfileData,
    // Applies a change only to notices that are loaded; unknown ones stay undefined.
    setPosts: (change) => setNotices((posts) => posts && change(posts)),
    isPosting: true,
    // The page holds only the newest few: an older one moves up.
    onDeleted: loadNotices,
    renew: readNotices,
  });

  const openEditor = () =>
    void reading.send(async () => {
      // If this read fails, the editor does not open, since it would otherwise start from an
      // outdated copy and could overwrite a colleague's entries.
      const newest = required((await getProfileDetail(await currentStoreId())).data);
      // The user may have moved on while the profile was being read, and an editor should not open
      // over another scene.
      if (scene.isOnTop()) editProfile(newest, modifyProfileDetail);
    });

  const profile = load.value?.profile;
  return {
    load,
    view: profileViewOf(profile),
    images: listOf(profile?.storeProfileImgResponses),
    /** Nothing until they have been loaded. */
    notices,
    cardActions,
    menu,
    isBusy: load.isLoading || reading.isSending || isSending,
    openTimeline(): void {
      // Must be set before the page is uncovered again, as that is when it is looked at.
      wasInTimeline.current = true;
      openScene('sendbirdChat');
    },
    edit: () => load.whenLoaded(openEditor),
  };
}
