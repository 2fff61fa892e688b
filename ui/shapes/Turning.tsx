/*
 * Runs one animated value from 0 to 1 in a loop and draws it as a rotation. Where less motion is
 * wanted the loop is not started, and the content stands still at 0 degrees.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';
import { wantsLessMotion } from '#/platform/motion';

export interface TurningProps {
  /** Of one turn, in milliseconds. */
  duration: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Turns what it holds about its middle, evenly and without end. */
export function Turning({ duration, style, children }: TurningProps) {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (wantsLessMotion()) return;
    // Not counted as an interaction, since work that waits for interactions to end would wait for
    // this loop forever.
    const turning = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration,
        easing: Easing.linear,
        useNativeDriver: true,
        isInteraction: false,
      }),
    );
    turning.start();
    return () => turning.stop();
  }, [turn, duration]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return <Animated.View style={[style, { transform: [{ rotate }] }]}>{children}</Animated.View>;
}
