/*
 * Shows the depositor names as a wrapping row of small buttons, each with a closing icon. A press
 * anywhere on a tag hands its text to the parent, which owns the list and must pass a shorter one
 * back.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { ImageAssets } from '#/ui/images';
import { nanumSquare } from '#/ui/theme';
import { expenseColors } from '../../frame/expenseColors';

interface DepositorTagListProps {
  tagList: readonly string[];
  /** The tag is to be removed. */
  onPress: (tag: string) => void;
}

/**
 * Tags are keyed by position, so equal texts do not clash as keys. The handler gets the text alone
 * and cannot tell which of two equal tags was pressed.
 */
export function DepositorTagList({ tagList, onPress }: DepositorTagListProps) {
  // An empty list draws nothing, so the top margin of the row leaves no gap under the field.
  if (tagList.length === 0) return null;
  return (
    <View style={styles.tags}>
      {tagList.map((tag, index) => (
        <TouchableOpacity
          key={index}
          accessibilityRole="button"
          accessibilityLabel={`${tag} 삭제`}
          onPress={() => onPress(tag)}
          style={styles.tag}
        >
          <Text style={styles.text}>{tag}</Text>
          <Image source={ImageAssets.outlinedUiClose} style={styles.icon} />
        </TouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 12 },
  tag: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 8,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 3,
    borderColor: expenseColors.grey,
    backgroundColor: '#f5f5f5',
  },
  text: { flexShrink: 1, minWidth: 0, fontFamily: nanumSquare.regular, fontSize: 14, color: expenseColors.formText },
  icon: { width: 16, height: 16 },
});
