/*
 * Holds the state of the list of unsettled bank entries: its pages, the search, the choice and the
 * sheet that asks how to settle. Chosen ids go either to matchWithDocuments or to one of the three
 * ways. The two ways that open another scene hand it refreshAfterSettling, which drops the settled
 * entries first and then loads the list anew. markDone settles at once and needs no other scene.
 * Calls that change something on the server run through one shared `send`.
 */
import { useState } from 'react';
import { useOwnScene } from '#/core/ownScene';
import { openScene, type SceneProps } from '#/core/scenes';
import { recordsOf } from '#/core/serverValues';
import { usePagedList } from '#/ui/lists/usePagedList';
import { useSending } from '#/ui/loading/useSending';
import { showToast } from '#/ui/toast/showToast';
import { postWriteDocument } from '../../service/drafts';
import { getUnclassifiedList, putUnclassifiedStatus, type DepositWithdrawalRecord } from '../../service/matching';
import { payloadOf } from '../../service/storeCall';
import { selectionAfterPress } from '../listKit/selection';
import { matchAndClose } from '../matching/matchAndClose';
import { pageAfterLast } from '../wizard/useSearchedPages';
import { draftIn } from '../wizard/wizardScenes';

const route = 'unclassifiedHistory';

export const entryIdOf = (entry: DepositWithdrawalRecord) => entry.depositWithdrawalHistoryId;

/** The keyword is null until the user searches. */
async function loadPage(keyword: string | null, after?: number) {
  // The first unsearched page is asked for without a query. After entry 10 the query is { indexId:
  // 10, keyword: '' }, and a search for '윤' starts with { indexId: null, keyword: '윤' }.
  const query =
    keyword === null && after === undefined ? undefined : { indexId: after ?? null, keyword: keyword ?? '' };
  return pageAfterLast(recordsOf(payloadOf(await getUnclassifiedList(query))), entryIdOf);
}

export function useUnclassifiedHistory(properties: SceneProps['unclassifiedHistory']) {
  const { isFirstProcess = true, documentIds = [], modifyItem, onRefreshMain } = properties;
  const list = usePagedList(loadPage, null, entryIdOf);
  const [searchText, setSearchText] = useState('');
  const [chosenIds, setChosenIds] = useState<number[]>([]);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [isAsking, setIsAsking] = useState(false);
  /** Entries may have been settled since these rows came: whether they were, only a new list tells. */
  const [isInDoubt, setIsInDoubt] = useState(false);
  // Set while rendering, which React permits because the condition is false the next time round.
  if (isInDoubt && list.isLoaded) setIsInDoubt(false);
  const scene = useOwnScene();
  const { isSending, send } = useSending(modifyItem ?? onRefreshMain);

  function search(text: string): void {
    setSearchText(text);
    void list.reload(text);
  }

  async function refresh(): Promise<void> {
    setIsRefreshing(true);
    onRefreshMain?.();
    setSearchText('');
    // Null rather than an empty text puts the list back to its unsearched state, for further pages
    // too.
    await list.reload(null);
    setIsRefreshing(false);
  }

  /** What has been settled must not be settled again, even when the list cannot be renewed. */
  function forgetChosen(): void {
    setChosenIds([]);
    // chosenIds are those of the render that made this callback, so a scene that calls back later
    // removes the entries it was opened for.
    list.setRows((entries) => entries.filter((entry) => !chosenIds.includes(entryIdOf(entry))));
  }

  function refreshAfterSettling(): Promise<void> {
    forgetChosen();
    setIsInDoubt(true);
    return refresh();
  }

  const matchWithDocuments = () =>
    send(() =>
      matchAndClose(
        scene,
        { documentIds, depositWithdrawalHistoryIds: chosenIds },
        '미수금 내역과 입출금 내역이 매칭 되었습니다.',
      ),
    );

  function chooseDocuments(): void {
    setIsAsking(false);
    const depositWithdrawal = list.rows.find((entry) => entryIdOf(entry) === chosenIds[0]);
    if (!depositWithdrawal) return;
    const forEntry = { route, isFirstProcess: false, depositWithdrawal, selectedTabIndex: 1 } as const;
    // Opening waits for the next timer turn, after the state change that hides the sheet has been
    // requested.
    setTimeout(() => openScene('matchingDoc', { ...forEntry, onRefreshMain: refreshAfterSettling }), 0);
  }

  const writeInvoice = () =>
    send(async () => {
      setIsAsking(false);
      const reply = await postWriteDocument({ documentType: 'TaxInvoice', depositWithdrawalHistoryId: chosenIds[0] });
      const documentInfo = draftIn(reply);
      // If the user has left in the meantime, the answer must not open a scene over another one.
      if (!scene.isOnTop()) return;
      openScene('taxBillFirstProcess', { route, documentInfo, onRefresh: refreshAfterSettling });
    });

  const markDone = () =>
    send(async () => {
      payloadOf(await putUnclassifiedStatus({ depositWithdrawalHistoryIds: chosenIds }));
      // Reached only once the call has gone through; a rejected one skips these lines, so the
      // sheet and the choice stay for another try.
      forgetChosen();
      setIsAsking(false);
      showToast('미분류 입출금 내역이 완료 처리 되었습니다.');
    })
      // Without an answer the entry may be done all the same, and the list tells.
      .then(({ status }) => void (status === 'failed' && list.reload()));

  return {
    list,
    isWaiting: list.isLoading && !isRefreshing,
    mustReload: isInDoubt && !list.isLoading,
    isRefreshing,
    refresh,
    searchText,
    search,
    chosenIds,
    choose: (entry: DepositWithdrawalRecord) =>
      setChosenIds((before) => selectionAfterPress(before, entryIdOf(entry), isFirstProcess)),
    isAsking,
    setIsAsking,
    isSending,
    matchWithDocuments,
    ways: { chooseDocuments, writeInvoice, markDone },
  };
}
