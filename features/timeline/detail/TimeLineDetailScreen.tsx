import { useRef, useState } from 'react';
import { ActivityIndicator, FlatList, Keyboard, StyleSheet, View, type TextInput } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import type { ModifyItems } from '#/domain/posts/listChange';
import type { MyProfileData, TimeLineComment, TimeLinePost } from '#/domain/posts/timeLinePost';
import { KeyboardAvoidingView } from '#/platform/KeyboardAvoidingView';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { Screen } from '#/ui/layout/Screen';
import { useOrientation } from '#/ui/layout/useOrientation';
import { useEndReached } from '#/ui/lists/useEndReached';
import { NavBackButton } from '#/ui/navigation/navButtons';
import { Palette } from '#/ui/theme';
import { PostMoreMenu } from '../posts/PostMoreMenu';
import { PostHeader } from '../posts/postParts';
import { CommentInputBar } from './CommentInputBar';
import { CommentMoreMenu } from './CommentMoreMenu';
import { CommentEditRow, CommentRow } from './commentRows';
import { useComments } from './useComments';
import { useEditFocus } from './useEditFocus';
import { usePostDetail } from './usePostDetail';
import { WholePost } from './WholePost';

declare module '#/core/scenes' {
  interface SceneProps {
    timeLineDetail: {
      selectedItem: TimeLinePost;
      /** That of `myProfileData` unless told. */
      roleId?: number;
      myProfileData: MyProfileData;
      modifyItems?: ModifyItems;
      /** Opened from the profile page. */
      isPosting?: boolean;
    };
  }
}

/** One post with its comments. */
export function TimeLineDetailScreen(properties: SceneProps['timeLineDetail']) {
  const { myProfileData } = properties;
  const { post, roleId, leave, showCommentCount, toggleRead, openMenu, menu, isSending } = usePostDetail(properties);
  const thread = useComments(myProfileData, post.postId, showCommentCount);
  const { list, comments, editing } = thread;
  const [menuComment, setMenuComment] = useState<TimeLineComment>();
  const [isCommentMenuVisible, setIsCommentMenuVisible] = useState(false);
  const newFieldRef = useRef<TextInput>(null);
  const editedIndex = editing ? comments.findIndex(({ postCommentsId }) => postCommentsId === editing.id) : -1;
  const { listRef, editFieldRef, focusEditField } = useEditFocus(editedIndex);
  const paging = useEndReached(list);
  useOrientation('portrait');

  // The keyboard would lie over either menu.
  function openPostMenu() {
    Keyboard.dismiss();
    openMenu(post);
  }

  function openCommentMenu(comment: TimeLineComment) {
    Keyboard.dismiss();
    setMenuComment(comment);
    setIsCommentMenuVisible(true);
  }

  const header = (
    <View style={styles.header}>
      <PostHeader post={post} left={<NavBackButton onPress={leave} />} onMore={openPostMenu} />
    </View>
  );
  return (
    <Screen header={header}>
      <KeyboardAvoidingView style={styles.fill}>
        <FlatList
          {...paging}
          ref={listRef}
          data={comments}
          keyExtractor={({ postCommentsId }) => String(postCommentsId)}
          renderItem={({ item, index }) =>
            editing && index === editedIndex ? (
              <CommentEditRow
                comment={item}
                text={editing.text}
                fieldRef={editFieldRef}
                onChangeText={thread.setEditText}
                onCancel={thread.cancelEditing}
                onUpdate={thread.update}
              />
            ) : (
              <CommentRow comment={item} onPress={openCommentMenu} />
            )
          }
          ListHeaderComponent={
            <WholePost post={post} onCheck={() => toggleRead(post)} onReply={() => newFieldRef.current?.focus()} />
          }
          ListFooterComponent={
            <>
              {list.needsReload && <LoadFailed onRetry={list.reload} />}
              <View style={styles.end}>
                {(thread.busy || isSending) && <ActivityIndicator accessibilityLabel={strings.waitASecond} />}
              </View>
            </>
          }
          onScrollToIndexFailed={stayInPlace}
          keyboardShouldPersistTaps="handled"
          // Android takes the keyboard from a field in a row that it has clipped.
          removeClippedSubviews={false}
        />
        {editedIndex < 0 && (
          <CommentInputBar
            text={thread.newText}
            fieldRef={newFieldRef}
            onChangeText={thread.setNewText}
            onSend={thread.add}
          />
        )}
      </KeyboardAvoidingView>
      <PostMoreMenu {...menu} />
      <CommentMoreMenu
        roleId={roleId}
        myProfileData={myProfileData}
        commentItem={menuComment}
        isCommentModalVisible={isCommentMenuVisible}
        onCommentModalHide={() => setIsCommentMenuVisible(false)}
        onPressCommentModalItem={(entry, comment) => {
          setIsCommentMenuVisible(false);
          thread[entry](comment);
        }}
        commentModalHide={focusEditField}
      />
    </Screen>
  );
}

/** Without a handler the list throws for a row that it has not measured yet. */
const stayInPlace = () => {};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  header: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Palette.border },
  end: { height: 48, justifyContent: 'center' },
});
