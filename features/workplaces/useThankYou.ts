/*
 * Runs a form's request through an order, and turns to thanking only once that gives a truthy
 * outcome.
 */
import { useState } from 'react';
import { createUnseenOrder } from '#/domain/orders/unseenOrder';
import { useSending } from '#/ui/loading/useSending';

/** Sends a request to the maker's consultants once, and thanks for it. */
export function useThankYou<Request extends object>(post: (request: Request) => Promise<unknown>) {
  const { isSending, send } = useSending();
  const [isThanking, setIsThanking] = useState(false);
  // Created in the state's initialiser, the order is the same one through all renders. It
  // therefore keeps calling the `post` of the first render.
  const [place] = useState(() =>
    createUnseenOrder({
      about: () => 'the request of this form',
      send: async (request: Request) => ({ reply: await post(request) }),
      question: '앞서 보낸 문의가 이미 접수되었을 수 있습니다. 다시 보내시겠습니까?',
    }),
  );
  const sendAndThank = (request: Request) =>
    void send(async (sending) => {
      if (!(await place(request, sending))) return;
      sending.seal();
      setIsThanking(true);
    });
  return { isSending, isThanking, sendAndThank, hideThanks: () => setIsThanking(false) };
}
