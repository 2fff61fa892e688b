import { useEffect, useState } from 'react';
import { pause } from '#/core/pause';

/** A popup that tells of a success and goes by itself after `duration` milliseconds. */
export function useCompletionNotice(duration: number) {
  const [isVisible, setIsVisible] = useState(false);

  useEffect(() => {
    if (!isVisible) return;
    const timer = setTimeout(() => setIsVisible(false), duration);
    return () => clearTimeout(timer);
  }, [isVisible, duration]);

  return {
    isVisible,
    /** Awaited within a sending, the delay is spent behind the veil: nothing can be sent again or left half done. */
    async show(delay = 0): Promise<void> {
      if (delay > 0) await pause(delay);
      setIsVisible(true);
    },
  };
}
