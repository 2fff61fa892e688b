/*
 * Gathers the state and the actions of the workplace list into one object for its screen. Groups,
 * loading flags and the index of the empty message come from the shared store state, while the
 * view mode and the search text live in this hook. The workplace choice is handed the unfiltered
 * groups, so a search narrows what is displayed but not what a module creation is compared with.
 */
import { useEffect, useLayoutEffect, useState } from 'react';
import { CUSTOMER_BENEFITS_URL } from '#/core/configuration';
import { stopAwaitingSignIn } from '#/core/freshStartDue';
import { handOff } from '#/core/handOff';
import { useOwnScene } from '#/core/ownScene';
import { openScene } from '#/core/scenes';
import { useAppDispatch, useAppState } from '#/state/rootState';
import { loadStoresOnOpen, reloadStores } from './loadStores';
import { searchStores } from './searchStores';
import { useStartUpDuties } from './useStartUpDuties';
import { useWorkplaceChoice } from './useWorkplaceChoice';

/** 0 shows cards in two columns, 1 rows. */
export type ViewMode = 0 | 1;

/** The user's workplaces, and what can be done from their list. */
export function useMainStoreList() {
  const scene = useOwnScene();
  const dispatch = useAppDispatch();
  const { dataSource, isInit, isSpinnerShow, refreshing, listEmptyMessageIndex } = useAppState(({ store }) => store);
  const [viewMode, setViewMode] = useState<ViewMode>(0);
  const [searchText, setSearchText] = useState('');
  const { isEntering, chooseWorkplace } = useWorkplaceChoice(dataSource);
  // Strictly 0: an index that is undefined or any other number does not count as having no
  // workplace.
  const hasNoWorkplace = listEmptyMessageIndex === 0;

  // Before the first frame, which would otherwise show a list that nobody has asked for yet.
  useLayoutEffect(() => loadStoresOnOpen(dispatch), [dispatch]);
  useStartUpDuties();

  // The effect depends on the flag and not on the list, so a render that leaves both values alone
  // does not open the creation scene again. With another scene on top nothing is opened over it.
  useEffect(() => {
    if (hasNoWorkplace && scene.isOnTop()) openScene('addMainStore');
  }, [hasNoWorkplace, scene]);

  return {
    groups: searchText ? searchStores(dataSource, searchText) : dataSource,
    isSpinnerShow,
    refreshing,
    isEntering,
    hasFailed: isInit && !isSpinnerShow,
    viewMode,
    searchText,
    chooseWorkplace,
    refresh() {
      stopAwaitingSignIn();
      reloadStores(dispatch);
    },
    chooseViewMode: setViewMode,
    search: setSearchText,
    openSettings: () => void handOff('goSetting', 'AccountSettingActivity'),
    addWorkplace() {
      stopAwaitingSignIn();
      openScene('addMainStore');
    },
    openBanner: () => openScene('web', { uri: CUSTOMER_BENEFITS_URL, naviTitle: '본트렐 고객사 혜택' }),
  };
}
