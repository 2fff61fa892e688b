/*
 * Joins the hook that loads a month to the list that shows it, by spreading all that useCallBacks
 * returns into CallBackListView.
 */
import { openScene } from '#/core/scenes';
import { onPhoneNumClick } from '#/ui/phoneCall';
import { SalesTabScreen } from '../frame/SalesTabScreen';
import { CallBackListView } from './CallBackListView';
import { useCallBacks } from './useCallBacks';

/**
 * The scene is given an onMainRefresh that does nothing, so calling it does not reload this list.
 */
const openLead = (leadID: number) => openScene('salesHistoryDetail', { leadID, onMainRefresh: () => {} });

/** The call-backs that the sales staff have planned for a month. */
export function SalesCallBackScreen() {
  const month = useCallBacks();
  return (
    <SalesTabScreen selectIndex={2}>
      <CallBackListView {...month} onPressCall={onPhoneNumClick} onPressLead={openLead} />
    </SalesTabScreen>
  );
}
