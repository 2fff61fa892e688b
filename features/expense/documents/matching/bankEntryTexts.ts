import { textOf } from '#/core/serverValues';
import type { DepositWithdrawalRecord } from '../../frame/service/matching';
import { dateText } from '../listKit/processSteps';
import { amountText } from '../wizard/rowTexts';

const hiddenLength = 6;

const masked = (accountNum: string) => accountNum.slice(hiddenLength).padStart(accountNum.length, '*');

export function bankEntryTexts(entry: Partial<DepositWithdrawalRecord>) {
  const isDeposit = entry.type === 'DEPOSIT';
  const account = [`${isDeposit ? '입금계좌' : '출금계좌'} :`, entry.bankName, masked(textOf(entry.accountNum))];
  return {
    isDeposit,
    date: dateText(entry.transactionDate, 'YYYY-MM-DD (ddd) HH:mm:ss'),
    account: account.filter(Boolean).join(' '),
    amount: `${isDeposit ? '' : '-'}${amountText(entry.transactionAmount)}원`,
  };
}
