import { ignoreFailure } from '#/core/failures';
import { useOwnScene, type OwnScene } from '#/core/ownScene';
import { openScene } from '#/core/scenes';
import { loadIsOwner } from '#/domain/roles/loadRoleId';
import { useLoad } from '#/ui/loading/useLoad';
import { useSending } from '#/ui/loading/useSending';
import { getHometaxAccount } from '../service/sources';
import { payloadOf } from '../service/storeCall';

export interface MenuRow {
  title: string;
  open: () => unknown;
}

/** Where the screens that are opened from here come back to. */
const route = 'costStoreInfoSetting';

/** Shows the stored login when there is a whole one, and otherwise asks for a new one. */
async function openTaxPortal(menu: OwnScene): Promise<void> {
  const login = await getHometaxAccount().then(payloadOf).catch(ignoreFailure);
  if (!menu.isOnTop()) return;
  if (login?.hometaxId && login.hometaxPassword) openScene('accountHomeTax', { homeTaxProps: login });
  else openScene('homeTaxAccountInterlock', { route });
}

/** The menu is empty until the user's role is known. */
export function useSettingsMenu() {
  const role = useLoad(loadIsOwner);
  const scene = useOwnScene();
  const { isSending, send } = useSending();

  const basics: MenuRow[] = [
    { title: '사업장 정보 설정', open: () => openScene('myCompanyInfoInput', { route }) },
    { title: '도장/서명 이미지 등록', open: () => openScene('electronicSignature', { route }) },
    ...(role.value ? [{ title: '관리자 권한', open: () => openScene('costManagerList') }] : []),
  ];
  const sources: MenuRow[] = [
    { title: '국세청 홈택스', open: () => send(() => openTaxPortal(scene)) },
    { title: '은행계좌', open: () => openScene('accountCard', { kindType: 'BANK' }) },
    { title: '포트원(구 아임포트)', open: () => openScene('portoneAPISync', { route }) },
    { title: '신용카드사(매입)', open: () => openScene('accountCard', { kindType: 'CARD' }) },
  ];
  const sections = [
    { title: '기본정보', data: basics },
    { title: '데이터 연동 설정', data: sources },
  ];
  return { sections: role.isLoaded ? sections : [], isBusy: isSending };
}
