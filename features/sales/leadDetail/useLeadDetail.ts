import { useEffect, useRef, useState } from 'react';
import { ignoreFailure } from '#/core/failures';
import { useOwnScene } from '#/core/ownScene';
import { useReturnToApp } from '#/core/returnToApp';
import type { SceneProps } from '#/core/scenes';
import { required, UnreadableReply } from '#/core/serverValues';
import { usePagedList } from '#/ui/lists/usePagedList';
import { toHistoryItem, type SalesHistoryItem } from '../historyItem';
import type { SalesLeadRecord } from '../service/records';
import { salesPage } from '../service/salesPage';
import { getHistoryList, getLeadDetail } from '../service/SalesService';

/** Why the history is loaded from its beginning. The lead is read before it, except for a pull. */
type Occasion = 'opening' | 'return' | 'pull';

/** A lead and its history. */
export function useLeadDetail({ leadID, onMainRefresh }: SceneProps['salesHistoryDetail']) {
  const scene = useOwnScene();
  const [leadItem, setLeadItem] = useState<SalesLeadRecord | null>(null);
  const [occasion, setOccasion] = useState<Occasion>('opening');
  const newestRead = useRef(0);
  const shownRows = useRef<SalesHistoryItem[]>([]);
  const skipsNextReturn = useRef(false);

  async function readLead() {
    newestRead.current += 1;
    const read = newestRead.current;
    const lead = await getLeadDetail(leadID);
    if (lead && read === newestRead.current) setLeadItem(lead);
    return lead;
  }

  async function loadPage(reason: Occasion, page = 0) {
    if (page === 0 && reason !== 'pull') required(await readLead());
    const rows = (await getHistoryList(leadID, page)).map(toHistoryItem);
    // A refusal gives an empty page too, and must not wipe the history off the screen.
    if (page === 0 && rows.length === 0 && shownRows.current.length > 0) throw new UnreadableReply();
    return salesPage(rows, page);
  }

  const history = usePagedList<SalesHistoryItem, number, Occasion>(loadPage, 'opening', ({ historyId }) => historyId);
  useEffect(() => {
    shownRows.current = history.rows;
  }, [history.rows]);

  function reload(reason: Occasion) {
    setOccasion(reason);
    void history.reload(reason);
  }

  useReturnToApp(() => {
    if (!skipsNextReturn.current) reload('return');
    skipsNextReturn.current = false;
  });

  /** After a change, also one whose answer was lost. */
  async function onLeadRefresh(): Promise<void> {
    if (onMainRefresh) scene.leaveNews(onMainRefresh);
    await readLead().catch(ignoreFailure);
  }

  function skipNextReturn() {
    skipsNextReturn.current = true;
  }

  return {
    leadItem,
    listItem: history.rows,
    isOpening: history.isLoading && occasion === 'opening',
    refreshing: history.isLoading && occasion === 'pull',
    isFirstPageSpinner: history.isLoading,
    isNextPageSpinner: history.isLoadingMore,
    hasFailed: history.hasFailed,
    onRefresh: () => reload(leadItem ? 'pull' : 'opening'),
    fetchNextPage: () => void history.loadMore(),
    onLeadRefresh,
    skipNextReturn,
  };
}
