import { useRef, useState } from 'react';
import { useBackKey, useOwnScene } from '#/core/ownScene';
import { openScene, type SceneProps } from '#/core/scenes';
import { LIST_CHANGE, type ModifyItems } from '#/domain/posts/listChange';
import { convertCommentText } from '#/domain/posts/postTexts';
import { postsChanged } from '../posts/postsChanged';
import { usePostActions, type ChangePost } from '../posts/usePostActions';

/** The post itself. Each change of it is passed on to the list that it was opened from. */
export function usePostDetail(properties: SceneProps['timeLineDetail']) {
  const { selectedItem, myProfileData, isPosting } = properties;
  const roleId = properties.roleId ?? myProfileData.roleId;
  const scene = useOwnScene();
  const [post, setPost] = useState(selectedItem);
  // Two replies may come before the screen is drawn again.
  const newest = useRef(selectedItem);

  const modifyItems: ModifyItems = (kind, changed) => {
    newest.current = changed;
    setPost(changed);
    properties.modifyItems?.(kind, changed);
  };
  const changePost: ChangePost = (_postId, changes) =>
    modifyItems(LIST_CHANGE.REPLACE, { ...newest.current, ...changes });

  /** After an edit, the writing screen and an older detail lie between this one and its list. */
  function leave(): void {
    if (isPosting) scene.closeDownTo('storeProfileSetting');
    else scene.closeDownTo('sendbirdChat', 'storeProfileSetting');
    scene.close();
  }

  useBackKey(() => {
    leave();
    return true;
  });

  const actions = usePostActions({
    myProfileData,
    roleId,
    changePost,
    modifyItems,
    onDeleted: leave,
    renew: () => scene.leaveNews(postsChanged),
    edit: () => openScene('writeTimeLine', { roleId, myProfileData, selectedItem: newest.current, modifyItems }),
  });
  const showCommentCount = (count: number) => changePost(post.postId, { comment: convertCommentText(count) });

  return { post, roleId, leave, showCommentCount, ...actions };
}
