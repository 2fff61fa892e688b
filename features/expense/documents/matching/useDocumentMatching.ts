import { useState } from 'react';
import { useOwnScene } from '#/core/ownScene';
import { openScene, type SceneProps } from '#/core/scenes';
import { required } from '#/core/serverValues';
import { useSending } from '#/ui/loading/useSending';
import { matchAndClose } from './matchAndClose';

export function useDocumentMatching({ depositWithdrawal, onRefreshMain }: SceneProps['matchingDoc']) {
  const [documentIds, setDocumentIds] = useState<number[]>([]);
  const [refreshKey, setRefreshKey] = useState(0);
  const scene = useOwnScene();
  const { isSending, send } = useSending(onRefreshMain);

  function forgetMatched(): void {
    setDocumentIds([]);
    setRefreshKey((key) => key + 1);
    onRefreshMain?.();
  }

  const chooseBankEntries = () =>
    openScene('unclassifiedHistory', {
      route: 'matchingDoc',
      isFirstProcess: false,
      documentIds,
      modifyItem: forgetMatched,
    });

  const matchWithEntry = () =>
    send(() => {
      const depositWithdrawalHistoryIds = [required(depositWithdrawal).depositWithdrawalHistoryId];
      return matchAndClose(
        scene,
        { documentIds, depositWithdrawalHistoryIds },
        '미분류 입출금 내역과 문서가 매칭 되었습니다.',
      );
    });

  return {
    hasChoice: documentIds.length > 0,
    setDocumentIds,
    refreshKey,
    isSending,
    chooseBankEntries,
    matchWithEntry,
  };
}
