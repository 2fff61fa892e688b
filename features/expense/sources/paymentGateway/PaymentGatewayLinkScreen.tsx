import { Keyboard } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { ImageAssets } from '#/ui/images';
import { BlueTwoButtonTitleModal } from '#/ui/modals/modalKit';
import type { WayBack } from '../linkFlow';
import { LoginForm } from '../LoginForm';
import { useGatewayLink } from './useGatewayLink';

declare module '#/core/scenes' {
  interface SceneProps {
    portoneAPISync: WayBack;
  }
}

const field = (name: string) => ({ title: name, placeholder: name });

/** Takes the key and the secret with which the server fetches the workplace's card sales. */
export function PaymentGatewayLinkScreen(wayBack: SceneProps['portoneAPISync']) {
  const { login, isSending, ask, question } = useGatewayLink(wayBack);
  return (
    <LoginForm
      title="포트원(구 아임포트) API 연동"
      illustration={ImageAssets.portoneConnect}
      idField={field('REST API Key')}
      passwordField={field('REST API Secret')}
      buttonText="연결하기"
      login={login}
      isBusy={isSending}
      onSubmit={() => {
        Keyboard.dismiss();
        ask();
      }}
    >
      <BlueTwoButtonTitleModal title={'포트원 데이터 연동을\n 요청 하였습니다.'} {...question} />
    </LoginForm>
  );
}
