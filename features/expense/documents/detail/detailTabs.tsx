/** The three pages below a document's preview. */
import { FlatList, ScrollView, StyleSheet, Text, View } from 'react-native';
import { listOf } from '#/core/serverValues';
import { expenseColors } from '../../frame/expenseColors';
import type { DocumentRecord } from '../../service/documents';
import { FactSheet } from '../../partners/form/FactSheet';
import { trackOf } from '../listKit/processSteps';
import { ProcessTrack } from '../listKit/ProcessTrack';
import { ProductSummary } from '../wizard/ProductSummary';
import { itemLine } from '../wizard/rowTexts';
import { StepButton } from '../wizard/StepButtons';
import type { DocumentStatus } from '../wizard/wizardScenes';
import { wizardStyles } from '../wizard/wizardStyles';
import { documentFacts, partyBlocks } from './detailFacts';

/**
 * The page works out nothing about the status itself: an undefined `status` is treated like one
 * that is not 'complete', so the steps block stays.
 */
interface DocumentTabProps {
  record: DocumentRecord;
  status: DocumentStatus | undefined;
  onModify: () => unknown;
}

/**
 * Two separate conditions shape the page. A 'FixedCost' record loses the steps but keeps the
 * button, and a 'Card' record loses the button but keeps the steps until it is complete. The facts
 * are shown for both.
 */
export function DocumentTab({ record, status, onModify }: DocumentTabProps) {
  // The track is drawn only from two steps on. With one step its line would be inset by 50% on
  // both sides and have no length.
  const track = trackOf(record);
  // This picks only the wording of the button. The press goes to `onModify` in either case, and
  // the choice of the wizard is made there.
  const hasNoApproval = record.approvalNum === null || record.approvalNum === undefined;
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {status !== 'complete' && record.documentType !== 'FixedCost' && (
        <View style={styles.steps}>
          <FactSheet heading="처리상태" facts={[]} />
          {track.steps.length > 1 && <ProcessTrack {...track} />}
        </View>
      )}
      {record.documentType !== 'Card' && (
        <View style={styles.modify}>
          <StepButton title={hasNoApproval ? '수정하기' : '수정 발행하기'} onPress={onModify} />
        </View>
      )}
      <FactSheet heading="상세정보" facts={documentFacts(record)} />
    </ScrollView>
  );
}

/**
 * The heading serves as the React key, so the headings from `partyBlocks` must differ within one
 * record.
 */
export function PartnerTab({ record }: { record: DocumentRecord }) {
  return (
    <ScrollView tabIndex={0} contentContainerStyle={styles.page}>
      {partyBlocks(record).map((block) => (
        <FactSheet key={block.heading} {...block} />
      ))}
    </ScrollView>
  );
}

/**
 * `price` is handed on as `unitPrice`, and the zero tax stands after the spread, so it also
 * replaces a tax amount the item brings along. An empty note must become null: an empty string
 * placed directly in a View is an error in React Native.
 */
export function ItemsTab({ record }: { record: DocumentRecord }) {
  return (
    <FlatList
      data={listOf(record.productInfos)}
      renderItem={({ item }) => (
        <View style={styles.item}>
          <ProductSummary {...item} details={itemLine({ ...item, unitPrice: item.price, taxAmount: 0 })} />
          {item.note ? <Text style={wizardStyles.smallText}>{item.note}</Text> : null}
        </View>
      )}
      tabIndex={0}
      contentContainerStyle={styles.items}
    />
  );
}

/**
 * The paddings of `page` and `items` go to the content container, so they scroll along and the
 * last row can be pulled clear of the bottom edge.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: 20, paddingBottom: 40 },
  steps: { gap: 20 },
  modify: { marginTop: 24, flexDirection: 'row' },
  items: { paddingHorizontal: 20, paddingBottom: 40 },
  item: { gap: 8, paddingVertical: 15, borderBottomWidth: 1, borderBottomColor: expenseColors.line },
});
