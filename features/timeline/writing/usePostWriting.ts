/*
 * Holds the draft from the opening of the scene until it is sent, and gives the screen its values
 * and actions. Edits are merged into one state, and a typed address also loads a preview in the
 * background. Sending goes through post(), which picks saveChanges for an existing post and
 * publish for a new one. Once that succeeds the scene is left, and the list learns of the change
 * through modifyItems, where it was given, or through news.
 */
import { useRef, useState } from 'react';
import {
  getContentsList,
  postContentsRegistration,
  putContentsModification,
  type PostBody,
  type ReadRole,
  type ServerPost,
} from '#/api/clients/posts';
import { useOwnScene } from '#/core/ownScene';
import { openScene, type News, type SceneProps } from '#/core/scenes';
import { recordsOf, required, textOf } from '#/core/serverValues';
import { convertURLLink, convertURLText } from '#/domain/posts/linkPreview';
import { LIST_CHANGE } from '#/domain/posts/listChange';
import { convertViewPermission } from '#/domain/posts/postTexts';
import { convertPost, type MyProfileData } from '#/domain/posts/timeLinePost';
import { tell } from '#/ui/alerts';
import { useSending, type Sending } from '#/ui/loading/useSending';
import { pickPostPhoto } from '../pickCropped';
import { entryCreator, maybePublished } from '../posts/entryCreator';
import { readableBy } from '../posts/postMenu';
import { postsChanged } from '../posts/postsChanged';
import { canPost, draftOf, hiringComplaint, postBodyOf, typedLink, type PostDraft } from './postDraft';

const postCreator = ({ storeId, userId }: MyProfileData) =>
  entryCreator<PostBody, ServerPost>({
    send: async (body) => required((await postContentsRegistration(storeId, body)).data),
    loadNewest: async () => recordsOf((await getContentsList(storeId, {})).data?.content),
    idOf: ({ postId }) => postId,
    // Recognises the user's own post among the newest ones. The text is trimmed on both sides, so
    // 'a' in the list matches a typed 'a\n'; the title has to be equal as it stands, and photos
    // are not compared.
    isMadeBy: ({ title, content }, post) =>
      post.userId === userId && textOf(post.title) === title && textOf(post.content).trim() === content.trim(),
  });

export function usePostWriting(properties: SceneProps['writeTimeLine']) {
  const { myProfileData, modifyItems, selectedItem, isHirePost = false, selectedImage, roleId, shownIds } = properties;
  const { storeId } = myProfileData;
  const scene = useOwnScene();
  const [draft, setDraft] = useState(() => draftOf(selectedItem, selectedImage));
  // Kept in state so that a second press meets the same creator. A new one on each render would
  // know nothing of an earlier attempt whose answer was lost.
  const [create] = useState(() => postCreator(myProfileData));
  const { isSending, send } = useSending();
  // The address asked for last. If a first link is replaced by a second while both previews load,
  // the answer for the first is dropped even when it comes in last.
  const newestLink = useRef<string>(undefined);
  const isHiring = isHirePost || Boolean(selectedItem?.title);

  // Merges into the draft as it is at that moment. Previews and photos arrive after a wait, and
  // spreading the draft of an older render would undo what was typed meanwhile.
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
    change({ readRoles });
    // They are saved already. A list that kept the old ones would write them back with the next edit.
    if (selectedItem) modifyItems?.(LIST_CHANGE.REPLACE, { ...selectedItem, ...readableBy(readRoles) });
  }

  // For a new post postId is undefined, and the chosen readers live in the draft alone until
  // publish sends them.
  function chooseReaders(): void {
    const postId = selectedItem?.postId;
    openScene('settingTimeLine', { storeId, postId, selectedRoleArray: draft.readRoles, selectedSettingAuth });
  }

  async function saveChanges(postId: number): Promise<void> {
    const { data } = await putContentsModification(storeId, postId, postBodyOf(draft, isHiring));
    const changed = await convertPost(required(data));
    modifyItems?.(LIST_CHANGE.REPLACE, changed);
    // The detail scene is opened only if this scene is still on top; otherwise it just closes, so
    // nothing new opens over what the user has gone to.
    if (scene.isOnTop()) openScene('timeLineDetail', { selectedItem: changed, roleId, myProfileData, modifyItems });
    else scene.close();
  }

  function leave(news?: News): void {
    if (isHirePost) scene.replaceWith('sendbirdChat');
    else scene.close(news);
  }

  // A string as outcome brings no post with it, so nothing is added to the list: the user is told,
  // and the scene is left after that. Otherwise the outcome holds the post and the contents it was
  // made from.
  async function publish({ step, waitFor }: Sending): Promise<void> {
    const body = postBodyOf(draft, isHiring);
    const outcome = await step('publish', undefined, () => create({ body, shownIds }));
    if (typeof outcome === 'string') {
      await waitFor(tell(maybePublished));
      return leave(postsChanged);
    }
    const { arrived, contents } = outcome;
    // The words were changed after the answer to the first ones had been lost.
    const isChanged = JSON.stringify(contents.body) !== JSON.stringify(body);
    // Say 'a' was sent, the answer was lost, and 'ab' is sent next. The creator can then return
    // the post with 'a', and this changes it to 'ab' instead of making a second one.
    const post = isChanged ? (await putContentsModification(storeId, arrived.postId, body)).data : arrived;
    if (!isHirePost) modifyItems?.(LIST_CHANGE.ADD, await convertPost(post));
    leave();
  }

  async function post(): Promise<void> {
    const complaint = isHirePost ? hiringComplaint(draft) : undefined;
    if (complaint) return tell(complaint);
    const { status } = await send(selectedItem ? () => saveChanges(selectedItem.postId) : publish);
    // The draft is still there for another try. The news is left because a request that failed
    // here may have been carried out by the server.
    if (status === 'failed') scene.leaveNews(postsChanged);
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
