/*
 * Holds the state behind the timeline: the paged posts, the user's own profile and the ways out of
 * the screen. usePagedList fetches through loadPosts, and the first page also brings the profile
 * that writing and the card menus need. usePostList works on the same rows through list.setRows,
 * so a change made in a menu or on an opened screen shows without fetching. Leaving, by the header
 * or the back key, goes through one close function.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { getContentsList, getNewPostNoti } from '#/api/clients/posts';
import { ignoreFailure } from '#/core/failures';
import { useBackKey, useOwnScene, useSceneRefresh } from '#/core/ownScene';
import { openScene } from '#/core/scenes';
import { numberOf, required } from '#/core/serverValues';
import { currentStoreId } from '#/core/storage/currentIds';
import { convertData, type MyProfileData, type TimeLinePost } from '#/domain/posts/timeLinePost';
import { newPostNumber } from '#/state/actions';
import { usePagedList, type Page } from '#/ui/lists/usePagedList';
import { useSending } from '#/ui/loading/useSending';
import { pickPostPhoto } from '../pickCropped';
import { loadReader } from '../posts/loadReader';
import { usePostList } from '../posts/usePostList';

async function loadPosts(storeId: string, indexId?: number): Promise<Page<TimeLinePost, number>> {
  const { content, last } = required((await getContentsList(storeId, indexId === undefined ? {} : { indexId })).data);
  const rows = await convertData(content);
  // The next page is asked for by the indexId of the last row. If the rows come out empty or the
  // last one has no indexId, the list ends too, even with last false: an undefined indexId would
  // ask for the first page again.
  return { rows, next: last ? undefined : (rows.at(-1)?.indexId ?? undefined) };
}

export function useTimeLine() {
  const scene = useOwnScene();
  const dispatch = useDispatch();
  const [myProfileData, setMyProfileData] = useState<MyProfileData>();
  const closing = useSending();

  const list = usePagedList<TimeLinePost, number>(
    async (_query, indexId) => {
      const storeId = await currentStoreId();
      // No indexId means the first page, so further pages reuse the profile. It is awaited before
      // the posts: if it throws, the page fails as a whole and no posts are requested.
      if (indexId === undefined) setMyProfileData(await loadReader(storeId));
      return loadPosts(storeId, indexId);
    },
    '',
    ({ postId }) => postId,
  );
  const { cardActions, menu, modifyItems, isSending } = usePostList({
    myProfileData,
    setPosts: list.setRows,
    renew: list.reload,
  });
  useSceneRefresh(({ needToUpdate }) => needToUpdate && void list.reload());

  /** Where the writer could not be loaded, a press loads again. */
  function asWriter(action: (writer: MyProfileData) => unknown): void {
    void (myProfileData ? action(myProfileData) : list.reload());
  }

  // An empty shownIds says that no posts are shown, undefined that nobody knows yet. entryCreator
  // draws the same line when an answer is lost.
  const writingOf = (writer: MyProfileData) => ({
    myProfileData: writer,
    modifyItems,
    shownIds: list.isLoaded ? list.rows.map(({ postId }) => postId) : undefined,
  });

  async function writeWithPhoto(writer: MyProfileData): Promise<void> {
    const selectedImage = await pickPostPhoto();
    // Picking takes a while, and the scene may have been left or covered by then; a cancelled or
    // unreadable photo ends here too.
    if (!selectedImage || !scene.isOnTop()) return;
    openScene('writeTimeLine', { ...writingOf(writer), roleId: writer.roleId, selectedImage });
  }

  /** The home's badge is told what is still new. */
  function close(): void {
    void closing.send(async () => {
      // A failed request for the count must not keep the user here: the badge keeps its number and
      // the scene closes all the same.
      const reply = await getNewPostNoti({ storeId: await currentStoreId() }).catch(ignoreFailure);
      if (reply) dispatch(newPostNumber(numberOf(reply.data)));
      scene.close();
    });
  }

  useBackKey(() => {
    close();
    return true;
  });

  return {
    list,
    posts: list.rows,
    myProfileData,
    cardActions,
    menu,
    loading: list.isLoading || list.isLoadingMore || isSending || closing.isSending,
    write: () => asWriter((writer) => openScene('writeTimeLine', writingOf(writer))),
    writeWithPhoto: () => asWriter(writeWithPhoto),
    close,
  };
}
