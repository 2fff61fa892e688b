import { StyleSheet, View } from 'react-native';
import { storeTime } from '#/core/time';
import { expenseColors } from '../../frame/expenseColors';
import { trackOf } from '../listKit/processSteps';
import { ProcessTrack } from '../listKit/ProcessTrack';
import type { DocumentTabProps } from '../processTabs/documentTabs';
import { DocumentList } from './DocumentList';
import { DocumentRow, type DocumentRowProps } from './DocumentRow';

/** Drafts, and documents that wait for their day or their payment. */
export function InProgressDocumentTab(tab: DocumentTabProps) {
  return <DocumentList {...tab} status="in-progress" clock={storeTime} Row={InProgressDocumentRow} />;
}

function InProgressDocumentRow(row: DocumentRowProps) {
  const track = trackOf(row.item);
  return (
    <DocumentRow {...row}>
      <View style={styles.foot}>{track.steps.length > 1 && <ProcessTrack {...track} />}</View>
    </DocumentRow>
  );
}

const styles = StyleSheet.create({
  foot: { paddingTop: 10, paddingBottom: 13, borderTopWidth: 1, borderTopColor: expenseColors.line },
});
