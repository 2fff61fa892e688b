/*
 * Loads what the cash-flow card shows and supplies its actions. A load fetches the withdrawals
 * first and puts them in a state of their own, then gathers the accounts, the two months and the
 * bank setting, from which cashFlowFigures makes the rest. The base line editor works on the same
 * load and reloads it after saving. The scenes for linking a bank or payroll receive that reload
 * as onRefresh.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { MAKER_SITE_URL } from '#/core/configuration';
import { useOwnScene } from '#/core/ownScene';
import { openScene } from '#/core/scenes';
import { recordsOf, required } from '#/core/serverValues';
import { currentStoreId } from '#/core/storage/currentIds';
import { storeTime } from '#/core/time';
import { useCardLoad, type CardProps } from '#/domain/home/useCardLoad';
import { tell } from '#/ui/alerts';
import { useLastKnown } from '#/ui/loading/useLastKnown';
import { useSending } from '#/ui/loading/useSending';
import { ChartUnitCaption } from '../charts/unitCaption';
import { getIsStoreSetting, getWithdrawalList } from '../../service/home';
import { getPayrollAuthorizationInquiry, getSyncBankInfo } from '../../service/sources';
import { payloadOf } from '../../service/storeCall';
import { route } from '../cards/route';
import { loadTwoMonths } from '../cards/twoMonths';
import { useBaseLine } from '../cards/useBaseLine';
import { cashFlowFigures, noCashFlow, withdrawalItems, type WithdrawalItem } from './cashFlowFigures';

export interface CashFlowCardProps extends CardProps {
  /** The HR workplaces of the company; missing until they are known. */
  payRollStoreIdList?: readonly number[];
}

export function useCashFlow({ refreshing, payRollStoreIdList }: CashFlowCardProps) {
  const scene = useOwnScene();
  const [withdrawals, setWithdrawals] = useState<WithdrawalItem[]>([]);
  // Numbers the loads, so that a slow old one cannot overwrite the withdrawals of a newer one. If
  // a second load starts while the first still waits, this stands at 2, and the first, whose turn
  // is 1, leaves the list alone.
  const newestLoad = useRef(0);
  const load = useCardLoad(async () => {
    newestLoad.current += 1;
    // Has to be taken before the first await, while the counter still belongs to this load.
    const turn = newestLoad.current;
    const storeId = await currentStoreId();
    const plan = payloadOf(await getWithdrawalList());
    // They show even when the figures fail.
    if (turn === newestLoad.current) setWithdrawals(withdrawalItems(plan, storeTime()));
    const accounts = payloadOf(await getSyncBankInfo(storeId));
    const months = await loadTwoMonths('CASH', storeId);
    const { bankSetting } = required(payloadOf(await getIsStoreSetting(storeId)));
    return cashFlowFigures(months, Boolean(bankSetting), accounts);
  }, refreshing);
  const figures = load.value ?? noCashFlow;
  const baseLine = useBaseLine('CASH', load);
  const unitText = useLastKnown(ChartUnitCaption(figures.exponent), '단위: 백만원');
  const onRefresh = load.reload;

  // Other HR workplaces can mean other wages among the withdrawals. When they first become known, that is no change.
  const kelvoStoreIds = payRollStoreIdList?.join(',');
  // Remembers the ids of the last run as one string, so a new array with the same ids is no
  // change. Going from undefined to '31,32' does not reload, but going on to '31' does.
  const loadedFor = useRef(kelvoStoreIds);
  // An effect event calls the newest onRefresh without being a dependency. The effect therefore
  // runs for changed ids and not for a new function.
  const reload = useEffectEvent(() => void onRefresh());
  useEffect(() => {
    if (loadedFor.current !== undefined && loadedFor.current !== kelvoStoreIds) reload();
    // Must follow the comparison, which would otherwise never see a difference.
    loadedFor.current = kelvoStoreIds;
  }, [kelvoStoreIds]);

  const check = useSending();
  const linkPayroll = () =>
    check.send(async ({ waitFor }) => {
      // Catches both the unknown list, which is undefined, and an empty one, which joins to an
      // empty string.
      if (!kelvoStoreIds) return waitFor(tell('연동할 수 있는 사업장이 없습니다.'));
      const { response: inquiry } = await getPayrollAuthorizationInquiry({ kelvoStoreIds });
      // The user may be in another workplace by now, and would link these to that one.
      if (!scene.isOnTop()) return;
      // Workplaces already mapped are left out. If none remains, or the answer holds none, a web
      // page opens in place of the choice.
      const interlockAbleStoreList = recordsOf(inquiry?.storeAuthInfos).filter(({ mapped }) => !mapped);
      if (interlockAbleStoreList.length > 0) openScene('selectStoreList', { interlockAbleStoreList, onRefresh });
      else openScene('web', { uri: `${MAKER_SITE_URL}/try-demo/`, naviTitle: '본트렐' });
    });

  // Loading, saving the base line and asking about the payroll count as one state, so the card
  // shows a single spinner for all three.
  return {
    figures,
    unitText,
    withdrawals,
    baseLine,
    isLoading: load.isLoading || baseLine.isSaving || check.isSending,
    linkBank: () => openScene('registerBankInfo', { route, kindType: 0, onRefresh }),
    linkPayroll,
  };
}
