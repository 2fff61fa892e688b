import { StyleSheet, View } from 'react-native';
import { listOf } from '#/core/serverValues';
import { deviceClock } from '#/ui/datePicker/dateReading';
import { dateText } from '#/ui/text/dateText';
import { Palette } from '#/ui/theme';
import type { DocumentProcessInfo } from '../../service/documents';
import { Flag } from '../listKit/chips';
import { ProcessTrack } from '../listKit/ProcessTrack';
import type { DocumentTabProps } from '../processTabs/documentTabs';
import { DocumentList } from './DocumentList';
import { DocumentRow, type DocumentRowProps } from './DocumentRow';

/** Documents that nothing more is to be done about. Periods and steps go by the device's clock here. */
export function CompletedDocumentTab(tab: DocumentTabProps) {
  return <DocumentList {...tab} status="complete" clock={deviceClock} Row={CompletedDocumentRow} />;
}

function CompletedDocumentRow(row: DocumentRowProps) {
  const { isRoutine, documentType, processInfo } = row.item;
  return (
    <DocumentRow {...row} ribbon={<Flag isEnabled={isRoutine} />}>
      {documentType === 'TaxInvoice' && <TaxInvoiceProcessTrack processInfo={processInfo} />}
    </DocumentRow>
  );
}

function TaxInvoiceProcessTrack({ processInfo }: { processInfo: DocumentProcessInfo | null }) {
  const steps = listOf(processInfo?.processes).map(({ title, completeDate }) => ({
    title,
    date: dateText(completeDate, 'YY.MM.DD', deviceClock),
  }));
  return (
    <View style={styles.foot}>
      <ProcessTrack steps={steps} position={steps.length} />
    </View>
  );
}

const styles = StyleSheet.create({
  foot: { paddingTop: 11, paddingBottom: 13, borderTopWidth: 1, borderTopColor: Palette.lightPeriwinkle },
});
