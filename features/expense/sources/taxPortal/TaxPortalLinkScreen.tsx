import { useOwnScene } from '#/core/ownScene';
import type { SceneProps } from '#/core/scenes';
import { textOf } from '#/core/serverValues';
import { ImageAssets } from '#/ui/images';
import { useSending } from '#/ui/loading/useSending';
import { showToast } from '#/ui/toast/showToast';
import { addHometaxAccount, syncHometaxClient } from '../../service/sources';
import { payloadOf } from '../../service/storeCall';
import type { WayBack } from '../linkFlow';
import { LoginForm } from '../LoginForm';
import { useLogin } from '../useLogin';

declare module '#/core/scenes' {
  interface SceneProps {
    /** The login is always stored, whatever `isPost` and `storeAuthId` say. */
    homeTaxAccountInterlock: WayBack & { isPost?: boolean; storeAuthId?: number | null };
  }
}

/** Stores the login of the national tax portal, and has the invoices fetched from there. */
export function TaxPortalLinkScreen({ route, onRefresh }: SceneProps['homeTaxAccountInterlock']) {
  const scene = useOwnScene();
  const login = useLogin();
  const { isSending, send } = useSending(onRefresh);

  async function link(): Promise<void> {
    const stored = await addHometaxAccount({ hometaxId: login.id, hometaxPassword: login.password });
    if (stored.success === false && stored.error) return login.setErrorText(textOf(stored.error.errorMessage));
    payloadOf(stored);
    payloadOf(await syncHometaxClient());
    showToast('홈택스 계정 데이터 연동을 요청 하였습니다.');
    scene.closeDownTo(route);
  }

  return (
    <LoginForm
      title="국세청 홈택스 연동"
      illustration={ImageAssets.hometaxConnect}
      idField={{ title: '국세청 홈택스 아이디(ID)', placeholder: '국세청 홈택스 아이디(ID) 입력' }}
      buttonText="홈택스 로그인"
      login={login}
      isBusy={isSending}
      onSubmit={() => send(link)}
    />
  );
}
