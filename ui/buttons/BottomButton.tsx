import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { nanumSquare, Palette } from '#/ui/theme';

interface BottomButtonProps {
  text: string;
  onPress: () => unknown;
  disabled?: boolean;
  /** In place of the app's blue, as for something that deletes. */
  color?: string;
}

/** The one thing to do on a screen, in a bar of its own that stays in sight. */
export function BottomButton({ text, onPress, disabled = false, color = Palette.deepSkyBlue }: BottomButtonProps) {
  return (
    <View style={styles.bar}>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.8}
        disabled={disabled}
        onPress={() => onPress()}
        style={[styles.button, { backgroundColor: color }, disabled && styles.disabled]}
      >
        <Text style={styles.text}>{text}</Text>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    padding: 10,
    borderTopWidth: 1,
    borderTopColor: Palette.lightPeriwinkle,
    backgroundColor: Palette.white,
  },
  button: {
    minHeight: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
  },
  disabled: { backgroundColor: Palette.lightPeriwinkle },
  text: { fontFamily: nanumSquare.bold, fontSize: 16, color: Palette.white },
});
