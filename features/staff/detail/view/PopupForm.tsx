import type { ReactNode } from 'react';
import { Image, Keyboard, ScrollView, StyleSheet, Text, TouchableOpacity } from 'react-native';
import { strings } from '#/core/texts/strings';
import { FButton } from '#/ui/buttons/FButton';
import { ImageAssets } from '#/ui/images';
import { popupStyles } from '#/ui/modals/popupStyles';
import { Palette, Typography } from '#/ui/theme';

interface PopupFormProps {
  title: string;
  onSave: () => void;
  onClose: () => void;
  children: ReactNode;
}

/** What stands in the staff detail's small popups: a question, its fields, and the buttons to save or leave it. */
export function PopupForm({ title, onSave, onClose, children }: PopupFormProps) {
  const save = () => {
    Keyboard.dismiss();
    onSave();
  };
  return (
    <ScrollView keyboardShouldPersistTaps="handled" bounces={false} contentContainerStyle={styles.form}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={strings.close}
        hitSlop={10}
        onPress={() => onClose()}
        style={styles.close}
      >
        <Image source={ImageAssets.closePopup} />
      </TouchableOpacity>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {children}
      <FButton rounded color="blue" style={popupStyles.button} containerStyle={styles.save} onPress={save}>
        <FButton.CommonText>저장</FButton.CommonText>
      </FButton>
      <FButton style={popupStyles.button} onPress={() => onClose()}>
        <FButton.CancelText>취소</FButton.CancelText>
      </FButton>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  form: { padding: 16, paddingBottom: 8 },
  close: { alignSelf: 'flex-start' },
  title: { ...Typography.subtitle1, marginTop: 8, marginBottom: 24, textAlign: 'center', color: Palette.dark },
  save: { marginTop: 28 },
});
