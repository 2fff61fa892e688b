import { useState } from 'react';
import type { Id } from '#/api/clients/endpoint';
import { createOrder } from '#/api/order';
import { digitsOf } from '#/core/digitsOf';
import { useOwnScene } from '#/core/ownScene';
import { listOf, recordsOf, textOf } from '#/core/serverValues';
import { useLoad } from '#/ui/loading/useLoad';
import { useSending } from '#/ui/loading/useSending';
import { showToast } from '#/ui/toast/showToast';
import {
  getBankAccountList,
  getCardAccountList,
  getRegisteredBanks,
  postBankAccountRegister,
  postCardRegister,
  type FinanceAccountCandidate,
} from '../../service/sources';
import { payloadOf } from '../../service/storeCall';
import { financeKind, type InstitutionLink } from '../financeKind';
import { useSingleChoice } from '../useSingleChoice';

const bankAccounts = ({ financeId }: InstitutionLink) => ({
  title: '등록할 계좌를 선택해주세요.',
  toast: '은행 계좌정보가 연동 되었습니다.',
  list: () => getBankAccountList(financeId),
  register: (account: FinanceAccountCandidate) => postBankAccountRegister(financeId, account),
  describe: (account: FinanceAccountCandidate) => ({
    name: textOf(account.accountName),
    number: textOf(account.accountNumber),
  }),
});

const cards = ({ financeId, clientTypeLevel = null }: InstitutionLink) => ({
  title: '등록할 카드를 선택해주세요.',
  toast: '카드 승인 내역이 연동 되었습니다.',
  list: () => getCardAccountList(financeId, clientTypeLevel),
  register: (card: FinanceAccountCandidate, empty: object) =>
    postCardRegister(financeId, Object.assign(empty, card, { clientTypeLevel })),
  describe: (card: FinanceAccountCandidate) => ({ name: textOf(card.cardName), number: textOf(card.cardNumber) }),
});

async function isLinked(financeId: Id, number: string): Promise<boolean> {
  const institutions = recordsOf(payloadOf(await getRegisteredBanks()));
  return institutions
    .filter((institution) => String(institution.financeId) === String(financeId))
    .flatMap(({ accountList }) => listOf(accountList))
    .some(({ accountNumber }) => digitsOf(textOf(accountNumber)) === digitsOf(number));
}

export function useAccountPick(link: InstitutionLink) {
  const scene = useOwnScene();
  const kind = link.kindType === financeKind.bank ? bankAccounts(link) : cards(link);
  const load = useLoad(async () => listOf(payloadOf(await kind.list())?.accountList));
  const candidates = load.value ?? [];
  const choice = useSingleChoice(candidates);
  const { isSending, send } = useSending(link.onRefresh);
  // Linked twice, an account would count twice in the figures.
  const [place] = useState(() =>
    createOrder<FinanceAccountCandidate, unknown>({
      send: async (candidate, empty) => payloadOf(await kind.register(candidate, empty)),
      look: async (candidate) =>
        (await isLinked(link.financeId, kind.describe(candidate).number)) ? { arrived: undefined } : 'absent',
    }),
  );

  const register = () =>
    void send(async () => {
      if (!choice.chosen) return;
      await place(choice.chosen);
      showToast(kind.toast);
      scene.closeDownTo(link.route);
    });

  const rows = candidates.map(kind.describe);
  return { title: kind.title, load, rows, choice, isBusy: load.isLoading || isSending, register };
}
