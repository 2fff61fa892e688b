import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Platform } from 'react-native';

const transitionTime = 250;

type Phase = 'hidden' | 'shown' | 'leaving' | 'left' | 'gone';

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
    if (phase !== 'shown' && phase !== 'leaving') return;
    const toValue = phase === 'shown' ? 1 : 0;
    Animated.timing(progress, { toValue, duration: transitionTime, useNativeDriver: Platform.OS !== 'web' }).start();
    const timer = setTimeout(() => (phase === 'shown' ? reportShown() : setPhase('left')), transitionTime);
    return () => clearTimeout(timer);
  }, [phase, progress]);

  useEffect(() => {
    // The root takes the popup down in the drawing after this one: only then has it gone.
    // eslint-disable-next-line react-hooks/set-state-in-effect
    if (phase === 'left') setPhase('gone');
    if (phase === 'gone') reportGone();
  }, [phase]);

  return { isMounted: phase === 'shown' || phase === 'leaving', progress };
}
