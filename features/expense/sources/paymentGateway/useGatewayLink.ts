import { useContext, useState } from 'react';
import { ignoreFailure } from '#/core/failures';
import { OwnSceneContext } from '#/core/ownScene';
import { popToScene } from '#/core/scenes';
import { useSending } from '#/ui/loading/useSending';
import type { WayBack } from '../linkFlow';
import { useLogin } from '../useLogin';
import { postPortOneAPISync } from '../../service/sources';
import { payloadOf } from '../../service/storeCall';

/** Asks first, and sends once the question has gone from the screen. */
export function useGatewayLink({ route, onRefresh }: WayBack) {
  const scene = useContext(OwnSceneContext);
  const login = useLogin();
  const [question, setQuestion] = useState<'closed' | 'open' | 'confirmed'>('closed');
  const { isSending, send } = useSending();

  async function link(): Promise<void> {
    const outcome = await send(async ({ seal, waitFor }) => {
      payloadOf(await postPortOneAPISync({ commonId: login.id, commonPassword: login.password, storeAuthType: 2 }));
      seal();
      if (typeof onRefresh === 'function') await waitFor(Promise.resolve(onRefresh()).catch(ignoreFailure));
      // The user may have left, and gone on elsewhere, while the opener was loading.
      if (scene.isOpen()) popToScene(route);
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
