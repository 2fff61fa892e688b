import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View, type ViewStyle } from 'react-native';

export interface BarSegment {
  color: string;
  width: number;
}

/** The parts of a bar, which grow into place. They are stretched as one, which phones do without a new layout for each frame. */
export function GrowingSegments({ segments, look }: { segments: BarSegment[]; look: ViewStyle }) {
  const [scaleX] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const growth = Animated.timing(scaleX, {
      toValue: 1,
      delay: 200,
      duration: 1200,
      easing: Easing.inOut(Easing.quad),
      isInteraction: false,
      useNativeDriver: Platform.OS !== 'web',
    });
    growth.start();
    return () => growth.stop();
  }, [scaleX]);
  return (
    <Animated.View style={[styles.segments, { transform: [{ scaleX }] }]}>
      {segments.map(({ color, width }, place) => (
        <View key={place} style={[look, { width, backgroundColor: color }]} />
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  segments: { position: 'absolute', left: 0, flexDirection: 'row', transformOrigin: 'left' },
});
