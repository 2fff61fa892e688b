import { useState } from 'react';
import { SwipedTabs } from '#/ui/tabs/SwipedTabs';
import { AutoIssueDocumentTab } from '../autoIssue/AutoIssueDocumentTab';
import { documentListStyles } from '../listKit/documentListStyles';
import { CompletedDocumentTab } from '../lists/CompletedDocumentTab';
import { InProgressDocumentTab } from '../lists/InProgressDocumentTab';
import type { DocumentTabProps } from './documentTabs';

interface DocumentProcessTabsProps extends Pick<DocumentTabProps, 'route' | 'refreshKey' | 'isFirstProcess'> {
  onPressDocument?: DocumentTabProps['onPressDocument'];
  /** The tab that is shown first. */
  selectedTabIndex?: number;
}

interface Selection {
  label: string;
  documentIds: readonly number[];
  refreshKey: unknown;
}

const nothing: readonly number[] = [];

/**
 * The document lists side by side. They share one selection: a press in one tab clears the other's, and a new
 * `refreshKey` clears both. So what is highlighted is always what `onPressDocument` was last given.
 */
export function DocumentProcessTabs({ selectedTabIndex = 0, onPressDocument, ...list }: DocumentProcessTabsProps) {
  const [index, setIndex] = useState(selectedTabIndex);
  const [selection, setSelection] = useState<Selection>();
  const { route, refreshKey } = list;

  function listTab(label: string, List: typeof InProgressDocumentTab) {
    const isOwn = selection?.label === label && selection.refreshKey === refreshKey;
    const select = (documentIds: number[]) => {
      setSelection({ label, documentIds, refreshKey });
      onPressDocument?.(documentIds);
    };
    const page = <List {...list} selectedItems={isOwn ? selection.documentIds : nothing} onPressDocument={select} />;
    return { label, page };
  }

  const lists = [listTab('진행중', InProgressDocumentTab), listTab('완료', CompletedDocumentTab)];
  return (
    <SwipedTabs
      tabs={route === 'ProcessDetailTab' ? [{ label: '자동발행', page: <AutoIssueDocumentTab /> }, ...lists] : lists}
      index={index}
      onIndexChange={setIndex}
      isLazy
      labelStyle={documentListStyles.tabItemText}
      style={documentListStyles.pages}
    />
  );
}
