/*
 * Draws a message inside BaseModal and passes the visibility and the hide callback straight on,
 * keeping no state; the text also serves as the accessibility label.
 */
import { StyleSheet, Text } from 'react-native';
import { fontFamily, Palette } from '#/ui/theme';
import { BaseModal } from './BaseModal';

interface TextOnlyModalProps {
  isModalVisible: boolean;
  modalText: string;
  /** It has gone. */
  onModalHide?: () => void;
}

/** A short message without buttons. Its owner shows it and takes it away. */
export function TextOnlyModal({ isModalVisible, modalText, onModalHide }: TextOnlyModalProps) {
  return (
    <BaseModal
      isVisible={isModalVisible}
      onModalHide={onModalHide}
      backdropColor={Palette.modalBackdrop}
      backdropOpacity={0.4}
      accessibilityLabel={modalText}
      style={styles.frame}
      boxStyle={styles.box}
      contentStyle={styles.content}
    >
      <Text style={styles.text}>{modalText}</Text>
    </BaseModal>
  );
}

/**
 * On a parent 400 points wide, 12.5% comes to 50 on each side, which leaves 300 for the box.
 */
const styles = StyleSheet.create({
  frame: { paddingHorizontal: '12.5%' },
  box: { borderRadius: 15 },
  content: { padding: 20 },
  text: { fontFamily, fontSize: 15, lineHeight: 24, textAlign: 'center', color: '#444444' },
});
