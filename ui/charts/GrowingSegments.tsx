/*
 * Lays the segments side by side in one row and stretches that row as a whole, so that they keep
 * their proportions and grow as one bar from the left.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Growing } from './Growing';

export interface BarSegment {
  color: string;
  width: number;
}

/** The parts of a bar, which grow into place. */
export function GrowingSegments({ segments, look }: { segments: BarSegment[]; look: ViewStyle }) {
  return (
    <Growing direction="right" delay={200} duration={1200} style={styles.segments}>
      {segments.map(({ color, width }, place) => (
        <View key={place} style={[look, { width, backgroundColor: color }]} />
      ))}
    </Growing>
  );
}

const styles = StyleSheet.create({
  segments: { position: 'absolute', left: 0, flexDirection: 'row' },
});
