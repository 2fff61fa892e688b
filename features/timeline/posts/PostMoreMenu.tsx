/*
 * Shows the bottom sheet with what the reader may do to one post. postMenuEntries decides which
 * entries appear and in what order, while looks only dresses them. The sheet does not hide itself:
 * the owner holds isModalVisible and acts on the chosen entry.
 */
import type { MyProfileData, TimeLinePost } from '#/domain/posts/timeLinePost';
import { ImageAssets } from '#/ui/images';
import { BottomSheet, SheetEntry } from '#/ui/modals/BottomSheet';
import { spokenName } from '#/ui/spokenNames';
import { POST_MENU, postMenuEntries, type PostMenuEntry } from './postMenu';

export interface PostMoreMenuProps {
  roleId?: number;
  myProfileData?: MyProfileData;
  contentsItem?: TimeLinePost;
  isModalVisible: boolean;
  /** The user has pressed beside the sheet. */
  onModalHide: () => void;
  onPressModalItem: (entry: PostMenuEntry, post: TimeLinePost) => void;
}

/**
 * Each value of POST_MENU needs a look here, since the sheet reads title and icon by entry. The
 * const assertion keeps the icon names literal, so they can index ImageAssets.
 */
const looks = {
  [POST_MENU.READ_ROLES]: { title: '조회권한 설정하기', icon: 'icAccountCircle' },
  [POST_MENU.EDIT]: { title: '수정하기', icon: 'icEdit' },
  [POST_MENU.DELETE]: { title: '삭제하기', icon: 'icDelete' },
  [POST_MENU.REPORT]: { title: '신고하기', icon: 'icFlag' },
} as const;

export function PostMoreMenu(props: PostMoreMenuProps) {
  const { roleId, myProfileData, contentsItem, isModalVisible, onModalHide, onPressModalItem } = props;
  // Without a post postMenuEntries still gives the report entry, hence the check of contentsItem
  // on a press.
  return (
    <BottomSheet isVisible={isModalVisible} accessibilityLabel={spokenName('postMenu')} onPressOutside={onModalHide}>
      {postMenuEntries(contentsItem, myProfileData, roleId).map((entry) => (
        <SheetEntry
          key={entry}
          icon={ImageAssets[looks[entry].icon]}
          title={looks[entry].title}
          onPress={() => contentsItem && onPressModalItem(entry, contentsItem)}
        />
      ))}
    </BottomSheet>
  );
}
