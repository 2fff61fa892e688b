/*
 * Carries out what a user does to one post: marks it read or unread, opens its menu and acts on
 * the chosen entry. It holds no list of its own; results go back to the owner through changePost,
 * modifyItems and the other callbacks. Deletions and reports share one useSending, whose isSending
 * is returned for the screen to show. A read mark gets a sender of its own and is tracked by post
 * id instead.
 */
import { useRef, useState } from 'react';
import { deleteContents, postReadCheck, postReports, putReadUnCheck, REPORT_REASON } from '#/api/clients/posts';
import { openScene } from '#/core/scenes';
import { required } from '#/core/serverValues';
import { LIST_CHANGE, type ModifyItems } from '#/domain/posts/listChange';
import { convertReadName } from '#/domain/posts/postTexts';
import type { MyProfileData, TimeLinePost } from '#/domain/posts/timeLinePost';
import { createSender, useSending } from '#/ui/loading/useSending';
import { showToast } from '#/ui/toast/showToast';
import { POST_MENU, readableBy, reportedText, type PostMenuEntry } from './postMenu';
import type { PostMoreMenuProps } from './PostMoreMenu';

/** Lays changes over the post as it is by now: other replies may have come since the press. */
export type ChangePost = (postId: number, changes: Partial<TimeLinePost>) => void;

interface PostHolder {
  /** Without one nothing is sent. */
  myProfileData: MyProfileData | undefined;
  roleId: number | undefined;
  changePost: ChangePost;
  modifyItems: ModifyItems;
  edit: (post: TimeLinePost, writer: MyProfileData) => void;
  onDeleted?: () => unknown;
  /** After a deletion whose answer was lost. */
  renew: () => unknown;
}

/** The read mark and the menu of a post, wherever it is shown. */
export function usePostActions({ myProfileData, roleId, changePost, modifyItems, edit, onDeleted, renew }: PostHolder) {
  const [menuPost, setMenuPost] = useState<TimeLinePost>();
  const [isMenuVisible, setIsMenuVisible] = useState(false);
  const { isSending, send } = useSending();
  // Ids of the posts whose mark is under way. It is a ref because a second press may come before
  // the next render, and nothing drawn depends on it.
  const beingMarked = useRef(new Set<number>());

  function toggleRead({ postId, isChecked }: TimeLinePost): void {
    if (!myProfileData || beingMarked.current.has(postId)) return;
    beingMarked.current.add(postId);
    const mark = async () => {
      // A checked post is unchecked and the other way round, but the reply decides what the post
      // then says, not the flipped value. The names and the count in it also renew the line about
      // who has read the post.
      const marks = required((await (isChecked ? putReadUnCheck : postReadCheck)(myProfileData.storeId, postId)).data);
      const certain = convertReadName(marks.readerName, marks.readCount);
      changePost(postId, { certain, isChecked: Boolean(marks.isChecked) });
    };
    // This counts on the sender resolving after a failed request too: an id left in the set would
    // block further marks on that post.
    void createSender()(mark).then(() => beingMarked.current.delete(postId));
  }

  function openMenu(post: TimeLinePost): void {
    setMenuPost(post);
    setIsMenuVisible(true);
  }

  function chooseReaders({ postId, readRoles }: TimeLinePost, storeId: string): void {
    openScene('settingTimeLine', {
      storeId,
      postId,
      selectedRoleArray: readRoles,
      // readableBy gives the roles together with the text made from them, so the header line and
      // the menu entries stay in step.
      selectedSettingAuth: (chosen) => changePost(postId, readableBy(chosen)),
    });
  }

  // The order matters: the row goes only once the server has answered, and onDeleted comes last.
  // If the request throws, both are skipped, the send ends as 'failed' and the caller renews,
  // since the post may or may not be gone.
  async function remove(post: TimeLinePost, storeId: string): Promise<void> {
    await deleteContents(storeId, post.postId);
    modifyItems(LIST_CHANGE.REMOVE, post);
    await onDeleted?.();
  }

  async function report(post: TimeLinePost, storeId: string): Promise<void> {
    await postReports(storeId, post.postId, { reason: REPORT_REASON });
    showToast(reportedText);
  }

  function onPressModalItem(entry: PostMenuEntry, post: TimeLinePost): void {
    // Comes first, so that the sheet closes even without a profile. menuPost stays set, which
    // keeps the entries unchanged while the sheet slides away.
    setIsMenuVisible(false);
    if (!myProfileData) return;
    const { storeId } = myProfileData;
    if (entry === POST_MENU.READ_ROLES) chooseReaders(post, storeId);
    if (entry === POST_MENU.EDIT) edit(post, myProfileData);
    if (entry === POST_MENU.DELETE)
      void send(() => remove(post, storeId)).then(({ status }) => status === 'failed' && renew());
    if (entry === POST_MENU.REPORT) void send(() => report(post, storeId));
  }

  const menu: PostMoreMenuProps = {
    roleId,
    myProfileData,
    contentsItem: menuPost,
    isModalVisible: isMenuVisible,
    onModalHide: () => setIsMenuVisible(false),
    onPressModalItem,
  };
  return { toggleRead, openMenu, menu, isSending };
}
