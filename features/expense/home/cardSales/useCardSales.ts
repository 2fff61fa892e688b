/*
 * Loads the card-sales figures and joins them with the state of the card: the chosen view and the
 * base-line editor. The loader needs the store id first, then fetches the months and the link
 * setting one after the other. The hook hands the same load to useBaseLine and to the scene that
 * links the gateway.
 */
import { useState } from 'react';
import { openScene } from '#/core/scenes';
import { required } from '#/core/serverValues';
import { currentStoreId } from '#/core/storage/currentIds';
import { useCardLoad, type CardProps } from '#/domain/home/useCardLoad';
import { useLastKnown } from '#/ui/loading/useLastKnown';
import type { DailyField } from '../charts/dailySeries';
import { ChartUnitCaption } from '../charts/unitCaption';
import { getIsStoreSetting } from '../../service/home';
import { payloadOf } from '../../service/storeCall';
import { route } from '../cards/route';
import { loadTwoMonths } from '../cards/twoMonths';
import { useBaseLine } from '../cards/useBaseLine';
import { cardSalesFigures, noCardSales, type CardSalesFigures } from './cardSalesFigures';

export interface CardSalesChartCardProps extends CardProps {
  /** The card is the page's last, and grows with its editor. */
  onScrollToEnd: () => void;
}

async function loadCardSales(): Promise<CardSalesFigures> {
  const storeId = await currentStoreId();
  const months = await loadTwoMonths('CARD', storeId);
  const { portoneSetting } = required(payloadOf(await getIsStoreSetting(storeId)));
  return cardSalesFigures(months, Boolean(portoneSetting));
}

export function useCardSales({ refreshing, onScrollToEnd }: CardSalesChartCardProps) {
  const load = useCardLoad(loadCardSales, refreshing);
  // Without a value the card shows the unlinked figures, which have neither charts nor an
  // exponent.
  const figures = load.value ?? noCardSales;
  const baseLine = useBaseLine('CARD', load);
  const [view, setView] = useState<DailyField>('amount');
  // While there is no caption for the exponent, the last one stays, or the text given here if
  // there has been none.
  const amountUnit = useLastKnown(ChartUnitCaption(figures.exponent), '단위: 백만원');
  const countUnit = figures.isLinked ? '단위: 건' : '단위: 10건';

  // An open editor survives a switch to the counts: only isEditing turns false, and going back to
  // the amounts shows it again.
  return {
    figures,
    view,
    unitText: view === 'amount' ? amountUnit : countUnit,
    baseLine,
    isEditing: baseLine.isOpen && view === 'amount',
    isLoading: load.isLoading || baseLine.isSaving,
    chooseView(chosen: DailyField) {
      setView(chosen);
      // Going back to an open editor makes the card taller once more, so the page has to follow.
      if (chosen === 'amount' && baseLine.isOpen) onScrollToEnd();
    },
    editBaseLine() {
      baseLine.open();
      onScrollToEnd();
    },
    linkGateway: () => openScene('portoneAPISync', { route, onRefresh: load.reload }),
  };
}
