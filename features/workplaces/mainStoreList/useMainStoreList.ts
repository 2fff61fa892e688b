import { useContext, useEffect, useLayoutEffect, useRef, useState } from 'react';
import type { Action, Dispatch } from 'redux';
import { CUSTOMER_BENEFITS_URL } from '#/core/configuration';
import { handOff } from '#/core/handOff';
import { OwnSceneContext } from '#/core/ownScene';
import { listenToReturn } from '#/core/returnToApp';
import { currentScene, openScene } from '#/core/scenes';
import { AuthService } from '#/core/storage/AuthService';
import { getStoreList, putPushToken, putStoreList, registerSendCrashLog } from '#/state/actions';
import { useAppDispatch, useAppState } from '#/state/rootState';
import type { StoreGroupRecord, StoreListItem } from '#/state/storeGroups';
import { moduleCreator } from '../moduleCreator';
import { enterWorkplace } from './enterWorkplace';
import { searchStores } from './searchStores';

/** 0 shows cards in two columns, 1 rows. */
export type ViewMode = 0 | 1;

/** Of several quick presses the last one counts. */
const pressPause = 300;

const storage = AuthService.getInstance();

const loadStores = (dispatch: Dispatch<Action>) => dispatch(getStoreList.REQUEST({ refreshing: false }));

function reloadStores(dispatch: Dispatch<Action>): void {
  dispatch(putStoreList.REQUEST([]));
  loadStores(dispatch);
}

/** The user's workplaces, and what can be done from their list. */
export function useMainStoreList() {
  const dispatch = useAppDispatch();
  const { dataSource, isSpinnerShow, refreshing, listEmptyMessageIndex } = useAppState(({ store }) => store);
  const [viewMode, setViewMode] = useState<ViewMode>(0);
  const [searchText, setSearchText] = useState('');
  const scene = useContext(OwnSceneContext);

  // Before the first frame, which would otherwise show a list that nobody has asked for yet.
  useLayoutEffect(() => reloadStores(dispatch), [dispatch]);

  useEffect(() => {
    if (listEmptyMessageIndex === 0 && currentScene() !== 'addMainStore') openScene('addMainStore');
  }, [listEmptyMessageIndex]);

  useEffect(() => {
    dispatch(registerSendCrashLog.REQUEST());
    void storage.getFirebaseToken().then((token) => token && dispatch(putPushToken.REQUEST(token)));
  }, [dispatch]);

  useEffect(() => {
    const reloadForNewEmail = async () => {
      if ((await storage.getEmailChange()) !== 'true') return;
      await storage.setEmailChange('false');
      loadStores(dispatch);
    };
    return listenToReturn(() => void reloadForNewEmail());
  }, [dispatch]);

  /** A second press while the first one's scene slides in opens nothing more. */
  const openFromHere: typeof openScene = (key, properties) => {
    if (scene.isOnTop()) openScene(key, properties);
  };

  return {
    groups: searchText ? searchStores(dataSource, searchText) : dataSource,
    isSpinnerShow,
    refreshing,
    viewMode,
    searchText,
    /** Nothing has come: the load failed. */
    hasFailed: !isSpinnerShow && dataSource.length === 0 && listEmptyMessageIndex !== 0,
    ...useWorkplaceChoice(dataSource),
    refresh: () => reloadStores(dispatch),
    chooseViewMode: setViewMode,
    search: setSearchText,
    openSettings: () => void handOff('goSetting', 'AccountSettingActivity'),
    addWorkplace: () => openFromHere('addMainStore'),
    openBanner: () => openFromHere('web', { uri: CUSTOMER_BENEFITS_URL, naviTitle: '본트렐 고객사 혜택' }),
  };
}

/** Enters the workplace that is pressed. Until that is done, or has failed, other presses do nothing. */
function useWorkplaceChoice(shown: readonly StoreGroupRecord[]) {
  const dispatch = useAppDispatch();
  const scene = useContext(OwnSceneContext);
  const [isEntering, setIsEntering] = useState(false);
  const [createModule] = useState(moduleCreator);
  const isBusy = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const enter = async (store: StoreListItem, groupId: StoreGroupRecord['storeGroupId']) => {
    if (!scene.isOnTop()) return;
    isBusy.current = true;
    setIsEntering(true);
    try {
      await enterWorkplace(store, groupId, async (module) => {
        const id = await createModule(module, shown);
        loadStores(dispatch);
        return id;
      });
    } catch {
      // The user has read why, and stays on the list.
    }
    isBusy.current = false;
    setIsEntering(false);
  };

  const chooseWorkplace = (store: StoreListItem, groupId: StoreGroupRecord['storeGroupId']) => {
    if (isBusy.current) return;
    clearTimeout(timer.current);
    timer.current = setTimeout(() => void enter(store, groupId), pressPause);
  };

  return { isEntering, chooseWorkplace };
}
