/*
 * Draws a picture as a button, centred in a press area of fixed size.
 */
import { Image, StyleSheet, TouchableOpacity, type ImageRequireSource } from 'react-native';

interface IconButtonProps {
  icon: ImageRequireSource;
  /** What screen readers call it. */
  name: string;
  onPress: () => unknown;
  /**
   * Sizes the picture, not the press area, which stays 44 by 44: the default 24 leaves 10 free on
   * each side.
   */
  size?: number;
}

export function IconButton({ icon, name, onPress, size = 24 }: IconButtonProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={name}
      onPress={() => onPress()}
      style={styles.button}
    >
      <Image source={icon} resizeMode="contain" style={{ width: size, height: size }} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
