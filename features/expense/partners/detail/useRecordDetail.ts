import { useRef, useState } from 'react';
import { useOwnScene } from '#/core/ownScene';
import { required } from '#/core/serverValues';
import { useLoad } from '#/ui/loading/useLoad';
import { useSending } from '#/ui/loading/useSending';
import { showToast } from '#/ui/toast/showToast';
import { askToDelete } from '../../frame/deleting';
import { payloadOf, type ExpenseReply } from '../../service/storeCall';

interface RecordOperations<Shown> {
  /** What the user calls it, in the question and the toast of a removal. */
  noun: string;
  load(): Promise<ExpenseReply<Shown>>;
  remove(): Promise<ExpenseReply>;
  /** `onRefresh` takes the tab on which the editor was when it saved. */
  openEditor(record: Shown, tabIndex: number, onRefresh: (tabIndex?: number) => void): void;
  onRefreshMain?: () => unknown;
  /** Takes the record as it is after an edit. */
  onEdited?: (record: Shown) => unknown;
}

/** A client or a product on its tabs, from where it is edited or removed. */
export function useRecordDetail<Shown>({
  noun,
  load,
  remove,
  openEditor,
  onRefreshMain,
  onEdited,
}: RecordOperations<Shown>) {
  const scene = useOwnScene();
  const record = useLoad(async () => required(payloadOf(await load())));
  const [tabIndex, setTabIndex] = useState(0);
  const { isSending, send } = useSending();
  const edits = useRef(0);

  /** An editor that was refused on one tab and saved from another calls it for both at once. */
  async function showEdited(index = 0): Promise<void> {
    edits.current += 1;
    const turn = edits.current;
    setTabIndex(index);
    const edited = await record.reload();
    if (edited) onEdited?.(edited);
    // What the list says of it may be out of date.
    else if (onRefreshMain && turn === edits.current) scene.leaveNews(onRefreshMain);
  }

  /** An editor sends every field: begun with an old record, it would undo what others have changed since. */
  async function edit(index: number): Promise<void> {
    const newest = await record.reload();
    if (newest && scene.isOnTop()) openEditor(newest, index, showEdited);
  }

  const askToRemove = () =>
    void send(async ({ waitFor }) => {
      if (!(await waitFor(askToDelete(`${noun} 정보를 제거 하시겠습니까?`)))) return;
      if (onRefreshMain) scene.leaveNews(onRefreshMain);
      payloadOf(await remove());
      showToast(`${noun} 정보가 제거 되었습니다.`);
      scene.close();
    });

  return {
    record: record.value,
    edit: (index: number) => void edit(index),
    frame: {
      tabIndex,
      onTabChange: setTabIndex,
      onRemove: askToRemove,
      onRetry: record.hasFailed ? record.reload : undefined,
      isBusy: record.isLoading || isSending,
    },
  };
}
