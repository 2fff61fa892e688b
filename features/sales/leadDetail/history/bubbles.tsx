/** What the entries of a history are drawn with. */
import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, Text, TouchableOpacity, View, type ImageRequireSource } from 'react-native';
import { textOf } from '#/core/serverValues';
import { fontFamily, Palette, Typography } from '#/ui/theme';
import { SalesProfileImage } from '../../frame/SalesProfileImage';
import type { SalesHistoryItem } from '../../historyItem';

export function AuthorRow({ entry, children }: { entry: SalesHistoryItem; children?: ReactNode }) {
  return (
    <View style={styles.row}>
      <SalesProfileImage size={36} profileImage={entry.createdUserProfileImg} />
      {children}
    </View>
  );
}

interface BubbleProps {
  entry: SalesHistoryItem;
  /** After the time. */
  note?: { text: string; color: string };
  onPress?: () => void;
  children?: ReactNode;
}

/** The author's picture, and beside it who wrote the content and when. */
export function Bubble({ entry, note, onPress, children }: BubbleProps) {
  const author = textOf(entry.createdUserName);
  const content = (
    <>
      <View style={styles.heading}>
        {author !== '' && (
          <Text numberOfLines={1} style={styles.author}>
            {author}
          </Text>
        )}
        <Text style={styles.time}>
          {note ? `${entry.createdAt}, ` : entry.createdAt}
          {note && <Text style={{ color: note.color }}>{note.text}</Text>}
        </Text>
      </View>
      {children}
    </>
  );
  return (
    <AuthorRow entry={entry}>
      {onPress ? (
        <Pressable accessibilityRole="button" onPress={onPress} style={styles.bubble}>
          {content}
        </Pressable>
      ) : (
        <View style={styles.bubble}>{content}</View>
      )}
    </AuthorRow>
  );
}

export function BubbleText({ text }: { text: string | null }) {
  return text ? <Text style={styles.text}>{text}</Text> : null;
}

interface FramedLineProps {
  icon: ImageRequireSource;
  text: string;
  color: string;
  /** What it is called when it has no text. */
  kind?: string;
  onPress?: () => void;
  /** Under the line. */
  children?: ReactNode;
}

/** A white box in a bubble: a message, a file or a recording. */
export function FramedLine({ icon, text, color, kind, onPress, children }: FramedLineProps) {
  return (
    <TouchableOpacity
      accessibilityRole={onPress && 'button'}
      accessibilityLabel={onPress && (text || kind)}
      disabled={!onPress}
      onPress={onPress}
      style={[styles.frame, { borderColor: color }]}
    >
      <View style={styles.line}>
        <Image source={icon} style={styles.icon} />
        <Text numberOfLines={1} style={styles.lineText}>
          {text}
        </Text>
      </View>
      {children}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 9, marginHorizontal: 18 },
  bubble: { flex: 1, gap: 4, padding: 12, borderRadius: 10, backgroundColor: '#f4f4f4' },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 9 },
  author: { flexShrink: 1, minWidth: 28, fontFamily, fontSize: 14, fontWeight: 'bold', color: Palette.dark },
  time: { maxWidth: '82%', fontFamily, fontSize: 11, color: Palette.battleshipGrey },
  text: { flexShrink: 1, ...Typography.body2, color: Palette.dark },
  frame: { borderWidth: 1, borderRadius: 4, overflow: 'hidden', backgroundColor: Palette.white },
  line: { height: 40, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 10 },
  icon: { width: 19, height: 19 },
  lineText: { flex: 1, fontFamily, fontSize: 14, color: Palette.dark },
});
