/*
 * Frames its children in a bordered box, with an optional arrowhead on the upper edge.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Palette } from '#/ui/theme';

/** A blue frame that points at what stands above it. */
export function PointingBox({ hasPointer = true, children }: { hasPointer?: boolean; children: ReactNode }) {
  return (
    <View style={styles.box}>
      {hasPointer && <View style={styles.pointer} />}
      {children}
    </View>
  );
}

/**
 * The pointer is a square turned by 45 degrees, so its two bordered sides meet in a tip. Its white
 * ground hides the frame's line beneath, and the top margin leaves room for it.
 */
const styles = StyleSheet.create({
  box: { marginTop: 16, padding: 12, borderWidth: 1, borderRadius: 3, borderColor: Palette.deepSkyBlue },
  pointer: {
    position: 'absolute',
    top: -6,
    left: 24,
    width: 10,
    height: 10,
    borderTopWidth: 1,
    borderLeftWidth: 1,
    borderColor: Palette.deepSkyBlue,
    backgroundColor: Palette.white,
    transform: [{ rotate: '45deg' }],
  },
});
