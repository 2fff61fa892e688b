/*
 * Draws what hangs below the text of a post: a pressable photo, a pressable link card, or nothing.
 * A photo hides the link, so a post with both shows no card. Presses go through postLinks, which
 * opens the picture or the page in another scene.
 */
import { Image, type ImageStyle } from 'expo-image';
import { Pressable, StyleSheet } from 'react-native';
import type { TimeLinePost } from '#/domain/posts/timeLinePost';
import { spokenName } from '#/ui/spokenNames';
import { Palette } from '#/ui/theme';
import { LinkCard } from './LinkCard';
import { openLink, openPicture } from './postLinks';

interface PostAttachmentProps {
  post: TimeLinePost;
  /** At both sides. */
  margin: number;
  /**
   * Only height or ratio are the caller's to set; the width fills the frame between the margins.
   */
  photoShape: Pick<ImageStyle, 'height' | 'aspectRatio'>;
}

/** The post's first photo, or else the card of its link. */
export function PostAttachment({ post: { imageList, linkData }, margin, photoShape }: PostAttachmentProps) {
  // Of three photos only the first is drawn. An empty list gives undefined, and the link gets its
  // turn.
  const [photo] = imageList;
  const frame = [styles.frame, { marginHorizontal: margin }];
  if (photo) {
    return (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={spokenName('picture')}
        onPress={() => openPicture(photo)}
        style={frame}
      >
        <Image source={{ uri: photo }} accessibilityLabel="" style={[styles.photo, photoShape]} />
      </Pressable>
    );
  }
  if (!linkData) return null;
  return (
    <Pressable accessibilityRole="link" onPress={() => openLink(linkData.url, linkData.title)} style={frame}>
      <LinkCard {...linkData} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  frame: { marginBottom: 12 },
  photo: { width: '100%', backgroundColor: Palette.paleGreyFour },
});
