import { useEffect, useRef, useState } from 'react';
import { useOwnScene } from '#/core/ownScene';
import { useAppDispatch } from '#/state/rootState';
import type { StoreGroupRecord, StoreListItem } from '#/state/storeGroups';
import { useSending } from '#/ui/loading/useSending';
import { moduleCreator, type NewModule } from '../moduleCreator';
import { enterWorkplace } from './enterWorkplace';
import { reloadStores } from './loadStores';

/** Of several quick presses the last one counts. */
const pressPause = 300;

/** Enters the workplace that is pressed. Until that is done, or has failed, other presses do nothing. */
export function useWorkplaceChoice(shown: readonly StoreGroupRecord[]) {
  const dispatch = useAppDispatch();
  const scene = useOwnScene();
  const { isSending, send } = useSending();
  const [createModule] = useState(moduleCreator);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  /** The module may be there after a failure too. Its old row, pressed again, would make another. */
  const createAndList = (module: NewModule) => createModule(module, shown).finally(() => reloadStores(dispatch));

  const chooseWorkplace = (store: StoreListItem, groupId: StoreGroupRecord['storeGroupId']) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      if (scene.isOnTop()) void send(() => enterWorkplace(store, groupId, createAndList, () => scene.isOnTop()));
    }, pressPause);
  };

  return { isEntering: isSending, chooseWorkplace };
}
