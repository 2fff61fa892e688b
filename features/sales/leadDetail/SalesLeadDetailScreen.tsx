import type { SceneProps } from '#/core/scenes';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { Screen } from '#/ui/layout/Screen';
import { CallRecordPlayerModal } from './CallRecordPlayerModal';
import { LeadHistoryList } from './history/LeadHistoryList';
import { SmsHistoryModal } from './SmsHistoryModal';
import { useHistoryPresses } from './useHistoryPresses';
import { useLeadDetail } from './useLeadDetail';

declare module '#/core/scenes' {
  interface SceneProps {
    salesHistoryDetail: {
      leadID: number;
      /** Called when the scene has closed after the lead's tags or assignees were changed. */
      onMainRefresh?: () => void;
    };
  }
}

/** One lead: who it is, who looks after it, and all that has happened with it. */
export function SalesLeadDetailScreen(properties: SceneProps['salesHistoryDetail']) {
  const { isOpening, skipNextReturn, ...lead } = useLeadDetail(properties);
  const { actions, isBusy, sms, player, closeSms, closePlayer } = useHistoryPresses(lead.leadItem, skipNextReturn);
  const isSpinner = isOpening || isBusy;
  return (
    <Screen header={<CloseTitleHeader title="상세정보" />} isBusy={isSpinner}>
      <LeadHistoryList {...lead} {...actions} isSpinner={isSpinner} />
      <CallRecordPlayerModal historyItem={player.entry} isVisible={player.isVisible} onPressCancel={closePlayer} />
      <SmsHistoryModal smsItem={sms.entry} isVisible={sms.isVisible} onPressCancel={closeSms} />
    </Screen>
  );
}
