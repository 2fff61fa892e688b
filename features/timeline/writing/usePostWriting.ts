import { useContext, useRef, useState } from 'react';
import { postContentsRegistration, putContentsModification, type ReadRole } from '#/api/clients/posts';
import { OwnSceneContext } from '#/core/ownScene';
import { openScene, popScene, replaceScene, type SceneProps } from '#/core/scenes';
import { required } from '#/core/serverValues';
import { convertURLLink, convertURLText } from '#/domain/posts/linkPreview';
import { LIST_CHANGE } from '#/domain/posts/listChange';
import { convertViewPermission } from '#/domain/posts/postTexts';
import { convertPost } from '#/domain/posts/timeLinePost';
import { tell } from '#/ui/alerts';
import { useSending, type Sending } from '#/ui/loading/useSending';
import { pickPostPhoto } from '../pickCropped';
import { readableBy } from '../posts/postMenu';
import { canPost, draftOf, hiringComplaint, postBodyOf, typedLink, type PostDraft } from './postDraft';

export function usePostWriting(properties: SceneProps['writeTimeLine']) {
  const { myProfileData, modifyItems, selectedItem, isHirePost = false, selectedImage, roleId } = properties;
  const { storeId } = myProfileData;
  const scene = useContext(OwnSceneContext);
  const [draft, setDraft] = useState(() => draftOf(selectedItem, selectedImage));
  const { isSending, send } = useSending();
  const newestLink = useRef<string>(undefined);
  const isHiring = isHirePost || Boolean(selectedItem?.title);

  const change = (changes: Partial<PostDraft>) => setDraft((before) => ({ ...before, ...changes }));

  function changeContent(content: string): void {
    change({ content });
    const link = typedLink(content);
    if (!link) return;
    newestLink.current = link;
    convertURLLink(link).then(
      (preview) => link === newestLink.current && change({ linkPreview: preview }),
      () => {
        // What was typed only looked like an address, or its page has no preview. The writer need not be told.
      },
    );
  }

  async function attachPhoto(): Promise<void> {
    const photo = await pickPostPhoto();
    if (photo) change({ photo });
  }

  function selectedSettingAuth(readRoles: ReadRole[]): void {
    popScene();
    change({ readRoles });
    // They are saved already. A list that kept the old ones would write them back with the next edit.
    if (selectedItem) modifyItems?.(LIST_CHANGE.REPLACE, { ...selectedItem, ...readableBy(readRoles) });
  }

  function chooseReaders(): void {
    const postId = selectedItem?.postId;
    openScene('settingTimeLine', { storeId, postId, selectedRoleArray: draft.readRoles, selectedSettingAuth });
  }

  async function saveChanges(postId: number): Promise<void> {
    const { data } = await putContentsModification(storeId, postId, postBodyOf(draft, isHiring));
    const changed = await convertPost(required(data));
    modifyItems?.(LIST_CHANGE.REPLACE, changed);
    if (scene.isOnTop()) openScene('timeLineDetail', { selectedItem: changed, roleId, myProfileData, modifyItems });
  }

  async function publish({ seal }: Sending): Promise<void> {
    const { data } = await postContentsRegistration(storeId, postBodyOf(draft, isHiring));
    seal();
    if (data && !isHirePost) modifyItems?.(LIST_CHANGE.ADD, await convertPost(data));
    if (!scene.isOnTop()) return;
    if (isHirePost) replaceScene('sendbirdChat');
    else popScene();
  }

  async function post(): Promise<void> {
    const complaint = isHirePost ? hiringComplaint(draft) : undefined;
    if (complaint) return tell(complaint);
    await send(selectedItem ? () => saveChanges(selectedItem.postId) : publish);
  }

  const { linkPreview } = draft;
  return {
    draft,
    isHiring,
    canPost: canPost(draft),
    readLabel: convertViewPermission(draft.readRoles),
    /** The card names the address that will be sent, which may differ from the one typed. */
    linkCard: linkPreview && { ...linkPreview, urlText: convertURLText(linkPreview.url) },
    loading: isSending,
    changeTitle: (title: string) => change({ title }),
    changeContent,
    attachPhoto,
    chooseReaders,
    post,
  };
}
