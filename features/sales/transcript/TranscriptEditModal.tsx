import { useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { strings } from '#/core/texts/strings';
import { DropDown } from '#/ui/choices/DropDown';
import { SegmentedTabs } from '#/ui/choices/SegmentedTabs';
import { ImageAssets } from '#/ui/images';
import { TextInput } from '#/ui/inputs/TextInput';
import { LoadingOverlay } from '#/ui/loading/LoadingOverlay';
import { BaseModal } from '#/ui/modals/BaseModal';
import { nanumSquare, Palette } from '#/ui/theme';
import { WideButton } from '../frame/WideButton';
import type { TranscriptUtterance } from '../service/records';
import { useCorrection, type Correction } from './useCorrection';
import { alternativesOf, type TranscriptSpeaker } from './utterances';

interface FormProps extends Correction {
  speakerList: readonly TranscriptSpeaker[];
  option: number;
  onChangeOption: (option: number) => void;
  onPressCancel: () => void;
}

interface TranscriptEditModalProps extends Omit<FormProps, 'selectedItem' | 'option' | 'onChangeOption'> {
  selectedItem?: TranscriptUtterance;
  isVisible?: boolean;
  onModalHide: () => void;
}

const pickOption = 0;

/**
 * Corrects what an utterance says and who said it. Whether the user picks or types is kept for the next one. Only its
 * buttons close it: a press beside it would drop what was typed.
 */
export function TranscriptEditModal({
  isVisible = false,
  onModalHide,
  selectedItem,
  ...form
}: TranscriptEditModalProps) {
  const [option, setOption] = useState(pickOption);
  const { top } = useSafeAreaInsets();
  return (
    <BaseModal
      isVisible={isVisible}
      onModalHide={onModalHide}
      avoidKeyboard
      accessibilityLabel={strings.modifyConversation}
      style={[styles.frame, { marginTop: top }]}
    >
      {selectedItem && (
        <CorrectionForm {...form} selectedItem={selectedItem} option={option} onChangeOption={setOption} />
      )}
    </BaseModal>
  );
}

/** Drawn anew at each opening, and so begins with what the utterance says now. */
function CorrectionForm({ speakerList, option, onChangeOption, onPressCancel, ...correction }: FormProps) {
  const { wording, setWording, speaker, setSpeaker, isSending, save } = useCorrection(correction);
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={strings.close}
        hitSlop={12}
        onPress={onPressCancel}
        style={styles.close}
      >
        <Image source={ImageAssets.close} />
      </TouchableOpacity>

      <Text style={styles.title}>{strings.modifyConversation}</Text>
      <SegmentedTabs
        values={[strings.alternativeRecommendation, strings.directInput]}
        selectedIndex={option}
        onChange={onChangeOption}
      />
      <View style={styles.wording}>
        {option === pickOption ? (
          <DropDown
            accessibilityLabel={strings.alternativeRecommendation}
            items={alternativesOf(correction.selectedItem).map((text) => ({ label: text, value: text }))}
            selectedIndex={wording.index ?? -1}
            placeholder={wording.transcript}
            onChange={(transcript, index) => setWording({ index, transcript })}
          />
        ) : (
          <TextInput
            accessibilityLabel={strings.directInput}
            value={wording.transcript}
            onChangeText={(transcript) => setWording({ transcript })}
            placeholder=""
            multiline
            autoCorrect={false}
            selectTextOnFocus={false}
            style={styles.field}
          />
        )}
      </View>

      <Text style={styles.title}>{strings.speakerChange}</Text>
      <DropDown
        accessibilityLabel={strings.speakerChange}
        items={speakerList.map((one) => ({ label: one.userName, value: one }))}
        selectedIndex={speakerList.findIndex(({ userId }) => userId === speaker.userId)}
        placeholder={speaker.userName}
        onChange={setSpeaker}
      />

      <View style={styles.buttons}>
        <WideButton text={strings.save} onPress={save} />
        <WideButton text={strings.cancel} isCancel onPress={onPressCancel} />
      </View>
      <LoadingOverlay visible={isSending} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  frame: { paddingHorizontal: 20 },
  form: { padding: 20 },
  close: { alignSelf: 'flex-start', marginBottom: 28 },
  title: { marginBottom: 12, fontFamily: nanumSquare.bold, fontSize: 17, color: Palette.black },
  wording: { marginTop: 18, marginBottom: 25 },
  field: {
    height: 110,
    padding: 10,
    borderWidth: 1,
    borderColor: Palette.border,
    fontSize: 16,
    color: Palette.black,
    textAlignVertical: 'top',
  },
  buttons: { gap: 10, marginTop: 60 },
});
