import { Keyboard } from 'react-native';
import { useOwnScene } from '#/core/ownScene';
import { openScene, type SceneProps } from '#/core/scenes';
import { ImageAssets } from '#/ui/images';
import { useSending } from '#/ui/loading/useSending';
import { postFinanceRegister } from '../../service/sources';
import { payloadOf } from '../../service/storeCall';
import { financeKind, type InstitutionLink } from '../financeKind';
import { LoginForm } from '../LoginForm';
import { useLogin } from '../useLogin';

declare module '#/core/scenes' {
  interface SceneProps {
    registerIdPassword: InstitutionLink;
  }
}

const bankTexts = {
  title: '은행등록',
  idField: { title: '은행사 아이디(ID)', placeholder: '은행사 아이디(ID) 입력' },
};
const cardTexts = {
  title: '신용카드 거래내역 연동',
  idField: { title: '카드사 아이디(ID)', placeholder: '카드사 아이디(ID) 입력' },
};

/** Hands the back end the login of an institution's own site, with which it can list the cards or accounts there. */
export function FinanceLoginScreen({
  route,
  kindType,
  financeId,
  onRefresh,
  clientTypeLevel = null,
}: SceneProps['registerIdPassword']) {
  const login = useLogin();
  const scene = useOwnScene();
  const { isSending, send } = useSending();

  async function connect(): Promise<void> {
    const { id, password } = login;
    payloadOf(await postFinanceRegister({ loginType: 1, financeId, id, password, clientTypeLevel }));
    // This screen stays below the next, and its field would keep the keyboard up.
    Keyboard.dismiss();
    // The login is registered now: only the list leads on, also when something has come over this screen.
    if (scene.isOpen()) openScene('registerList', { route, kindType, financeId, onRefresh, clientTypeLevel });
  }

  return (
    <LoginForm
      {...(kindType === financeKind.bank ? bankTexts : cardTexts)}
      illustration={ImageAssets.cardConnect}
      buttonText="연결하기"
      login={login}
      isBusy={isSending}
      onSubmit={() => send(connect)}
    />
  );
}
