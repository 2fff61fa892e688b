import { FlatList, Platform, StyleSheet, View, type FlatListProps } from 'react-native';
import { strings } from '#/core/texts/strings';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { RefreshControl } from '#/ui/lists/RefreshControl';
import { useEndReached } from '#/ui/lists/useEndReached';
import { ListSpinner } from './ListSpinner';
import { RightTopHighlightSearchBar } from './RightTopHighlightSearchBar';
import type { SearchedPages } from './useSearchedList';

type RowProps<Row> = Pick<
  FlatListProps<Row>,
  'data' | 'renderItem' | 'keyExtractor' | 'ItemSeparatorComponent' | 'ListEmptyComponent'
>;

interface SearchedListProps<Row> extends RowProps<Row> {
  list: SearchedPages<Row>;
  showsFirstPageSpinner: boolean;
}

// In a browser any scrolling counts as a drag, also the one that brings the field into view while somebody types.
const keyboardDismissMode = Platform.OS === 'web' ? 'none' : 'on-drag';

/** Rows under a search field, with more of them at the end and a pull to begin anew. */
export function SearchedList<Row>({
  list,
  showsFirstPageSpinner,
  ListEmptyComponent,
  ...rows
}: SearchedListProps<Row>) {
  const paging = useEndReached(list);
  return (
    <FlatList
      {...rows}
      {...paging}
      style={styles.list}
      contentContainerStyle={styles.content}
      keyboardDismissMode={keyboardDismissMode}
      keyboardShouldPersistTaps="handled"
      windowSize={7}
      refreshControl={<RefreshControl refreshing={list.isRefreshing} onRefresh={list.refresh} />}
      ListHeaderComponent={
        <View style={styles.header}>
          <RightTopHighlightSearchBar
            value={list.searchText}
            placeHolder={strings.searchBarPlaceholderText}
            onChangeText={list.search}
          />
          {showsFirstPageSpinner && <ListSpinner />}
        </View>
      }
      ListEmptyComponent={list.hasFailed ? <LoadFailed onRetry={list.reload} /> : ListEmptyComponent}
      ListFooterComponent={
        list.isLoadingMore ? <ListSpinner /> : <View style={list.hasFailed ? styles.failedPage : styles.end} />
      }
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingHorizontal: 20 },
  header: { paddingTop: 10, paddingBottom: 20 },
  end: { height: 20 },
  // As high as its spinner: a list that grows shorter reports its end again, and the same alert would come without end.
  failedPage: { height: 80 },
});
