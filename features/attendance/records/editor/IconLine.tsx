/*
 * Draws a pressable line with a centred icon and text, keeps no state and hands a press to its
 * caller.
 */
import { Image, StyleSheet, Text, TouchableOpacity, type ImageRequireSource } from 'react-native';
import { Typography } from '#/ui/theme';

interface IconLineProps {
  icon: ImageRequireSource;
  text: string;
  /**
   * Colours the text only: the icon keeps the colours of its image.
   */
  color: string;
  onPress: () => void;
}

/** The line that adds a record, or removes one. */
export function IconLine({ icon, text, color, onPress }: IconLineProps) {
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.line}>
      <Image source={icon} style={styles.icon} />
      <Text style={[Typography['font-15'], { color }]}>{text}</Text>
    </TouchableOpacity>
  );
}

/**
 * `minHeight` lets the line grow when its text wraps or is enlarged.
 */
const styles = StyleSheet.create({
  line: { minHeight: 52, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  icon: { width: 20, height: 20 },
});
