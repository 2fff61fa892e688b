/*
 * Loads a store's monthly sales and purchase figures together with whether its tax portal is
 * linked, and keeps track of the chosen month. The choice is stored beside the analysis object it
 * was made on. Each load builds a fresh object, so an older choice stops matching without being
 * reset.
 */
import { useState } from 'react';
import { openScene } from '#/core/scenes';
import { listOf, required } from '#/core/serverValues';
import { currentStoreId } from '#/core/storage/currentIds';
import { storeTime } from '#/core/time';
import { useCardLoad } from '#/domain/home/useCardLoad';
import { lastPosition } from '../charts/monthBars';
import { getCostChartData, getIsStoreSetting, type MonthlyOperatingStat } from '../../service/home';
import { payloadOf } from '../../service/storeCall';
import { route } from '../cards/route';
import { sampleMonths } from './sampleMonths';

interface Analysis {
  months: MonthlyOperatingStat[];
  /**
   * True when the answer reports no data; the months are then the sample ones and not the store's
   * own.
   */
  isSample: boolean;
  isSynced: boolean;
}

async function loadAnalysis(): Promise<Analysis> {
  const storeId = await currentStoreId();
  const figures = await getCostChartData(storeTime().format('YYYY-MM'));
  const status = await getIsStoreSetting(storeId);
  const { dataExist, monthlyStats } = required(payloadOf(figures));
  const isSynced = Boolean(required(payloadOf(status)).hometaxSyncSetting);
  return { months: dataExist ? listOf(monthlyStats) : sampleMonths, isSample: !dataExist, isSynced };
}

/** A month stays chosen until the next good load, which goes back to the newest. */
export function useSalesPurchase(refreshing: boolean) {
  const { value: analysis, isLoading, reload } = useCardLoad(loadAnalysis, refreshing);
  const [choice, setChoice] = useState<{ analysis: Analysis | undefined; position: number }>();
  return {
    analysis: analysis?.months[lastPosition] && analysis,
    position: choice && choice.analysis === analysis ? choice.position : lastPosition,
    isLoading,
    // Choosing position 2 stores it with the analysis now shown. After a reload the identity check
    // fails, and position falls back to lastPosition.
    select: (position: number) => setChoice({ analysis, position }),
    linkTaxPortal: () => openScene('homeTaxAccountInterlock', { route, onRefresh: reload }),
  };
}
