/*
 * A small white button that asks for a passcode reset; what happens then is up to `onPress`.
 */
import { StyleSheet, Text, TouchableOpacity, type StyleProp, type ViewStyle } from 'react-native';
import { Palette, Typography } from '#/ui/theme';

/**
 * Shared so that a screen can hold the button's place open while it is not shown.
 */
export const resetButtonHeight = 32;

export function ResetButton({ onPress, style }: { onPress: () => void; style?: StyleProp<ViewStyle> }) {
  // The slop adds 6 points on each side, which makes 44 to touch out of a height of 32.
  return (
    <TouchableOpacity accessibilityRole="button" hitSlop={6} onPress={onPress} style={[styles.button, style]}>
      <Text style={styles.text}>비밀번호 재설정</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    minWidth: 104,
    height: resetButtonHeight,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: Palette.white,
  },
  text: { ...Typography['font-13'], color: Palette.deepSkyBlue },
});
