import { useState } from 'react';
import { useSending } from '#/ui/loading/useSending';

/** Sends a request to the maker's consultants once, and thanks for it. */
export function useThankYou() {
  const { isSending, send } = useSending();
  const [isThanking, setIsThanking] = useState(false);
  const sendAndThank = (post: () => Promise<unknown>) =>
    void send(async ({ seal }) => {
      await post();
      seal();
      setIsThanking(true);
    });
  return { isSending, isThanking, sendAndThank, hideThanks: () => setIsThanking(false) };
}
