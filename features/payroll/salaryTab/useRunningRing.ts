import { useEffect, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';
import { useIsOnTop } from '#/core/ownScene';
import { wantsLessMotion } from '#/platform/motion';

const turnDuration = 3000;

/** One rotation for the rings of all runs. It rests while no ring can be seen. */
export function useRunningRing(hasRing: boolean) {
  const [turn] = useState(() => new Animated.Value(0));
  const [starts, setStarts] = useState(0);
  const isSeen = useIsOnTop() && hasRing;

  useEffect(() => {
    if (!isSeen || wantsLessMotion()) return;
    turn.setValue(0);
    const useNativeDriver = Platform.OS !== 'web';
    const loop = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: turnDuration,
        easing: Easing.linear,
        isInteraction: false,
        useNativeDriver,
      }),
    );
    loop.start();
    return () => loop.stop();
  }, [isSeen, starts, turn]);

  return {
    spin: turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] }),
    restartRing: () => setStarts((count) => count + 1),
  };
}

export type Spin = ReturnType<typeof useRunningRing>['spin'];
