/*
 * Draws a full track circle and over it an arc as long as the progress, both from the same
 * measures. Children are laid over the drawing, in the middle of the box.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ColorValue } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { Palette } from '#/ui/theme';

interface ProgressRingProps {
  /** From 0 to 1. */
  progress: number;
  size: number;
  thickness: number;
  color?: ColorValue;
  trackColor?: ColorValue;
  isCounterClockwise?: boolean;
  /** What is on its way, for screen readers. */
  accessibilityLabel?: string;
  /** In the middle of the ring. */
  children?: ReactNode;
}

/** A ring that fills from the top. */
export function ProgressRing({
  progress,
  size,
  thickness,
  color = Palette.deepSkyBlue,
  trackColor = Palette.greyGrey6,
  isCounterClockwise = false,
  accessibilityLabel,
  children,
}: ProgressRingProps) {
  // `progress || 0` turns NaN into 0, which the two limits would pass on. 1.3 gives a full ring
  // and -0.2 an empty one.
  const share = Math.min(1, Math.max(0, progress || 0));
  const percent = Math.round(share * 100);
  // A stroke lies half on each side of its path: size 100 and thickness 10 give radius 45, so the
  // outer edge just touches the box.
  const radius = (size - thickness) / 2;
  // The arc is one dash of this length times the share. The gap after it is a whole turn long, so
  // no second dash appears.
  const length = 2 * Math.PI * radius;
  const ring = { cx: size / 2, cy: size / 2, r: radius, strokeWidth: thickness, fill: 'none' };
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={accessibilityLabel ?? `${percent}%`}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percent}
      style={[styles.box, { width: size, height: size }]}
    >
      <View style={[StyleSheet.absoluteFill, isCounterClockwise && styles.mirrored]}>
        <Svg width={size} height={size}>
          <Circle {...ring} stroke={trackColor} />
          {share > 0 && (
            <Circle
              {...ring}
              stroke={color}
              strokeLinecap="round"
              strokeDasharray={[length * share, length]}
              transform={`rotate(-90 ${size / 2} ${size / 2})`}
            />
          )}
        </Svg>
      </View>
      {children}
    </View>
  );
}

/**
 * Only the drawing is mirrored, so the children stay readable.
 */
const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  mirrored: { transform: [{ scaleX: -1 }] },
});
