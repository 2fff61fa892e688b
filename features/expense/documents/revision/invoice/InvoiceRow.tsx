import { StyleSheet, Text, View } from 'react-native';
import { textOf } from '#/core/serverValues';
import { wholeAmount } from '#/ui/text/wholeAmount';
import type { DocumentListItem } from '../../../service/documents';
import {
  expenseDocumentType,
  expenseIssueType,
  expensePurposeType,
  expenseRoutineType,
  expenseTaxType,
} from '../../documentValues';
import { Tag } from '../../listKit/chips';
import { ChoiceRow } from '../../wizard/choiceBoxes';
import { wizardStyles } from '../../wizard/wizardStyles';

interface InvoiceRowProps {
  invoice: DocumentListItem;
  isChosen: boolean;
  onPress: () => void;
}

export function InvoiceRow({ invoice, isChosen, onPress }: InvoiceRowProps) {
  return (
    <ChoiceRow role="radio" isChosen={isChosen} onPress={onPress} style={styles.row}>
      <View style={styles.chips}>
        <Tag title={expenseDocumentType(invoice.documentType)} />
        <Tag title={expenseTaxType(invoice.taxType)} />
        <Tag title={expenseIssueType(invoice.issueType)} />
        <Tag title={expensePurposeType(invoice.purposeType)} />
        <Tag title={expenseRoutineType(invoice.periodType)} />
      </View>
      <View style={styles.client}>
        <Text style={[wizardStyles.name, wizardStyles.fill]}>{invoice.contractorCompanyName}</Text>
        <Text style={wizardStyles.text}>{`공급가액 : ${wholeAmount(invoice.totalAmount)}`}</Text>
      </View>
      <Text style={wizardStyles.smallText}>{`발행일 : ${textOf(invoice.issueDate)}`}</Text>
      <Text style={wizardStyles.smallText}>{`일련번호 : ${textOf(invoice.serialNum)}`}</Text>
      <Text style={wizardStyles.smallText}>{`승인번호 : ${textOf(invoice.approvalNum)}`}</Text>
    </ChoiceRow>
  );
}

const styles = StyleSheet.create({
  // The chips have a margin of their own above.
  row: { gap: 0, paddingTop: 2 },
  chips: { flexDirection: 'row', flexWrap: 'wrap' },
  client: { flexDirection: 'row', gap: 10, marginTop: 12, marginBottom: 6 },
});
