/*
 * Asks whether the named Wi-Fi network should be registered. The modal neither registers nor
 * closes by itself: it reports the press, and the parent changes `isVisible`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { FilledButton } from '#/ui/buttons/FilledButton';
import { BaseModal } from '#/ui/modals/BaseModal';
import { Palette, Typography } from '#/ui/theme';

interface WifiConfirmModalProps {
  isVisible: boolean;
  ssid: string;
  onCancel: () => void;
  onRegister: () => void;
}

export function WifiConfirmModal({ isVisible, ssid, onCancel, onRegister }: WifiConfirmModalProps) {
  // Built once, as it is both the visible text and the label by which a screen reader announces
  // the modal.
  const question = strings.formatString(strings.connectedWifi, ssid);
  return (
    <BaseModal
      isVisible={isVisible}
      backdropColor={Palette.modalBackdrop}
      backdropOpacity={0.4}
      accessibilityLabel={question}
      boxStyle={styles.box}
      contentStyle={styles.content}
    >
      <Text style={styles.question}>{question}</Text>
      <View style={styles.buttons}>
        <HalfButton text={strings.cancel} color="#9ea5ad" onPress={onCancel} />
        <HalfButton text={strings.register} color={Palette.deepSkyBlue} onPress={onRegister} />
      </View>
    </BaseModal>
  );
}

/**
 * The wrapper's `flex: 1` gives both buttons equal width, however long their texts are. The same
 * colour is passed for the normal and the active state, so the background does not change on a
 * press.
 */
function HalfButton({ text, color, onPress }: { text: string; color: string; onPress: () => void }) {
  return (
    <View style={styles.half}>
      <FilledButton buttonText={text} bgColor={color} activeBgColor={color} onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  // White words need a darker ground than the dimmed page gives.
  box: { borderRadius: 7, backgroundColor: Palette.dark },
  content: { gap: 28, padding: 16, paddingTop: 32 },
  question: { ...Typography['font-18'], lineHeight: 28, textAlign: 'center', color: Palette.white },
  buttons: { flexDirection: 'row', gap: 10 },
  half: { flex: 1 },
});
