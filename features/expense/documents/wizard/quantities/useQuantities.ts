import { useEffect, useState } from 'react';
import { openScene, type SceneProps } from '#/core/scenes';
import { numberOf } from '#/core/serverValues';
import type { DocumentItem } from '../../../service/drafts';
import { documentShortTitle } from '../../documentValues';
import { createQuantityKeeper, unread } from './quantityKeeper';

export function useQuantities({
  route,
  documentInfo,
  onRefresh,
  isRoutine = false,
}: SceneProps['taxBillFourthProcess']) {
  const [{ saved, underWay, isReading, isInDoubt, isChanged }, show] = useState(unread);
  const [{ read, change }] = useState(() => createQuantityKeeper(documentInfo.documentId, show));
  useEffect(() => void read(), [read]);
  const hasFailed = !isReading && (!saved || isInDoubt);
  const hasEmptyItem = isChanged && saved?.documentItems.some((item) => numberOf(item.quantity) === 0);

  return {
    title: saved ? documentShortTitle(documentInfo.documentType) : '',
    saved,
    countOf: (item: DocumentItem) => numberOf((underWay[item.documentItemId] ?? item).quantity),
    change,
    isReading,
    hasFailed,
    read,
    canGoOn: !hasEmptyItem && Object.keys(underWay).length === 0,
    goOn() {
      if (hasFailed) void read();
      else openScene('taxBillFifthProcess', { route, documentInfo, onRefresh, isRoutine });
    },
  };
}
