import { openScene } from '#/core/scenes';
import { useRefreshSignal } from '#/domain/home/useCardLoad';
import { useAppState } from '#/state/rootState';
import { useLastKnown } from '#/ui/loading/useLastKnown';
import { useLoad } from '#/ui/loading/useLoad';
import { isSyncRunning, syncPercentage } from '../frame/syncProgress';
import { getIsHomeTaxSync } from '../service/home';
import { payloadOf } from '../service/storeCall';
import { useOwnGroup } from '../frame/useOwnGroup';
import { route } from './cards/route';
import type { AlertKey } from './ExpenseAlertCards';
import { useRegisterListEvent } from './useRegisterListEvent';

/** Null when no sync runs. Undefined while a sync has not fetched its first invoice: the strip then stays as it is. */
async function loadSyncPercentage(): Promise<number | null | undefined> {
  const progress = payloadOf(await getIsHomeTaxSync());
  return isSyncRunning(progress) ? syncPercentage(progress) : null;
}

export function useExpenseHome() {
  const sync = useLoad(loadSyncPercentage);
  const percentage = useLastKnown(sync.value, null);
  const { refreshing, onRefresh: refreshCards } = useRefreshSignal();
  const onRefresh = () => {
    refreshCards();
    sync.refresh();
  };

  const groups = useAppState(({ store }) => store.payRollStoreGroupIdList);
  const { group } = useOwnGroup(groups, ({ groupId }) => groupId);
  // A module whose workplace has not been created has no id.
  const payRollStoreIdList = group?.storeList.filter((id) => typeof id === 'number');

  useRegisterListEvent((institution) => openScene('registerList', { ...institution, route, onRefresh }));

  const flow = { route, onRefresh } as const;
  const steps = [
    () => openScene('myCompanyInfoInput', flow),
    () => openScene('homeTaxAccountInterlock', flow),
    () => openScene('registerBankInfo', { ...flow, kindType: 0 }),
    () => openScene('registerBankInfo', { ...flow, kindType: 1 }),
    () => openScene('portoneAPISync', flow),
  ];
  const alerts: Record<AlertKey, () => void> = {
    undefinedDepositCount: () => openScene('unclassifiedHistory', { onRefreshMain: onRefresh }),
    closedBusinessCount: () => openScene('closedBusinessConfirm'),
    outstandingAmountCount: () => openScene('matchingDoc', { onRefreshMain: onRefresh }),
  };

  return {
    /** Tells the cards to load again. */
    refreshing,
    isPulled: sync.isRefreshing,
    onRefresh,
    /** No sync is under way that the strip could show. */
    isHomeTaxSync: percentage === null,
    homeTaxSyncPercentage: percentage ?? 0,
    payRollStoreIdList,
    onPressStepCard: (index: number) => steps[index]?.(),
    onPressUpperNotiCard: (key: AlertKey) => alerts[key](),
  };
}
