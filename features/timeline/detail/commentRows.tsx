import type { Ref } from 'react';
import { Pressable, StyleSheet, Text, TouchableOpacity, View, type TextInput } from 'react-native';
import type { TimeLineComment } from '#/domain/posts/timeLinePost';
import { GrowingTextInput } from '#/ui/inputs/GrowingTextInput';
import { Palette, Typography } from '#/ui/theme';
import { AuthorPicture } from '../posts/AuthorPicture';
import { quietGrey } from '../posts/postParts';

function Byline({ comment }: { comment: TimeLineComment }) {
  return (
    <View style={styles.byline}>
      <Text numberOfLines={1} style={styles.name}>
        {comment.userName}
      </Text>
      <Text style={styles.time}>{comment.createdAt}</Text>
    </View>
  );
}

export function CommentRow({
  comment,
  onPress,
}: {
  comment: TimeLineComment;
  onPress: (one: TimeLineComment) => void;
}) {
  const spoken = [comment.userName, comment.createdAt, comment.comment].join(', ');
  return (
    <View style={styles.row}>
      <AuthorPicture address={comment.profileImg} name={comment.userName} />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={spoken}
        onPress={() => onPress(comment)}
        style={styles.bubble}
      >
        <Byline comment={comment} />
        <Text style={styles.text}>{comment.comment}</Text>
      </Pressable>
    </View>
  );
}

interface CommentEditRowProps {
  comment: TimeLineComment;
  text: string;
  fieldRef: Ref<TextInput>;
  onChangeText: (text: string) => void;
  onCancel: () => void;
  onUpdate: () => unknown;
}

export function CommentEditRow({ comment, text, fieldRef, onChangeText, onCancel, onUpdate }: CommentEditRowProps) {
  return (
    <View style={styles.row}>
      <AuthorPicture address={comment.profileImg} name={comment.userName} />
      <View style={styles.editor}>
        <View style={[styles.bubble, styles.editBox]}>
          <Byline comment={comment} />
          <GrowingTextInput
            ref={fieldRef}
            accessibilityLabel="수정하기"
            autoCorrect={false}
            value={text}
            onChangeText={onChangeText}
            style={[styles.text, styles.field]}
          />
        </View>
        <View style={styles.buttons}>
          <TouchableOpacity accessibilityRole="button" onPress={onCancel} style={styles.button}>
            <Text style={styles.text}>취소</Text>
          </TouchableOpacity>
          <TouchableOpacity
            accessibilityRole="button"
            onPress={() => onUpdate()}
            style={[styles.button, styles.update]}
          >
            <Text style={[styles.text, styles.updateText]}>업데이트</Text>
          </TouchableOpacity>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8, marginTop: 14, paddingHorizontal: 18 },
  bubble: {
    flexShrink: 1,
    gap: 2,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 14,
    backgroundColor: Palette.paleGreyFour,
  },
  byline: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { ...Typography.subtitle3, flexShrink: 1, color: Palette.dark },
  time: { ...Typography.caption1, color: quietGrey },
  text: { ...Typography.body2, color: Palette.dark },
  editor: { flex: 1, gap: 8 },
  editBox: { borderWidth: 1, borderColor: Palette.deepSkyBlue, backgroundColor: Palette.white },
  field: { maxHeight: 160, padding: 0 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8 },
  button: { paddingHorizontal: 16, paddingVertical: 8, borderRadius: 6, backgroundColor: Palette.greyGrey6 },
  update: { backgroundColor: Palette.deepSkyBlue },
  updateText: { color: Palette.white },
});
