import type { ReactNode } from 'react';
import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

interface BackdropProps {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Takes the taps that no control inside it wants. It is no control itself: screen readers and the keyboard pass it by. */
export function Backdrop({ onPress, style, children }: BackdropProps) {
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={[styles.plain, style]}>
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({ plain: { cursor: 'auto' } });
