/*
 * Draws a small grey cross as a button; the caller supplies its action, its spoken label and its
 * placement.
 */
import { Image, StyleSheet, TouchableOpacity, type StyleProp, type ViewStyle } from 'react-native';
import { ImageAssets } from '#/ui/images';

interface GreyCrossProps {
  /** What screen readers say it does. */
  label: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export function GreyCross({ label, onPress, style }: GreyCrossProps) {
  return (
    <TouchableOpacity accessibilityRole="button" accessibilityLabel={label} hitSlop={6} onPress={onPress} style={style}>
      <Image source={ImageAssets.closedGray} style={styles.cross} />
    </TouchableOpacity>
  );
}

/**
 * With the hitSlop of 6 on each side, a 24-point cross takes touches over 36 points.
 */
const styles = StyleSheet.create({ cross: { width: 24, height: 24 } });
