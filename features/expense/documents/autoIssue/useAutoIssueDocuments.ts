import { useState } from 'react';
import { useOwnScene } from '#/core/ownScene';
import { openScene } from '#/core/scenes';
import { recordsOf, required } from '#/core/serverValues';
import { usePagedList } from '#/ui/lists/usePagedList';
import { useSending } from '#/ui/loading/useSending';
import {
  deleteRecurringDocument,
  getRecurringDocumentList,
  postRecurringDocumentPause,
  type RecurringDocumentRecord,
} from '../../service/documents';
import { postWriteDocument } from '../../service/drafts';
import { payloadOf, type ExpenseReply } from '../../service/storeCall';
import { expenseDocumentType, type DocumentKind } from '../documentValues';
import { draftIn } from '../wizard/wizardScenes';
import { checkWriteDocumentPermission } from '../writePermission';

const route = 'costProcessDetail';
const size = 20;

async function loadPage(_query: string, after?: number) {
  const reply = await getRecurringDocumentList({ recurringDocumentId: after ?? null, size });
  const { content, last } = required(payloadOf(reply));
  const rows = recordsOf(content);
  return { rows, next: last ? undefined : rows.at(-1)?.recurringDocumentId };
}

export function useAutoIssueDocuments() {
  const scene = useOwnScene();
  const list = usePagedList(loadPage, '', ({ recurringDocumentId }) => recurringDocumentId);
  const [openMenuId, setOpenMenuId] = useState<number>();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const adding = useSending();
  const deleting = useSending();
  const closeMenu = () => setOpenMenuId(undefined);

  async function refresh(): Promise<void> {
    setIsRefreshing(true);
    closeMenu();
    await list.reload();
    setIsRefreshing(false);
  }

  const add = (documentType: DocumentKind) =>
    adding.send(async () => {
      // No veil covers the app meanwhile. Once the user has left, a new draft would be made in the next workplace.
      const label = expenseDocumentType(documentType);
      if (!(await checkWriteDocumentPermission(label, route, 'homeTax', scene))) return;
      const documentInfo = draftIn(await postWriteDocument({ documentType }));
      // The wizard must have this scene to come back to.
      if (scene.isOnTop())
        openScene('taxBillFirstProcess', { route, documentInfo, isRoutine: true, onRefresh: refresh });
    });

  /** Without an answer the change may have arrived all the same, and the list tells. */
  async function change(call: Promise<ExpenseReply>): Promise<void> {
    try {
      payloadOf(await call);
    } catch (reason) {
      void list.reload();
      throw reason;
    }
  }

  async function pauseOrResume({ recurringDocumentId: id, pause }: RecurringDocumentRecord): Promise<void> {
    await change(postRecurringDocumentPause(id, Boolean(pause)));
    closeMenu();
    list.setRows((rows) => rows.map((row) => (row.recurringDocumentId === id ? { ...row, pause: !pause } : row)));
  }

  const remove = ({ recurringDocumentId: id }: RecurringDocumentRecord) =>
    deleting.send(async () => {
      closeMenu();
      await change(deleteRecurringDocument(id));
      list.setRows((rows) => rows.filter((row) => row.recurringDocumentId !== id));
    });

  function open({ documentId }: RecurringDocumentRecord): void {
    closeMenu();
    openScene('processDetail', { status: 'in-progress', documentId, onRefreshMain: refresh });
  }

  const toggleMenu = ({ recurringDocumentId: id }: RecurringDocumentRecord) =>
    setOpenMenuId((before) => (before === id ? undefined : id));

  return {
    list,
    isFirstLoad: list.isLoading && !isRefreshing,
    isRefreshing,
    isDeleting: deleting.isSending,
    openMenuId,
    refresh,
    add,
    rowActions: { open, pauseOrResume, remove, toggleMenu, closeMenu },
  };
}

export type AutoIssueRowActions = ReturnType<typeof useAutoIssueDocuments>['rowActions'];
