import { StyleSheet, Text, View } from 'react-native';
import type { TimeLinePost } from '#/domain/posts/timeLinePost';
import { splitAtLink } from '#/ui/text/splitAtLink';
import { Palette, Typography } from '#/ui/theme';
import { PostAttachment } from '../posts/PostAttachment';
import { openLink } from '../posts/postLinks';
import { PostButtons, PostTitle, ReadSummary } from '../posts/postParts';

interface WholePostProps {
  post: TimeLinePost;
  onCheck: () => void;
  onReply: () => void;
}

/** The post above its comments, with nothing of its text folded away. */
export function WholePost({ post, onCheck, onReply }: WholePostProps) {
  const { content, linkData } = post;
  return (
    <View style={styles.post}>
      <PostTitle title={post.title} />
      <Text style={styles.content}>
        {splitAtLink(content, content, linkData?.urlText ?? '').map(({ text, isLink }, index) =>
          isLink && linkData ? (
            <Text
              key={index}
              accessibilityRole="link"
              onPress={() => openLink(linkData.url, linkData.title)}
              style={styles.link}
            >
              {text}
            </Text>
          ) : (
            text
          ),
        )}
      </Text>
      <PostAttachment post={post} margin={8} photoShape={styles.photo} />
      <View style={styles.buttons}>
        <PostButtons isChecked={post.isChecked} onCheck={onCheck} onReply={onReply} />
      </View>
      {post.isChecked || post.certain ? (
        <View style={styles.readers}>
          <ReadSummary certain={post.certain} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  post: { paddingTop: 14 },
  content: { ...Typography.body2, marginHorizontal: 18, marginBottom: 14, color: Palette.black },
  link: { color: Palette.deepSkyBlue },
  photo: { aspectRatio: 1 },
  buttons: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Palette.border },
  readers: { flexDirection: 'row', paddingHorizontal: 18, paddingTop: 12 },
});
