/*
 * Ties a list of posts to usePostActions and builds the actions its cards call. Changes reach the
 * list as functions given to setPosts, so they apply to the rows of that moment and not to those
 * of an older render. Screens opened for writing or reading receive modifyItems and change the
 * same rows by it.
 */
import { openScene } from '#/core/scenes';
import { modifiedItems, type ModifyItems } from '#/domain/posts/listChange';
import type { MyProfileData, TimeLinePost } from '#/domain/posts/timeLinePost';
import type { PostCardActions } from './PostCard';
import { isPublic } from './postMenu';
import { usePostActions, type ChangePost } from './usePostActions';

interface PostList {
  myProfileData: MyProfileData | undefined;
  setPosts: (change: (posts: TimeLinePost[]) => TimeLinePost[]) => void;
  /** The list stands on the profile page. */
  isPosting?: boolean;
  onDeleted?: () => unknown;
  /** Loads the posts again. */
  renew: () => unknown;
}

/** What can be done with the cards of a list of posts. The screens it opens change the list without a reload. */
export function usePostList({ myProfileData, setPosts, isPosting, onDeleted, renew }: PostList) {
  const roleId = myProfileData?.roleId;
  const modifyItems: ModifyItems = (kind, post) => setPosts((posts) => modifiedItems(posts, kind, post));
  // Other posts keep their identity. For an id that has left the list nothing matches, so a late
  // reply does not bring a removed post back.
  const changePost: ChangePost = (postId, changes) =>
    setPosts((posts) => posts.map((post) => (post.postId === postId ? { ...post, ...changes } : post)));

  const { toggleRead, openMenu, menu, isSending } = usePostActions({
    myProfileData,
    roleId,
    changePost,
    modifyItems,
    onDeleted,
    renew,
    // Reached only with a profile, because onPressModalItem returns early without one.
    edit: (selectedItem, writer) =>
      openScene('writeTimeLine', {
        myProfileData: writer,
        selectedItem,
        modifyItems,
        isHirePost: isPublic(selectedItem.readRoles),
      }),
  });

  const cardActions: PostCardActions = {
    toggleRead,
    openMenu,
    unfold: ({ postId }, isCollapse) => changePost(postId, { isCollapse }),
    open(selectedItem) {
      // Until the profile is there a press opens nothing.
      if (myProfileData) openScene('timeLineDetail', { selectedItem, roleId, myProfileData, modifyItems, isPosting });
    },
  };
  return { cardActions, menu, modifyItems, isSending };
}
