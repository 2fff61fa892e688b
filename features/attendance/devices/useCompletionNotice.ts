import { useEffect, useState } from 'react';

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
    /** Awaited within a sending, the pause is spent behind the veil: nothing can be sent again or left half done. */
    async show(pause = 0): Promise<void> {
      if (pause > 0) await new Promise((resolve) => setTimeout(resolve, pause));
      setIsVisible(true);
    },
  };
}
