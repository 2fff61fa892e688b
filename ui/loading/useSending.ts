import { useRef, useState } from 'react';

/**
 * Sends a form once: until that has failed further presses do nothing, also while the screen closes after a success.
 * Whoever does the work tells the user of its failure.
 */
export function useSending() {
  const [isSending, setIsSending] = useState(false);
  const isDone = useRef(false);

  const send = async (work: () => Promise<void>) => {
    if (isDone.current) return;
    isDone.current = true;
    setIsSending(true);
    try {
      await work();
    } catch {
      isDone.current = false;
    }
    setIsSending(false);
  };
  return { isSending, send };
}
