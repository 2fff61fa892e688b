import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';
import { wantsLessMotion } from '#/platform/motion';

export interface GrowingProps {
  /** From its left edge, or from its lower one. */
  direction: 'right' | 'up';
  /** In milliseconds. */
  duration: number;
  delay?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Stretches its content from nothing to full size when it is first shown, without a new layout for each frame. */
export function Growing({ direction, duration, delay = 0, style, children }: GrowingProps) {
  const [scale] = useState(() => new Animated.Value(wantsLessMotion() ? 1 : 0));
  useEffect(() => {
    const easing = Easing.inOut(Easing.quad);
    const growth = Animated.timing(scale, { toValue: 1, delay, duration, easing, useNativeDriver: true });
    growth.start();
    return () => growth.stop();
  }, [scale, delay, duration]);
  const stretch =
    direction === 'right'
      ? { transformOrigin: 'left', transform: [{ scaleX: scale }] }
      : { transformOrigin: 'bottom', transform: [{ scaleY: scale }] };
  return <Animated.View style={[style, stretch]}>{children}</Animated.View>;
}
