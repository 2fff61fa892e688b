/*
 * Draws the timeline as one scrolling list under a titled header. Its data and actions come from
 * useTimeLine, and the screen adds only paging, the portrait orientation and the layout. The row
 * above the posts opens the writing screen, with or without a photo, and a failed load puts a
 * retry right below that row. Cards report presses through cardActions, which also fill the menu
 * sheet drawn beside the list, so list and sheet share the state of one hook.
 */
import { FlatList, Pressable, StyleSheet, Text, View } from 'react-native';
import { ImageAssets } from '#/ui/images';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { Screen } from '#/ui/layout/Screen';
import { useOrientation } from '#/ui/layout/useOrientation';
import { RefreshControl } from '#/ui/lists/RefreshControl';
import { useEndReached } from '#/ui/lists/useEndReached';
import { Palette, Typography } from '#/ui/theme';
import { IconButton } from '#/ui/buttons/IconButton';
import { AuthorPicture } from '../posts/AuthorPicture';
import { PostCard, PostGap } from '../posts/PostCard';
import { PostMoreMenu } from '../posts/PostMoreMenu';
import { quietGrey } from '../posts/postParts';
import { useTimeLine } from './useTimeLine';

/** What the people of a workplace write to one another. */
export function TimeLineScreen() {
  // myProfileData is undefined until the first page has brought it, and stays so when the server
  // names no user. The row above the posts is drawn all the same; its presses then reload the list
  // instead of opening the writing screen.
  const { list, posts, myProfileData, cardActions, menu, loading, write, writeWithPhoto, close } = useTimeLine();
  // Gives the FlatList its onEndReached. It is spread before the other props, so a prop of the
  // same name written out below it would win.
  const paging = useEndReached(list);
  useOrientation('portrait');
  return (
    <Screen header={<CloseTitleHeader title="타임라인" backAction={close} />} isBusy={loading}>
      <FlatList
        {...paging}
        data={posts}
        keyExtractor={({ postId }) => String(postId)}
        renderItem={({ item }) => <PostCard post={item} actions={cardActions} />}
        ItemSeparatorComponent={PostGap}
        ListHeaderComponent={
          <>
            <View style={styles.invitation}>
              <AuthorPicture address={myProfileData?.profileImage} />
              <Pressable accessibilityRole="button" onPress={write} style={styles.write}>
                <Text numberOfLines={1} style={styles.hint}>
                  새로운 글을 남겨주세요.
                </Text>
              </Pressable>
              <IconButton
                icon={ImageAssets.icImageBackgorundCircle}
                size={40}
                name="사진 첨부하기"
                onPress={writeWithPhoto}
              />
            </View>
            {list.needsReload && <LoadFailed onRetry={list.reload} />}
          </>
        }
        ListFooterComponent={<View style={styles.footer} />}
        refreshControl={<RefreshControl refreshing={list.isRefreshing} onRefresh={() => list.refresh()} />}
        style={styles.list}
      />
      <PostMoreMenu {...menu} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: Palette.greyGrey6 },
  invitation: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: 12,
    paddingLeft: 18,
    paddingRight: 14,
    backgroundColor: Palette.white,
  },
  write: { flex: 1, minHeight: 64, justifyContent: 'center', paddingHorizontal: 10 },
  hint: { ...Typography.body1, color: quietGrey },
  footer: { height: 40 },
});
