/*
 * Draws a text button whose height, font size and extra style come from the caller, and which
 * turns grey and takes no presses while disabled.
 */
import { StyleSheet, Text, TouchableOpacity, type StyleProp, type ViewStyle } from 'react-native';
import { nanumSquare, Palette } from '#/ui/theme';
import { expenseColors } from '../frame/expenseColors';

interface LinkButtonProps {
  text: string;
  /**
   * Used as a minimum, so a larger text can still make the button grow.
   */
  height: number;
  fontSize?: number;
  onPress: () => unknown;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The blue button within the pages and popups that link a data source. */
export function LinkButton({ text, height, fontSize = 16, onPress, disabled = false, style }: LinkButtonProps) {
  // Later styles win: grey replaces the blue when disabled, and the caller's style comes last. The
  // press event is not handed on to onPress.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.8}
      disabled={disabled}
      onPress={() => onPress()}
      style={[styles.button, { minHeight: height }, disabled && styles.disabled, style]}
    >
      <Text style={[styles.text, { fontSize }]}>{text}</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', borderRadius: 3, backgroundColor: Palette.deepSkyBlue },
  disabled: { backgroundColor: expenseColors.grey },
  text: { fontFamily: nanumSquare.bold, color: Palette.white },
});
