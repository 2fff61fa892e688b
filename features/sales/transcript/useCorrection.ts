import { useState } from 'react';
import { useSending } from '#/ui/loading/useSending';
import type { SalesHistoryItem } from '../historyItem';
import type { SalesLeadRecord, SpeakerLabel, TranscriptUtterance } from '../service/records';
import { changeTranscript, saveSpeakerLabel } from '../service/SalesService';
import { speakerOf, transcriptIds, wordingOf } from './utterances';

export interface Correction {
  selectedItem: TranscriptUtterance;
  speakerLabel?: SpeakerLabel;
  leadItem: SalesLeadRecord;
  historyItem: SalesHistoryItem;
  /** Called once it is saved. */
  modifyTranscription: () => void;
}

/** One correction of one utterance. */
export function useCorrection({ selectedItem, speakerLabel, leadItem, historyItem, modifyTranscription }: Correction) {
  const [wording, setWording] = useState(wordingOf(selectedItem));
  const [speaker, setSpeaker] = useState(speakerOf(selectedItem, speakerLabel, leadItem));
  const { isSending, send } = useSending();

  const save = () =>
    void send(async ({ seal }) => {
      const ids = transcriptIds(historyItem);
      await saveSpeakerLabel(...ids, { key: selectedItem.speaker, userId: speaker.userId });
      await changeTranscript(...ids, { startTime: selectedItem.startTime, ...wording });
      seal();
      modifyTranscription();
    });

  return { wording, setWording, speaker, setSpeaker, isSending, save };
}
