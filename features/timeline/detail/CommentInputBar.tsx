import type { Ref } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';
import { ImageAssets } from '#/ui/images';
import { GrowingTextInput } from '#/ui/inputs/GrowingTextInput';
import { Palette, Typography } from '#/ui/theme';
import { IconButton } from '#/ui/buttons/IconButton';

interface CommentInputBarProps {
  text: string;
  fieldRef: Ref<TextInput>;
  onChangeText: (text: string) => void;
  onSend: () => unknown;
}

export function CommentInputBar({ text, fieldRef, onChangeText, onSend }: CommentInputBarProps) {
  return (
    <View style={styles.bar}>
      <GrowingTextInput
        ref={fieldRef}
        autoCorrect={false}
        placeholder="답글을 입력해주세요."
        value={text}
        onChangeText={onChangeText}
        style={styles.field}
      />
      <IconButton icon={text ? ImageAssets.icSendSelected : ImageAssets.icSend} name="답글 보내기" onPress={onSend} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 4,
    padding: 6,
    paddingLeft: 14,
    borderTopWidth: 1,
    borderTopColor: Palette.veryLightThree,
  },
  field: {
    ...Typography.body2,
    flex: 1,
    minHeight: 44,
    maxHeight: 124,
    paddingHorizontal: 14,
    paddingVertical: 12,
    borderRadius: 22,
    backgroundColor: Palette.paleGreyFour,
    color: Palette.dark,
  },
});
