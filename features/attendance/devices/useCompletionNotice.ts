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
    /** A sending should await this: its veil then stays during the delay, and nothing can be pressed meanwhile. */
    async show(delay = 0): Promise<void> {
      if (delay > 0) await pause(delay);
      setIsVisible(true);
    },
  };
}
