/*
 * Draws the round button that plays or pauses a run, with a ring that turns by the caller's spin
 * value while it runs.
 */
import { Animated, Image, StyleSheet, TouchableOpacity } from 'react-native';
import { ImageAssets } from '#/ui/images';
import { LineIcon } from '#/ui/shapes/LineIcon';
import { tones } from '../frame/payrollColors';
import { PAYROLL_PROJECT_STATUS } from '../runs/runStatus';
import { isRunning } from './runSteps';
import type { Spin } from './useRunningRing';

/**
 * Shared by the button and the ring image, so that the two coincide.
 */
const size = 60;

export function PlayControl({ status, spin, onPress }: { status: number; spin: Spin; onPress: () => void }) {
  if (status === PAYROLL_PROJECT_STATUS.COMPLETED) return null;
  // Only an error turns the button red; a run that is ready and one that is running are both blue.
  const { color, ground } = status === PAYROLL_PROJECT_STATUS.ERROR ? tones.red : tones.blue;
  const runs = isRunning(status);
  // The border goes to 0 while the ring turns, because absoluteFill starts inside the border and
  // would shift the ring by 1.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={runs ? '일시정지' : '자동재생'}
      onPress={onPress}
      style={[styles.circle, { backgroundColor: ground, borderColor: color, borderWidth: runs ? 0 : 1 }]}
    >
      <LineIcon name={runs ? 'pause' : 'play'} size={24} color={color} />
      {runs && (
        <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ rotate: spin }] }]}>
          <Image source={ImageAssets.loopCircle} style={styles.ring} />
        </Animated.View>
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  circle: { width: size, height: size, alignItems: 'center', justifyContent: 'center', borderRadius: size / 2 },
  ring: { width: size, height: size },
});
