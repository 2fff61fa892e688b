/** What a post looks like both in a list and on its own screen. */
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, TouchableOpacity, View, type ImageRequireSource } from 'react-native';
import type { TimeLinePost } from '#/domain/posts/timeLinePost';
import { chosenState } from '#/ui/buttons/chosenState';
import { ImageAssets } from '#/ui/images';
import { spokenName } from '#/ui/spokenNames';
import { Palette, Typography } from '#/ui/theme';
import { IconButton } from '#/ui/buttons/IconButton';
import { AuthorPicture } from './AuthorPicture';

/**
 * Shared with the cards and the timeline, so that secondary text and buttons at rest keep one
 * colour.
 */
export const quietGrey = '#616770';

/**
 * With something at the left the row starts at the very edge; without it, indented adds the same
 * 18 that the title below keeps. The menu button only reports its press, as the sheet is drawn by
 * PostMoreMenu.
 */
export function PostHeader({ post, left, onMore }: { post: TimeLinePost; left?: ReactNode; onMore: () => void }) {
  // When left is given, the second style is false, which React Native skips in a style array.
  return (
    <View style={[styles.header, !left && styles.indented]}>
      {left}
      <AuthorPicture address={post.profileImg} name={post.userName} />
      <View style={styles.author}>
        <Text numberOfLines={1} style={styles.name}>
          {post.userName}
        </Text>
        <Text style={styles.note}>{`${post.createdAt} / ${post.viewPermissions}`}</Text>
      </View>
      <IconButton icon={ImageAssets.iconsIcMore} name={spokenName('postMenu')} onPress={onMore} />
    </View>
  );
}

/**
 * A null or empty title draws nothing at all, so neither its margins nor its bottom line are left
 * above the text.
 */
export function PostTitle({ title }: { title: string | null }) {
  return title ? <Text style={styles.title}>{title}</Text> : null;
}

/** Who has read the post. */
export function ReadSummary({ certain }: { certain: string }) {
  // flex: 1 holds the summary to the free width of its row, and the flexShrink of the note lets a
  // long text be cut to one line instead of running past the edge.
  return (
    <View style={styles.summary}>
      <Image source={ImageAssets.checkOnIc} style={styles.tick} />
      <Text numberOfLines={1} style={styles.note}>
        {certain}
      </Text>
    </View>
  );
}

/**
 * isChecked comes from the post. The button therefore changes not on the press but once the owner
 * has passed down a changed post.
 */
interface PostButtonsProps {
  isChecked: boolean;
  onCheck: () => void;
  onReply: () => void;
}

export function PostButtons({ isChecked, onCheck, onReply }: PostButtonsProps) {
  return (
    <View style={styles.buttons}>
      <PostButton icon={ImageAssets.icDone} text="확인" isOn={isChecked} onPress={onCheck} />
      <View style={styles.divider} />
      <PostButton icon={ImageAssets.icChatBubbleOutline} text="답글달기" onPress={onReply} />
    </View>
  );
}

interface PostButtonProps {
  icon: ImageRequireSource;
  text: string;
  /**
   * Left out for a button that has no on and off, such as the reply button. False is a state of
   * its own and still goes to chosenState.
   */
  isOn?: boolean;
  onPress: () => void;
}

function PostButton({ icon, text, isOn, onPress }: PostButtonProps) {
  // Tints icon and text alike; false and undefined both give the grey.
  const color = isOn ? Palette.deepSkyBlue : quietGrey;
  // The test is for undefined and not for a true isOn, or an unchecked button would lose its
  // state. Where isOn is missing, false is spread, which adds no props.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      {...(isOn !== undefined && chosenState(isOn))}
      onPress={onPress}
      style={styles.button}
    >
      <Image source={icon} tintColor={color} style={styles.icon} />
      <Text style={[Typography.body2, { color }]}>{text}</Text>
    </TouchableOpacity>
  );
}

/**
 * note serves both the second line of the header and the read summary, so a change to it shows in
 * both. flex: 1 gives the two buttons equal widths around the divider, and minHeight keeps them 44
 * high although their icons are only 20.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 60, paddingRight: 4 },
  indented: { paddingLeft: 18 },
  author: { flex: 1, marginLeft: 10 },
  name: { ...Typography.subtitle3, color: Palette.dark },
  note: { ...Typography.caption1, flexShrink: 1, color: quietGrey },
  title: {
    ...Typography.subtitle2,
    marginHorizontal: 18,
    marginBottom: 10,
    paddingBottom: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Palette.border,
    color: Palette.dark,
  },
  summary: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  tick: { width: 16, height: 16 },
  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Palette.border,
  },
  divider: { width: 1, height: 18, backgroundColor: Palette.veryLightThree },
  button: { flex: 1, minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  icon: { width: 20, height: 20 },
});
