/*
 * Asks for confirmation before a found Bluetooth device is registered, showing its name above a
 * highlighted caution. It neither registers nor hides itself: both buttons only call back, and the
 * caller changes `isVisible`.
 */
import { StyleSheet, Text } from 'react-native';
import { strings } from '#/core/texts/strings';
import { BlueBigButton } from '#/ui/buttons/buttonKit';
import { BaseModal } from '#/ui/modals/BaseModal';
import { HighlightText } from '#/ui/text/HighlightText';
import { Palette, Typography } from '#/ui/theme';
import { GreyCross } from '../GreyCross';

interface BluetoothRegisterModalProps {
  isVisible: boolean;
  /**
   * Absent as long as no signal has been chosen; the modal is rendered even then, only not
   * visible.
   */
  name?: string;
  onClose: () => void;
  onRegister: () => void;
}

/**
 * `name` is both the visible title and the label that a screen reader gets for the whole modal.
 */
export function BluetoothRegisterModal({ isVisible, name, onClose, onRegister }: BluetoothRegisterModalProps) {
  return (
    <BaseModal isVisible={isVisible} accessibilityLabel={name} contentStyle={styles.content}>
      <GreyCross label={strings.close} onPress={onClose} style={styles.cross} />
      <Text accessibilityRole="header" style={styles.title}>
        {name}
      </Text>
      <HighlightText text={strings.bluetoothRegisterCaution} style={styles.caution} highlightStyle={styles.mark} />
      <BlueBigButton text={strings.register} onPress={onRegister} />
    </BaseModal>
  );
}

const styles = StyleSheet.create({
  content: { padding: 20 },
  cross: { alignSelf: 'flex-end' },
  title: { ...Typography['font-20-bold'], textAlign: 'center', color: Palette.dark },
  caution: { ...Typography.body2, marginTop: 16, marginBottom: 24, color: Palette.brownishGrey },
  mark: { fontWeight: 'bold', color: Palette.deepSkyBlue },
});
