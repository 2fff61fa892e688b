import { isOwner } from '#/core/roles';
import type { MyProfileData, TimeLineComment } from '#/domain/posts/timeLinePost';
import { ImageAssets } from '#/ui/images';
import { BottomSheet, SheetEntry } from '#/ui/modals/BottomSheet';
import { isWrittenBy } from '../posts/postMenu';

export type CommentMenuEntry = 'edit' | 'remove' | 'report';

interface CommentMoreMenuProps {
  roleId: number;
  myProfileData: MyProfileData;
  commentItem?: TimeLineComment;
  isCommentModalVisible: boolean;
  /** The user has pressed beside the sheet. */
  onCommentModalHide: () => void;
  onPressCommentModalItem: (entry: CommentMenuEntry, comment: TimeLineComment) => void;
  /** The sheet has gone. */
  commentModalHide: () => void;
}

/** A comment is changed by its author and by the owner; everybody else can report it. */
export function CommentMoreMenu({ roleId, myProfileData, commentItem, ...menu }: CommentMoreMenuProps) {
  const choose = (entry: CommentMenuEntry) => commentItem && menu.onPressCommentModalItem(entry, commentItem);
  return (
    <BottomSheet
      isVisible={menu.isCommentModalVisible}
      onPressOutside={menu.onCommentModalHide}
      onModalHide={menu.commentModalHide}
    >
      {isWrittenBy(commentItem, myProfileData) || isOwner(roleId) ? (
        <>
          <SheetEntry icon={ImageAssets.icEdit} title="수정하기" onPress={() => choose('edit')} />
          <SheetEntry icon={ImageAssets.icDelete} title="삭제하기" onPress={() => choose('remove')} />
        </>
      ) : (
        <SheetEntry icon={ImageAssets.icFlag} title="신고하기" onPress={() => choose('report')} />
      )}
    </BottomSheet>
  );
}
