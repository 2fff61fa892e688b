import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { BaseModal } from '#/ui/modals/BaseModal';
import { nanumSquare } from '#/ui/theme';
import { ClosePopupButton } from '../../../frame/ClosePopupButton';
import { StepButton } from '../../wizard/StepButtons';
import { wizardStyles } from '../../wizard/wizardStyles';

interface RevisionConfirmationProps {
  isVisible: boolean;
  summary: string[];
  onClose: () => void;
  onSave: () => unknown;
}

const question = '다음과 같이 세금계산서를 처리할까요?';

export function RevisionConfirmation({ isVisible, summary, onClose, onSave }: RevisionConfirmationProps) {
  return (
    <BaseModal isVisible={isVisible} accessibilityLabel={question} boxStyle={styles.box}>
      <ClosePopupButton onPress={onClose} />
      <ScrollView bounces={false}>
        <Text style={[wizardStyles.name, wizardStyles.accent, styles.centred]}>{question}</Text>
        <Text style={[wizardStyles.name, styles.centred]}>[수정세금계산서 발행]</Text>
        <View style={styles.summary}>
          {summary.map((line) => (
            <Text key={line} style={[wizardStyles.text, styles.line]}>
              {line}
            </Text>
          ))}
        </View>
        <Text style={[wizardStyles.text, wizardStyles.accent, styles.line]}>
          <Text style={styles.bold}>기존 발급분 취소 1장이 발급</Text>
          되며, 기존 발급한 세금계산서 작성일자와 같은날로 발급됩니디.
        </Text>
      </ScrollView>
      <View style={styles.buttons}>
        <StepButton title={strings.cancel} isQuiet onPress={onClose} />
        <StepButton title={strings.save} onPress={onSave} />
      </View>
    </BaseModal>
  );
}

const styles = StyleSheet.create({
  box: { padding: 20, paddingTop: 44 },
  centred: { textAlign: 'center', lineHeight: 26 },
  summary: { gap: 2, marginVertical: 20 },
  line: { fontSize: 14 },
  bold: { fontFamily: nanumSquare.bold },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 24 },
});
