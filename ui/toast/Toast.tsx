/*
 * Fades a dark card out over its parent and then removes it. The animation and a timeout start
 * together on mounting with the same duration; a press skips the wait by hiding the card directly.
 */
import { useEffect, useState } from 'react';
import { Animated, Platform, Pressable, StyleSheet, Text } from 'react-native';
import { fontFamily, Palette } from '#/ui/theme';

interface ToastProps {
  title?: string;
  desc?: string;
  /** How long it takes to fade, in milliseconds. */
  timer?: number;
}

/** A card over its parent that fades away, at once when pressed. */
export function Toast({ title, desc, timer = 5000 }: ToastProps) {
  // Nothing sets this back to true: to show the card again, its owner has to mount a new one.
  const [isShown, setIsShown] = useState(true);
  // Kept in state so that every render uses the same value and the fade goes on.
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    Animated.timing(opacity, { toValue: 0, duration: timer, useNativeDriver: Platform.OS !== 'web' }).start();
    // The fade only changes the opacity; this takes the card out of the tree.
    const end = setTimeout(() => setIsShown(false), timer);
    return () => clearTimeout(end);
  }, [opacity, timer]);
  if (!isShown) return null;
  return (
    <Animated.View style={[styles.card, { opacity }]}>
      <Pressable accessibilityRole="alert" onPress={() => setIsShown(false)}>
        <Text style={[styles.text, styles.title]}>{title}</Text>
        <Text style={styles.text}>{desc}</Text>
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    top: '40%',
    alignSelf: 'center',
    padding: 20,
    borderRadius: 3,
    backgroundColor: 'rgba(0, 0, 0, 0.8)',
  },
  text: { fontFamily, fontSize: 20, color: Palette.white, textAlign: 'center' },
  title: { fontWeight: 'bold' },
});
