import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { Backdrop } from '#/ui/layout/Backdrop';
import { Palette } from '#/ui/theme';
import { wizardStyles } from '../wizard/wizardStyles';

/** Hangs below a row's dots. */
export function RowMenu({ onDelete }: { onDelete: () => unknown }) {
  return (
    <View style={styles.menu}>
      <TouchableOpacity accessibilityRole="button" onPress={() => onDelete()} style={styles.entry}>
        <View style={styles.mark} />
        <Text style={wizardStyles.text}>삭제하기</Text>
      </TouchableOpacity>
    </View>
  );
}

/** Fills its parent and closes the menu at a touch. Screen readers and the keyboard have the dots for that. */
export function BesideMenu({ onPress }: { onPress: () => void }) {
  return <Backdrop onPress={onPress} style={StyleSheet.absoluteFill} />;
}

const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    top: 42,
    right: 10,
    borderRadius: 3,
    backgroundColor: Palette.white,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.25)',
  },
  entry: { height: 56, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 18 },
  mark: { width: 10, height: 10, backgroundColor: Palette.deepSkyBlue },
});
