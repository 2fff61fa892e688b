import { listOf, textOf } from '#/core/serverValues';
import { useLoad } from '#/ui/loading/useLoad';
import { useSending } from '#/ui/loading/useSending';
import { showToast } from '#/ui/toast/showToast';
import {
  getBankAccountList,
  getCardAccountList,
  postBankAccountRegister,
  postCardRegister,
  type FinanceAccountCandidate,
} from '../../service/sources';
import { payloadOf } from '../../service/storeCall';
import { financeKind, type InstitutionLink } from '../financeKind';
import { returnToOpener } from '../linkFlow';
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
  register: (card: FinanceAccountCandidate) => postCardRegister(financeId, { ...card, clientTypeLevel }),
  describe: (card: FinanceAccountCandidate) => ({ name: textOf(card.cardName), number: textOf(card.cardNumber) }),
});

export function useAccountPick(link: InstitutionLink) {
  const kind = link.kindType === financeKind.bank ? bankAccounts(link) : cards(link);
  const load = useLoad(async () => listOf(payloadOf(await kind.list())?.accountList));
  const candidates = load.value ?? [];
  const choice = useSingleChoice(candidates);
  const { isSending, send } = useSending();

  const register = () =>
    void send(async () => {
      if (!choice.chosen) return;
      payloadOf(await kind.register(choice.chosen));
      returnToOpener(link);
      showToast(kind.toast);
    });

  const rows = candidates.map(kind.describe);
  return { title: kind.title, load, rows, choice, isBusy: load.isLoading || isSending, register };
}
