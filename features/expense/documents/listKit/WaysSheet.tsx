import { StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { BaseModal } from '#/ui/modals/BaseModal';
import { ClosePopupButton } from '../../frame/ClosePopupButton';
import { StepButton } from '../wizard/StepButtons';
import { wizardStyles } from '../wizard/wizardStyles';

interface WaysSheetProps {
  isVisible: boolean;
  question: string;
  remark?: string;
  ways: readonly { title: string; onPress: () => unknown }[];
  onClose: () => void;
  onPressOutside?: () => void;
}

/** Rises from the bottom edge with a question and a button for each way to go on. */
export function WaysSheet({ question, remark, ways, onClose, ...modal }: WaysSheetProps) {
  return (
    <BaseModal {...modal} accessibilityLabel={question} rise={320} style={styles.frame} boxStyle={styles.sheet}>
      <ClosePopupButton onPress={onClose} />
      <SafeAreaView edges={['bottom']}>
        <Text style={[wizardStyles.name, wizardStyles.accent, styles.centred]}>{question}</Text>
        {remark && <Text style={[wizardStyles.smallText, styles.centred]}>{remark}</Text>}
        <View style={styles.ways}>
          {ways.map((way) => (
            <View key={way.title} style={styles.way}>
              <StepButton {...way} />
            </View>
          ))}
        </View>
      </SafeAreaView>
    </BaseModal>
  );
}

const styles = StyleSheet.create({
  frame: { justifyContent: 'flex-end', padding: 0 },
  sheet: { paddingTop: 44, paddingHorizontal: 20, borderRadius: 0, borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  centred: { marginBottom: 4, textAlign: 'center' },
  ways: { gap: 10, paddingVertical: 20 },
  way: { flexDirection: 'row' },
});
