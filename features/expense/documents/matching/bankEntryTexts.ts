import { textOf } from '#/core/serverValues';
import { dateText } from '#/ui/text/dateText';
import { wholeAmount } from '#/ui/text/wholeAmount';
import type { DepositWithdrawalRecord } from '../../service/matching';

const hiddenLength = 6;

const masked = (accountNum: string) => accountNum.slice(hiddenLength).padStart(accountNum.length, '*');

export function bankEntryTexts(entry: Partial<DepositWithdrawalRecord>) {
  const isDeposit = entry.type === 'DEPOSIT';
  const account = [`${isDeposit ? '입금계좌' : '출금계좌'} :`, entry.bankName, masked(textOf(entry.accountNum))];
  return {
    isDeposit,
    date: dateText(entry.transactionDate, 'YYYY-MM-DD (ddd) HH:mm:ss'),
    account: account.filter(Boolean).join(' '),
    amount: `${isDeposit ? '' : '-'}${wholeAmount(entry.transactionAmount)}원`,
  };
}
