import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { spokenName } from '#/ui/spokenNames';
import { Palette } from '#/ui/theme';
import { recordTitle, type SalesHistoryItem } from '../../historyItem';
import { playVoiceRecord } from '../../recordings/VoiceRecordService';
import { FILE_UPLOADED, TRANSCRIPT_READY } from '../../service/records';
import { Bubble, BubbleText, FramedLine } from './bubbles';
import type { HistoryActions } from './historyActions';

interface CallRecordItemProps extends Pick<
  HistoryActions,
  'onPressRecordItemHandler' | 'onPressTranscriptItem' | 'onSpinner'
> {
  recordItem: SalesHistoryItem;
}

/** A recorded call: its recording, and under it when it was made. */
export function CallRecordItem(call: CallRecordItemProps) {
  const { recordItem } = call;
  return (
    <View style={styles.bubbles}>
      {recordItem.record?.fileUploadStatus === FILE_UPLOADED ? (
        <UploadedRecording {...call} />
      ) : (
        <MissingRecording entry={recordItem} />
      )}
      <Bubble entry={recordItem}>
        <BubbleText text={recordItem.logInfo} />
      </Bubble>
    </View>
  );
}

function UploadedRecording({
  recordItem,
  onPressRecordItemHandler,
  onPressTranscriptItem,
  onSpinner,
}: CallRecordItemProps) {
  const [downloadPercentage, setDownloadPercentage] = useState(0);
  const { record, storeId, leadId } = recordItem;
  const hasTranscript = record?.transcriptStatus === TRANSCRIPT_READY;
  const state = strings.voiceFileSyncComplete + (hasTranscript ? `, ${strings.voiceTranscriptSyncComplete}` : '');

  function play() {
    onSpinner(false);
    void playVoiceRecord(recordItem, storeId, leadId, onPressRecordItemHandler, setDownloadPercentage);
  }

  return (
    <Bubble entry={recordItem} note={{ text: state, color: Palette.seaweed }}>
      <View style={styles.boxes}>
        <FramedLine
          icon={ImageAssets.play}
          text={textOf(record?.fileName)}
          kind={spokenName('play')}
          color={Palette.seaweed}
          onPress={play}
        >
          {downloadPercentage > 0 && downloadPercentage < 100 && (
            <View
              accessibilityRole="progressbar"
              accessibilityLabel={strings.waitASecond}
              aria-valuemin={0}
              aria-valuemax={100}
              aria-valuenow={downloadPercentage}
              style={[styles.progress, { width: `${downloadPercentage}%` }]}
            />
          )}
        </FramedLine>
        {hasTranscript && (
          <FramedLine
            icon={ImageAssets.transcript}
            text={strings.transcriptName + recordTitle(record)}
            color={Palette.seaweed}
            onPress={() => onPressTranscriptItem(recordItem)}
          />
        )}
      </View>
    </Bubble>
  );
}

/** The file is still on the phone that recorded it. */
function MissingRecording({ entry }: { entry: SalesHistoryItem }) {
  const name = textOf(entry.record?.mobileStoragePath).split('/').at(-1) ?? '';
  return (
    <Bubble entry={entry} note={{ text: strings.voiceFileSyncFail, color: Palette.noticeRed }}>
      <FramedLine icon={ImageAssets.icSyncFail} text={name} color={Palette.noticeRed} />
    </Bubble>
  );
}

const styles = StyleSheet.create({
  bubbles: { gap: 20 },
  boxes: { gap: 8 },
  progress: { position: 'absolute', bottom: 0, height: 4, backgroundColor: Palette.seaweed },
});
