import { useState } from 'react';
import { handOff } from '#/core/handOff';
import { useHostRequests } from '#/core/hostRequests';
import { useOwnScene } from '#/core/ownScene';
import { openScene, type SceneProps } from '#/core/scenes';
import { textOf } from '#/core/serverValues';
import { AuthService } from '#/core/storage/AuthService';
import { useLoad } from '#/ui/loading/useLoad';
import { useSending } from '#/ui/loading/useSending';
import type { FinanceInstitution } from '../../service/sources';
import { financeKind } from '../financeKind';
import { useSingleChoice } from '../useSingleChoice';
import { loadInstitutions } from './loadInstitutions';

/** Corporations must say which kind of card they hold there. */
const companyWithCardTypes = '0306';

const signInByCertificate = (financeId: number) =>
  handOff('goTransferMain', 'TransferMainActivity', { finance_id: textOf(financeId), finance_type: 'register' });

export function useInstitutionChoice({ route, kindType, onRefresh }: SceneProps['registerBankInfo']) {
  const scene = useOwnScene();
  const isBank = kindType === financeKind.bank;
  const load = useLoad(() => loadInstitutions(isBank));
  const list = load.value?.list ?? [];
  const choice = useSingleChoice(list);
  const [isAskingCardType, setIsAskingCardType] = useState(false);
  const { send } = useSending();

  /** For the screens above. This one is still there when an answer was lost, and must know what has been linked. */
  function renew(): void {
    if (scene.isOpen()) void load.reload();
    onRefresh?.();
  }

  async function continueAfterCertificate(): Promise<void> {
    const financeId = await AuthService.getInstance().getItem('finance_id');
    if (financeId) openScene('registerList', { route: 'costHome', kindType, financeId, onRefresh: renew });
  }
  useHostRequests([{ scene: 'certFinish', act: continueAfterCertificate }]);

  function continueWith({ financeId }: FinanceInstitution, cardType?: { clientTypeLevel: number }): void {
    const link = { route, kindType, financeId, onRefresh: renew, ...cardType };
    if (load.value?.linkedIds.includes(financeId)) openScene('registerList', link);
    else if (isBank && !cardType) void send(() => signInByCertificate(financeId));
    else openScene('registerIdPassword', link);
  }

  function next(): void {
    if (!choice.chosen) return;
    if (choice.chosen.code === companyWithCardTypes && load.value?.isCorporation) setIsAskingCardType(true);
    else continueWith(choice.chosen);
  }

  const cardTypeQuestion = {
    isVisible: isAskingCardType,
    onClose: () => setIsAskingCardType(false),
    onChoose(clientTypeLevel: number): void {
      setIsAskingCardType(false);
      if (choice.chosen) continueWith(choice.chosen, { clientTypeLevel });
    },
  };

  return { isBank, load, list, choice, next, cardTypeQuestion };
}
