/*
 * Draws toasts inside the app. While mounted it is the drawer that showToast calls where the
 * platform has no toast of its own, and unmounting ends that. A message goes into state, is read
 * out to screen readers, and is cleared by a timer.
 */
import { useEffect, useState } from 'react';
import { AccessibilityInfo, StyleSheet, Text, View } from 'react-native';
import { fontFamily, Palette } from '#/ui/theme';
import { drawToastsWith } from './showToast';

const shownFor = 2000;

/** Shows the newest toast, near the bottom edge. */
export function DrawnToast() {
  const [toast, setToast] = useState<{ message: string }>();

  useEffect(
    () =>
      drawToastsWith((message) => {
        // A new object each time, so the same message twice in a row still restarts the timer.
        setToast({ message });
        AccessibilityInfo.announceForAccessibility(message);
      }),
    [],
  );
  useEffect(() => {
    if (!toast) return;
    const timer = setTimeout(() => setToast(undefined), shownFor);
    // A newer toast stops the timer of the one before, which would otherwise cut it short.
    return () => clearTimeout(timer);
  }, [toast]);

  return (
    <View aria-live="polite" style={styles.place}>
      {toast && <Text style={styles.toast}>{toast.message}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: 72, left: 24, right: 24, alignItems: 'center', pointerEvents: 'none' },
  toast: {
    overflow: 'hidden',
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderRadius: 22,
    backgroundColor: 'rgba(33, 33, 33, 0.92)',
    color: Palette.white,
    fontFamily,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
  },
});
