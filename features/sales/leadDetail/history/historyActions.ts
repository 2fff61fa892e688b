import type { SalesHistoryItem } from '../../historyItem';
import type { SalesAttachFile } from '../../service/records';

/** How the rows of a history hand presses back to the screen. */
export interface HistoryActions {
  onPressHistory: (entry: SalesHistoryItem) => void;
  onPressFileHistory: (file: SalesAttachFile, historyId: number, storeId: number) => void;
  /** The entry's recording is on the phone and is to be played. */
  onPressRecordItemHandler: (entry: SalesHistoryItem) => void;
  onPressTranscriptItem: (entry: SalesHistoryItem) => void;
  onSpinner: (isShown: boolean) => void;
}
