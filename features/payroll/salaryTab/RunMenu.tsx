/*
 * Offers deletion and completion of a run as a small floating menu. It neither asks for
 * confirmation nor closes itself; both are left to the two callbacks and the component that mounts
 * it.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { LineIcon, type IconName } from '#/ui/shapes/LineIcon';
import { Palette, Typography } from '#/ui/theme';

export function RunMenu({ onDelete, onComplete }: { onDelete: () => void; onComplete: () => void }) {
  return (
    <View style={styles.menu}>
      <Entry icon="trash" text="삭제하기" onPress={onDelete} />
      <Entry icon="square" text="완료처리" onPress={onComplete} />
    </View>
  );
}

function Entry({ icon, text, onPress }: { icon: IconName; text: string; onPress: () => void }) {
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.entry}>
      <LineIcon name={icon} size={18} color={Palette.gray6} />
      <Text style={styles.text}>{text}</Text>
    </TouchableOpacity>
  );
}

/**
 * Absolute placement lays the menu over its parent without moving the other content; top and right
 * count from that parent's edges.
 */
const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    top: 8,
    // Beside the button that opens it, so that a double tap does not land on "삭제하기".
    right: 44,
    borderRadius: 8,
    backgroundColor: Palette.white,
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.2)',
  },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingVertical: 12 },
  text: { ...Typography.body2, color: Palette.dark },
});
