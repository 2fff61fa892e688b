import type { Ref } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { KeyboardAvoidingView } from '#/platform/KeyboardAvoidingView';
import { RefreshControl } from '#/ui/lists/RefreshControl';
import { useEndReached } from '#/ui/lists/useEndReached';
import type { SalesHistoryItem } from '../../historyItem';
import { HeaderSubjectView, type HeaderSubjectViewProps } from '../header/HeaderSubjectView';
import { SmallSpinner } from '../SmallSpinner';
import type { HistoryActions } from './historyActions';
import { LeadHistoryRow } from './LeadHistoryRow';

interface LeadHistoryListProps extends HistoryActions, HeaderSubjectViewProps {
  listItem: SalesHistoryItem[];
  isNextPageSpinner: boolean;
  hasFailed: boolean;
  refreshing: boolean;
  onRefresh: () => void;
  fetchNextPage: () => void;
  flatListRef?: Ref<FlatList<SalesHistoryItem>>;
}

/** A lead's header, and under it its history. */
export function LeadHistoryList({
  leadItem,
  listItem,
  isSpinner,
  isFirstPageSpinner,
  isNextPageSpinner,
  hasFailed,
  refreshing,
  flatListRef,
  onRefresh,
  onLeadRefresh,
  fetchNextPage,
  ...actions
}: LeadHistoryListProps) {
  const showsNextPageSpinner = isNextPageSpinner && !isSpinner && !isFirstPageSpinner;
  const paging = useEndReached({ loadMore: fetchNextPage, hasFailed }, 0.4);
  return (
    <KeyboardAvoidingView style={styles.fill}>
      <FlatList
        {...paging}
        ref={flatListRef}
        style={styles.fill}
        showsVerticalScrollIndicator={false}
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
        data={listItem}
        keyExtractor={({ historyId }) => String(historyId)}
        renderItem={({ item }) => <LeadHistoryRow commentItem={item} {...actions} />}
        ItemSeparatorComponent={RowGap}
        ListHeaderComponentStyle={styles.header}
        ListHeaderComponent={
          <HeaderSubjectView
            isSpinner={isSpinner}
            isFirstPageSpinner={isFirstPageSpinner}
            leadItem={leadItem}
            onLeadRefresh={onLeadRefresh}
          />
        }
        ListFooterComponent={
          showsNextPageSpinner ? <SmallSpinner /> : <View style={hasFailed ? styles.failedPage : styles.end} />
        }
      />
    </KeyboardAvoidingView>
  );
}

const RowGap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  header: { marginVertical: 20, marginHorizontal: 15 },
  gap: { height: 20 },
  end: { height: 30 },
  // As high as its spinner: a list that grows shorter reports its end again, and the same alert would come without end.
  failedPage: { height: 50 },
});
