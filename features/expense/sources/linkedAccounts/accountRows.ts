import { listOf, textOf } from '#/core/serverValues';
import type { FinanceType, LinkedFinanceAccount } from '../../service/sources';

export interface AccountRow {
  storeAccountId: number;
  financeName: string;
  accountName: string;
  accountNumber: string;
  memo: string;
}

/** One for each account or card at the named institutions of that kind. */
export function accountRows(institutions: readonly LinkedFinanceAccount[], kind: FinanceType): AccountRow[] {
  return institutions
    .filter(({ financeType, financeName }) => financeType === kind && financeName)
    .flatMap(({ financeName, accountList }) =>
      listOf(accountList).map(({ storeAccountId, accountName, accountNumber, memo }) => ({
        storeAccountId,
        financeName: textOf(financeName),
        accountName: textOf(accountName),
        accountNumber: textOf(accountNumber),
        memo: textOf(memo),
      })),
    );
}
