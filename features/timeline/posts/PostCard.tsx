/*
 * Draws one post as a card, from the author's header down to the two buttons. The card keeps no
 * state: it hands its post back through PostCardActions, and the owner of the list passes down a
 * changed post to alter what is shown. The body, the comment summary and the reply button all lead
 * to the same open action.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { TimeLinePost } from '#/domain/posts/timeLinePost';
import { ReadMoreText } from '#/ui/text/ReadMoreText';
import { Palette, Typography } from '#/ui/theme';
import { PostAttachment } from './PostAttachment';
import { openLink } from './postLinks';
import { PostButtons, PostHeader, PostTitle, quietGrey, ReadSummary } from './postParts';

export interface PostCardActions {
  open: (post: TimeLinePost) => void;
  openMenu: (post: TimeLinePost) => void;
  toggleRead: (post: TimeLinePost) => void;
  /**
   * In usePostList isUnfolded lands in post.isCollapse and comes back to the text as
   * readMoreProps. Kept on the post, it outlives the row, which a FlatList may unmount when it is
   * scrolled far away.
   */
  unfold: (post: TimeLinePost, isUnfolded: boolean) => void;
}

/** A post in the timeline, or among the notices of the profile page. */
export function PostCard({ post, actions }: { post: TimeLinePost; actions: PostCardActions }) {
  const open = () => actions.open(post);
  // The row of summaries is left out as a whole when certain and comment are both empty, or its
  // bottom padding would remain as a gap above the buttons.
  return (
    <View role="article" style={styles.card}>
      <PostHeader post={post} onMore={() => actions.openMenu(post)} />
      {/* No button, since it holds a link and a button of its own: screen readers open the post by "답글달기". */}
      <Pressable accessible={false} tabIndex={-1} onPress={open} style={styles.body}>
        <PostTitle title={post.title} />
        <ReadMoreText
          numberOfLines={2}
          readMoreText="더보기"
          readLessText=""
          readMoreStyle={styles.readMore}
          readMoreProps={post.isCollapse}
          linkData={post.linkData}
          onPressLinkButton={openLink}
          onPressReadMore={(isUnfolded) => actions.unfold(post, isUnfolded)}
          style={Typography.body2}
        >
          {post.content}
        </ReadMoreText>
      </Pressable>
      <PostAttachment post={post} margin={18} photoShape={styles.photo} />
      {post.certain || post.comment ? (
        <View style={styles.summaries}>
          {post.certain ? <ReadSummary certain={post.certain} /> : null}
          {post.comment ? (
            <Pressable accessibilityRole="button" hitSlop={10} onPress={open}>
              <Text style={styles.comments}>{post.comment}</Text>
            </Pressable>
          ) : null}
        </View>
      ) : null}
      <PostButtons isChecked={post.isChecked} onCheck={() => actions.toggleRead(post)} onReply={open} />
    </View>
  );
}

/** Between two cards. */
export function PostGap() {
  return <View style={styles.gap} />;
}

/**
 * In summaries, flex-end matters when the comment stands alone, which it then holds at the right.
 * Beside a read summary the free width is already taken by that one's flex: 1.
 */
const styles = StyleSheet.create({
  card: { backgroundColor: Palette.white },
  body: { paddingBottom: 12 },
  readMore: { color: '#CACACA' },
  photo: { height: 170 },
  summaries: { flexDirection: 'row', justifyContent: 'flex-end', gap: 12, paddingHorizontal: 18, paddingBottom: 10 },
  comments: { ...Typography.caption1, color: quietGrey },
  gap: { height: 12, backgroundColor: Palette.greyGrey6 },
});
