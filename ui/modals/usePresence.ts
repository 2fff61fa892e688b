import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Platform } from 'react-native';

export const transitionTime = 250;

type Phase = 'hidden' | 'shown' | 'leaving' | 'gone';

interface Presence {
  isMounted: boolean;
  /** From 0, away, to 1, in place. */
  progress: Animated.Value;
}

/**
 * Keeps a popup on screen until it has left, and tells when it has gone. The way out is timed by the clock, not by
 * the animation: a browser stops animations of a page that nobody looks at, and owners wait for the call.
 */
export function usePresence(isVisible: boolean, onShown?: () => void, onGone?: () => void): Presence {
  const [phase, setPhase] = useState<Phase>('hidden');
  const [progress] = useState(() => new Animated.Value(0));
  if (isVisible && phase !== 'shown') setPhase('shown');
  if (!isVisible && phase === 'shown') setPhase('leaving');

  const reportShown = useEffectEvent(() => onShown?.());
  const reportGone = useEffectEvent(() => onGone?.());

  useEffect(() => {
    if (phase === 'hidden') return;
    if (phase === 'gone') {
      reportGone();
      return;
    }
    const toValue = phase === 'shown' ? 1 : 0;
    Animated.timing(progress, { toValue, duration: transitionTime, useNativeDriver: Platform.OS !== 'web' }).start();
    const timer = setTimeout(() => (phase === 'shown' ? reportShown() : setPhase('gone')), transitionTime);
    return () => clearTimeout(timer);
  }, [phase, progress]);

  return { isMounted: phase === 'shown' || phase === 'leaving', progress };
}
