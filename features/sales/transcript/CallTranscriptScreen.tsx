import { FlatList, StyleSheet, Text, View } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { Screen } from '#/ui/layout/Screen';
import { fontFamily, Palette } from '#/ui/theme';
import { WideButton } from '../frame/WideButton';
import { recordTitle, type SalesHistoryItem } from '../historyItem';
import { CallRecordPlayer } from '../recordings/CallRecordPlayer';
import type { SalesLeadRecord } from '../service/records';
import { SpeakerGuideModal } from './SpeakerGuideModal';
import { TranscriptEditModal } from './TranscriptEditModal';
import { useTranscript } from './useTranscript';
import { UtteranceRow } from './UtteranceRow';
import { callerOf, customerOf, isStaffSide, speakerOf, wordingOf } from './utterances';

declare module '#/core/scenes' {
  interface SceneProps {
    salesTranscriptDetail: { historyItem: SalesHistoryItem; leadItem: SalesLeadRecord };
  }
}

/** What was said in a recorded call. First the staff member's voice is marked; then each utterance can be corrected. */
export function CallTranscriptScreen({ historyItem, leadItem }: SceneProps['salesTranscriptDetail']) {
  const transcript = useTranscript(historyItem);
  const { speakerLabel, selectedSpeaker, toggleSpeaker, edit } = transcript;
  return (
    <Screen header={<CloseTitleHeader title={recordTitle(historyItem.record)} />} isBusy={transcript.isBusy}>
      <FlatList
        data={transcript.utterances}
        renderItem={({ item }) => (
          <UtteranceRow
            text={wordingOf(item).transcript}
            isStaff={isStaffSide(item, speakerLabel)}
            speakerName={speakerLabel && speakerOf(item, speakerLabel, leadItem).userName}
            isSelected={selectedSpeaker !== undefined && item.speaker === selectedSpeaker}
            onSelect={() => toggleSpeaker(item.speaker)}
            onEdit={() => edit(item)}
          />
        )}
        ItemSeparatorComponent={Gap}
        ListHeaderComponent={<Introduction languages={transcript.languages} historyItem={historyItem} />}
        ListEmptyComponent={transcript.hasFailed ? <LoadFailed onRetry={transcript.reload} /> : null}
        ListFooterComponent={<Text style={styles.footer}>{transcript.footerText}</Text>}
      />
      {!speakerLabel && (
        <WideButton
          text={strings.confirmTitle}
          disabled={selectedSpeaker === undefined}
          onPress={transcript.labelSelectedSpeaker}
        />
      )}

      <SpeakerGuideModal isVisible={transcript.isGuideShown} onClose={transcript.closeGuide} />
      <TranscriptEditModal
        isVisible={transcript.isEditorShown}
        selectedItem={transcript.editedUtterance}
        speakerLabel={speakerLabel}
        speakerList={[customerOf(leadItem), callerOf(historyItem)]}
        leadItem={leadItem}
        historyItem={historyItem}
        onPressCancel={transcript.closeEditor}
        modifyTranscription={transcript.modifyTranscription}
        onModalHide={transcript.reloadQuietly}
      />
    </Screen>
  );
}

function Introduction({ languages, historyItem }: { languages: string; historyItem: SalesHistoryItem }) {
  return (
    <View style={styles.introduction}>
      <Text style={styles.languages}>{`${strings.recognizedLanguage}: ${languages}`}</Text>
      <Text style={styles.description}>{strings.recognizedLanguageDescription}</Text>
      <CallRecordPlayer historyItem={historyItem} isPlay={false} />
    </View>
  );
}

function Gap() {
  return <View style={styles.gap} />;
}

const styles = StyleSheet.create({
  introduction: { padding: 20, paddingBottom: 30 },
  languages: { fontFamily, fontSize: 15, color: Palette.deepSkyBlue },
  description: {
    marginTop: 10,
    marginBottom: 20,
    fontFamily,
    fontSize: 12,
    lineHeight: 18,
    color: Palette.battleshipGrey,
  },
  gap: { height: 17 },
  footer: { margin: 20, marginTop: 60, fontFamily, fontSize: 13, textAlign: 'center', color: Palette.battleshipGrey },
});
