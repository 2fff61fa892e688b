import { useState } from 'react';
import { useOwnScene } from '#/core/ownScene';
import { openScene } from '#/core/scenes';
import type { SalesHistoryItem } from '../historyItem';
import { downloadToStorage } from '../recordings/salesFiles';
import type { SalesLeadRecord } from '../service/records';
import type { HistoryActions } from './history/historyActions';

/** A popup about one entry, which it keeps showing while it leaves. */
interface EntryPopup {
  entry?: SalesHistoryItem;
  isVisible: boolean;
}

/** What the entries of a lead's history do when they are pressed. */
export function useHistoryPresses(leadItem: SalesLeadRecord | null, onOpenPlayer: () => void) {
  const scene = useOwnScene();
  const [isBusy, setIsBusy] = useState(false);
  const [sms, setSms] = useState<EntryPopup>({ isVisible: false });
  const [player, setPlayer] = useState<EntryPopup>({ isVisible: false });

  const actions: HistoryActions = {
    onPressHistory: (entry) => {
      if (entry.type === 'SMS') setSms({ entry, isVisible: true });
    },
    onPressFileHistory: ({ attachFileId, fileName }, historyId, storeId) => {
      setIsBusy(true);
      void downloadToStorage(storeId, historyId, attachFileId, fileName).then(() => setIsBusy(false));
    },
    onPressRecordItemHandler: (entry) => {
      // The download may have taken until the user has gone on to another scene.
      if (!scene.isOnTop()) return;
      setPlayer({ entry, isVisible: true });
      onOpenPlayer();
    },
    onPressTranscriptItem: (historyItem) => {
      if (leadItem) openScene('salesTranscriptDetail', { historyItem, leadItem });
    },
    onSpinner: setIsBusy,
  };

  return {
    actions,
    isBusy,
    sms,
    player,
    closeSms: () => setSms({ ...sms, isVisible: false }),
    closePlayer: () => setPlayer({ ...player, isVisible: false }),
  };
}
