/*
 * Turns changes of the opener's properties and of the drawer into loads of the shared dashboard
 * logic. After a change, obey asks orderOf what is wanted and runs the matching handler, which
 * sets a new workplace, refreshes the current one or only takes a trigger back. useDashboard then
 * loads, calling alongside during the load and onComplete after it.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getWalkthroughStatus } from '#/api/clients/walkthrough';
import { CommonData } from '#/core/commonData';
import { ignoreFailure } from '#/core/failures';
import { useOwnScene } from '#/core/ownScene';
import { numberOf } from '#/core/serverValues';
import { AuthService } from '#/core/storage/AuthService';
import { currentUserId } from '#/core/storage/currentIds';
import { addTrigger, getTrigger, removeTrigger } from '#/platform/inAppMessages';
import { putRecruitInfo, trackDrawerRefresh } from '#/state/actions';
import { useAppDispatch, useAppState } from '#/state/rootState';
import { dashboardBanner } from '../banner/BannerClient';
import type { Home, Workplace } from '../home/homeRecords';
import { useDashboard } from '../home/useDashboard';
import { orderOf, type LegacyDashboardProps, type Order, type Triggers } from './openerOrders';

const storage = AuthService.getInstance();
const context = CommonData.getInstance();

/** The app's router has no side drawer, so the orders that ask for it have nothing to open. */
function openDrawer(): void {}

/**
 * The stored mark is put back to 0 once seen, so the next arrival does not act on it again.
 */
async function arrive(): Promise<void> {
  context.setHasScheduleScene(false);
  context.setHasNotifyJoiningStaffWorkScene(false);
  if ((await storage.getItem('is_drawer_open')) !== '1') return;
  await storage.setItem('is_drawer_open', '0');
  openDrawer();
}

function markHrUser(): void {
  if (getTrigger('ActiveUserWithHRWorkplace') === undefined) addTrigger('ActiveUserWithHRWorkplace', true);
  if (getTrigger('ActiveUserWithPayrollWorkplace') !== undefined) removeTrigger('ActiveUserWithPayrollWorkplace');
}

/** The live home's logic, started and reloaded at its opener's word. */
export function useLegacyDashboard(props: LegacyDashboardProps) {
  const scene = useOwnScene();
  const dispatch = useAppDispatch();
  const isDrawerOpen = useAppState(({ route }) => route.isDrawerOpen);
  // With the number of the start, so that a second one in the same workplace loads again.
  const [workplace, setWorkplace] = useState<Workplace & { start: number }>();
  const [newTitle, setNewTitle] = useState<string>();
  const [banner, setBanner] = useState<unknown>();
  const [isShowWalkThroughCompleteModal, setCompleteModal] = useState(false);
  // Also set back to true when a start is put off because the drawer is open; orderOf then answers
  // with a start once the drawer has closed.
  const isFirstLoading = useRef(true);
  // Starts with the first properties, so the effect at mounting finds no change and gives no
  // order.
  const before = useRef({ props, isDrawerOpen });

  // Lowers triggers in the opener's properties, since orderOf reacts only to one that was not set
  // before. The timeout lets the running effect or load step finish first.
  const takeBack = (triggers: Triggers) => void setTimeout(() => scene.refresh(triggers), 0);

  // The banner may fail without harm and is not waited for. The walk-through status is returned,
  // so its failure fails the load.
  async function alongside({ storeId }: Workplace) {
    dashboardBanner(storeId).then(({ data }) => setBanner(data), ignoreFailure);
    void storage.setStoreName(props.title);
    void storage.setItem('newDivision', String(props.newDivision));
    return getWalkthroughStatus({ storeId });
  }

  function onComplete({ dashboard }: Home): void {
    void storage.setItem('is_send_vontrel_form', String(dashboard.is_send_vontrel_form));
    context.setIsShipping(Boolean(dashboard.shipping));
    context.setCommuteDevice(numberOf(dashboard.bottonNotiVO?.commute_device));
    dispatch(putRecruitInfo({ isRegistTerms: Boolean(dashboard.agree_recruit_terms) }));
    if (!props.walkThroughComplete) return;
    takeBack({ walkThroughComplete: false });
    setCompleteModal(true);
  }

  const dashboard = useDashboard(workplace, { alongside, onComplete });

  // The flag falls before the wait for the user id, or a change of properties meanwhile would
  // order a second start. A title from a rename is dropped, as the new workplace brings its own.
  async function init(): Promise<void> {
    isFirstLoading.current = false;
    markHrUser();
    context.setStoreName(props.title);
    const userId = await currentUserId();
    setNewTitle(undefined);
    setWorkplace((last) => ({
      userId,
      storeId: props.storeId ?? '',
      storeName: props.title,
      start: (last?.start ?? 0) + 1,
    }));
  }

  const orders: Record<Order, () => void> = {
    openDrawer,
    rename() {
      setNewTitle(props.title);
      context.setNeedToUpdate(true);
      takeBack({ titleChange: false });
    },
    refreshDrawer() {
      if (isDrawerOpen) dispatch(trackDrawerRefresh(true));
      else openDrawer();
      takeBack({ willRefresh: false });
    },
    // The move itself is seen only once, because obey has already noted the new properties. The
    // flag remembers it until the drawer closes.
    startLater() {
      isFirstLoading.current = true;
    },
    // With the drawer open the reload becomes a start at its closing. Otherwise a workplace that
    // has been started is refreshed, and one that has not is started now.
    update() {
      takeBack({ update: false });
      if (isDrawerOpen) isFirstLoading.current = true;
      else if (workplace) dashboard.onRefresh();
      else void init();
    },
    start() {
      takeBack({ update: false });
      void init();
    },
    endWalkThrough: () => takeBack({ walkThrough: false }),
  };

  // Being an effect event, it reads the latest state and handlers without making them dependencies
  // of the effect. The new situation is noted before the order runs, so one change gives at most
  // one order.
  const obey = useEffectEvent(() => {
    const last = before.current;
    if (last.props === props && last.isDrawerOpen === isDrawerOpen) return;
    before.current = { props, isDrawerOpen };
    const situation = { isDrawerOpen, isFirstLoading: isFirstLoading.current, currentStoreId: context.getStoreId() };
    const order = orderOf(props, last.props, situation);
    if (order) orders[order]();
  });
  useEffect(() => obey(), [props, isDrawerOpen]);
  useEffect(() => void arrive(), []);

  // A title from a rename order stands before the dashboard's own name until the next start.
  return {
    dashboard: { ...dashboard, storeName: newTitle ?? dashboard.storeName },
    dashboardBanner: banner,
    isShowWalkThroughCompleteModal,
    hideCompleteModal: () => setCompleteModal(false),
  };
}
