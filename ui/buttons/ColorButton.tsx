/*
 * Draws a filled button with a title, coloured by the caller or else by the theme.
 */
import { StyleSheet, Text, TouchableOpacity, type ColorValue } from 'react-native';
import { fontFamily, Palette } from '#/ui/theme';

interface ColorButtonProps {
  title: string;
  onPress?: () => void;
  color?: ColorValue;
  disabled?: boolean;
  disabledColor?: ColorValue;
  fontSize?: number;
}

export function ColorButton({ title, onPress, color, disabled, disabledColor, fontSize = 16 }: ColorButtonProps) {
  // The disabled colour needs both the flag and a value. A button with disabled set but no
  // disabledColor keeps its color, or the theme's, and so looks the same as an enabled one.
  const backgroundColor = (disabled && disabledColor) || color || Palette.themeColor;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityState={{ disabled }}
      activeOpacity={0.8}
      disabled={disabled}
      onPress={onPress}
      style={[styles.box, { backgroundColor }]}
    >
      <Text style={[styles.title, { fontSize }]}>{title}</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  box: { height: 50, borderRadius: 3, alignItems: 'center', justifyContent: 'center' },
  title: { fontFamily, color: '#fafafa' },
});
