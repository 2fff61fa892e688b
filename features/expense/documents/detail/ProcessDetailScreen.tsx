import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { Screen } from '#/ui/layout/Screen';
import { SwipedTabs } from '#/ui/tabs/SwipedTabs';
import { DeleteButton } from '../../frame/deleting';
import { expenseColors } from '../../frame/expenseColors';
import { DocumentFileView } from '../documentFile/DocumentFileView';
import { DocumentShareButton } from '../documentFile/DocumentShareButton';
import { documentListStyles } from '../listKit/documentListStyles';
import type { DocumentStatus } from '../wizard/wizardScenes';
import { kindLabelOf } from './detailFacts';
import { DocumentTab, ItemsTab, PartnerTab } from './detailTabs';
import { useDocumentDetail } from './useDocumentDetail';

declare module '#/core/scenes' {
  interface SceneProps {
    processDetail: {
      documentId: number;
      /** As the list that opened it sees the document; the home does not say. */
      status?: DocumentStatus;
      /** Called when the document has been changed or deleted. */
      onRefreshMain?: () => unknown;
    };
  }
}

/** One document: how it looks, how far it has come, its parties and its items. */
export function ProcessDetailScreen(properties: SceneProps['processDetail']) {
  const { status, record, hasFailed, page, isBusy, reload, modify, remove } = useDocumentDetail(properties);
  const [tabIndex, setTabIndex] = useState(0);
  const title = kindLabelOf(record?.documentType);
  const isCard = record?.documentType === 'Card';
  const action =
    status === 'writing' ? (
      <DeleteButton onPress={remove} />
    ) : (
      <DocumentShareButton file={record && page.file} title={title} />
    );

  return (
    <Screen header={<CloseTitleHeader title="상세내역" rightItem={action} />} isBusy={isBusy}>
      {!record && hasFailed && <LoadFailed onRetry={reload} />}
      {record && !isCard && record.documentType !== 'FixedCost' && (
        <DocumentFileView
          file={page.file}
          title={title}
          onRetry={page.hasFailed ? reload : undefined}
          style={styles.preview}
        />
      )}
      {record && (
        <SwipedTabs
          tabs={[
            { label: '문서정보', page: <DocumentTab record={record} status={status} onModify={modify} /> },
            { label: '거래처정보', page: <PartnerTab record={record} /> },
            ...(isCard ? [] : [{ label: '품목정보', page: <ItemsTab record={record} /> }]),
          ]}
          index={tabIndex}
          onIndexChange={setTabIndex}
          labelStyle={documentListStyles.tabItemText}
        />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  preview: { height: 301, borderBottomWidth: 1, borderBottomColor: expenseColors.grey },
});
