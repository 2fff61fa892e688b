import { useState } from 'react';
import { openScene } from '#/core/scenes';
import { recordsOf } from '#/core/serverValues';
import { useLoad } from '#/ui/loading/useLoad';
import { createSender } from '#/ui/loading/useSending';
import { getRegisteredBanks, patchCardMemoData, type FinanceType } from '../../service/sources';
import { payloadOf } from '../../service/storeCall';
import { financeKind } from '../financeKind';
import { accountRows, type AccountRow } from './accountRows';

export function useLinkedAccounts(kind: FinanceType) {
  const accounts = useLoad(async () => accountRows(recordsOf(payloadOf(await getRegisteredBanks())), kind), kind);
  // The row is kept while the popup closes, since it can still be seen.
  const [editing, setEditing] = useState<{ row?: AccountRow; isOpen: boolean; opening: number }>({
    isOpen: false,
    opening: 0,
  });

  const add = () =>
    openScene('registerBankInfo', {
      route: 'accountCard',
      kindType: kind === 'CARD' ? financeKind.card : financeKind.bank,
      onRefresh: accounts.reload,
    });

  const editMemo = (row: AccountRow) => setEditing(({ opening }) => ({ row, isOpen: true, opening: opening + 1 }));
  const closeMemo = () => setEditing((before) => ({ ...before, isOpen: false }));

  function saveMemo(memo: string): void {
    if (!editing.row) return;
    closeMemo();
    const { storeAccountId } = editing.row;
    // A sender for each: there is no veil, and the next memo may be written while this one is under way.
    void createSender()(async () => payloadOf(await patchCardMemoData(storeAccountId, memo))).then(accounts.reload);
  }

  return { accounts, add, editing, editMemo, closeMemo, saveMemo };
}
