import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { Screen } from '#/ui/layout/Screen';
import { BottomConfirmButton } from '../../../partners/form/BottomConfirmButton';
import { formStyles } from '../../../partners/form/formStyles';
import { CheckLine } from '../../wizard/choiceBoxes';
import { TipBox } from '../../wizard/TipBox';
import { WizardHeader } from '../../wizard/WizardHeader';
import { RevisionConfirmation } from './RevisionConfirmation';
import { revisionReasons, summaryLines } from './revisionReasons';
import { useRevision } from './useRevision';

/** The second step of a revision: its reason. */
export function EditTaxBillSecondProcessScreen(properties: SceneProps['editTaxBillSecondProcess']) {
  const { reason, setReason, isAsking, setIsAsking, isSending, revise } = useRevision(properties);
  return (
    <Screen header={<WizardHeader title="수정세금계산서 발행" />} isBusy={isSending}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={formStyles.title}>2. 수정 사유를 선택해주세요.</Text>
        {revisionReasons.map((one) => (
          <View key={one.editReason} style={styles.reason}>
            <CheckLine role="radio" label={one.label} isChosen={one === reason} onPress={() => setReason(one)} />
            <TipBox subject={one.tipSubject ?? one.label} lines={one.tip} highlights={one.highlights} />
          </View>
        ))}
      </ScrollView>
      <BottomConfirmButton isConfirm confirmTitle="다음" onPress={() => setIsAsking(true)} />
      <RevisionConfirmation
        isVisible={isAsking}
        summary={summaryLines(reason, properties.documentInfo)}
        onClose={() => setIsAsking(false)}
        onSave={revise}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ content: { padding: 20 }, reason: { marginBottom: 28 } });
