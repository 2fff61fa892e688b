import { useState } from 'react';
import { Image, Keyboard, ScrollView, StyleSheet, Text, TouchableOpacity } from 'react-native';
import { required } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import KitPressable from '#/ui/buttons/buttonKit';
import { ImageAssets } from '#/ui/images';
import { TextInput } from '#/ui/inputs/TextInput';
import { LoadingOverlay } from '#/ui/loading/LoadingOverlay';
import { useSending } from '#/ui/loading/useSending';
import { BaseModal } from '#/ui/modals/BaseModal';
import { fontFamily, Palette } from '#/ui/theme';
import type { SalesLeadTag } from '../../service/records';
import { postLeadTag } from '../../service/SalesService';

interface NewTagModalProps {
  isModalVisible: boolean;
  onPressClose: () => void;
  onAddTag: (tag: SalesLeadTag) => void;
}

const title = '태그 추가';
const hint = '추가할 태그를 입력 해 주세요.';

/** Makes a new tag on the server. */
export function NewTagModal({ isModalVisible, onPressClose, onAddTag }: NewTagModalProps) {
  const [tagText, setTagText] = useState('');
  const { isSending, send } = useSending();
  const saveEnabled = tagText !== '';

  function close() {
    setTagText('');
    onPressClose();
  }

  async function save() {
    const tag = required(await postLeadTag(tagText));
    // Without an id the server has made none, and the lead's list of tags would get a hole.
    required(tag.tagId);
    close();
    onAddTag(tag);
  }

  return (
    <>
      <BaseModal
        isVisible={isModalVisible}
        accessibilityLabel={title}
        avoidKeyboard
        backdropColor={Palette.modalBackdrop}
        style={styles.frame}
      >
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.panel}>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={strings.close}
            onPress={close}
            style={styles.close}
          >
            <Image source={ImageAssets.btn_navi_closed} style={styles.cross} />
          </TouchableOpacity>
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          <TextInput
            value={tagText}
            onChangeText={setTagText}
            placeholder={hint}
            accessibilityLabel={hint}
            selectTextOnFocus={false}
            onSubmitEditing={Keyboard.dismiss}
            style={styles.field}
          />
          <KitPressable
            disabled={!saveEnabled}
            onPress={() => void send(save)}
            btnStyle={saveEnabled ? styles.save : styles.saveOff}
          >
            <Text style={[styles.buttonText, styles.saveText]}>저장</Text>
          </KitPressable>
          <KitPressable onPress={close} btnStyle={styles.cancel}>
            <Text style={styles.buttonText}>취소</Text>
          </KitPressable>
        </ScrollView>
      </BaseModal>
      <LoadingOverlay visible={isSending} />
    </>
  );
}

const styles = StyleSheet.create({
  frame: { paddingHorizontal: 20 },
  panel: { paddingHorizontal: 20, paddingBottom: 30 },
  close: { alignSelf: 'flex-start', marginLeft: -20 },
  cross: { width: 50, height: 50, tintColor: Palette.black },
  title: { textAlign: 'center', fontFamily, fontSize: 20, fontWeight: 'bold', color: Palette.black },
  field: {
    height: 44,
    marginTop: 60,
    marginBottom: 80,
    borderBottomWidth: 2,
    borderBottomColor: Palette.deepSkyBlue,
    textAlign: 'center',
    fontSize: 16,
    color: Palette.black,
  },
  save: { backgroundColor: Palette.deepSkyBlue },
  saveOff: { backgroundColor: '#b8babf' },
  cancel: { marginTop: 10, backgroundColor: Palette.whiteGrey },
  buttonText: { fontFamily, fontSize: 16, color: Palette.black },
  saveText: { color: Palette.white },
});
