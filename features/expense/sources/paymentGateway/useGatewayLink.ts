import { useState } from 'react';
import { useOwnScene } from '#/core/ownScene';
import { useSending } from '#/ui/loading/useSending';
import type { WayBack } from '../linkFlow';
import { useLogin } from '../useLogin';
import { postPortOneAPISync } from '../../service/sources';
import { payloadOf } from '../../service/storeCall';

/** Asks first, and sends once the question has gone from the screen. */
export function useGatewayLink({ route, onRefresh }: WayBack) {
  const scene = useOwnScene();
  const login = useLogin();
  const [question, setQuestion] = useState<'closed' | 'open' | 'confirmed'>('closed');
  const { isSending, send } = useSending(onRefresh);

  async function link(): Promise<void> {
    const outcome = await send(async () => {
      payloadOf(await postPortOneAPISync({ commonId: login.id, commonPassword: login.password, storeAuthType: 2 }));
      scene.closeDownTo(route);
    });
    if (outcome.status === 'failed' && typeof outcome.reason === 'string') login.setErrorText(outcome.reason);
  }

  return {
    login,
    isSending,
    ask: () => setQuestion('open'),
    question: {
      isVisible: question === 'open',
      onPressConfirm: () => setQuestion('confirmed'),
      onPressCancel: () => setQuestion('closed'),
      onModalHide: () => void (question === 'confirmed' && link()),
    },
  };
}
