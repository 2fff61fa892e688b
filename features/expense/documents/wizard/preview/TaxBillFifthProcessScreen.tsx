import { StyleSheet, View } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { textOf } from '#/core/serverValues';
import { TextInput } from '#/ui/inputs/TextInput';
import { FormScreen } from '#/ui/layout/FormScreen';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { formStyles } from '../../../partners/form/formStyles';
import { expenseDocumentType } from '../../documentValues';
import { ProductSummary } from '../ProductSummary';
import { itemLine } from '../rowTexts';
import { StepButtons } from '../StepButtons';
import { WizardHeader } from '../WizardHeader';
import { wizardStyles } from '../wizardStyles';
import { PreviewHead } from './PreviewHead';
import { usePreviewNotes } from './usePreviewNotes';

/** The fifth step: the draft as the server sums it up, with room for a remark on each item. */
export function TaxBillFifthProcessScreen(properties: SceneProps['taxBillFifthProcess']) {
  const { preview, items, setNote, isSending, goOn } = usePreviewNotes(properties);
  return (
    <FormScreen
      header={<WizardHeader title={`${expenseDocumentType(preview.value?.documentType)} 발행`} />}
      footer={<StepButtons nextTitle="미리보기" onNext={goOn} />}
      isBusy={preview.isLoading}
      isRigid
    >
      {preview.value && <PreviewHead preview={preview.value} />}
      {preview.hasFailed && <LoadFailed onRetry={preview.reload} />}
      {items.map((item) => (
        <View key={item.documentItemId} style={styles.item}>
          <ProductSummary productName={item.productName} productImage={item.productImage} details={itemLine(item)} />
          <View style={[wizardStyles.line, styles.line]} />
          <TextInput
            accessibilityLabel={`${textOf(item.productName)} 비고`}
            placeholder="비고 입력(선택)"
            value={textOf(item.note)}
            onChangeText={(note) => setNote(item.documentItemId, note)}
            // What is typed while the notes are on their way would be shown, but never saved.
            readOnly={isSending}
            autoCapitalize="none"
            autoCorrect={false}
            selectTextOnFocus={false}
            style={[formStyles.field, formStyles.underline]}
          />
        </View>
      ))}
    </FormScreen>
  );
}

const styles = StyleSheet.create({ item: { marginTop: 24 }, line: { marginTop: 12 } });
