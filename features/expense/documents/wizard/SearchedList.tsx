/*
 * Lays out a searchable, paged choice: the caption and search field on top, the rows below, and
 * the footer at the bottom. The SearchedPages object supplies the text, rows and loading state,
 * and useEndReached turns it into the props that page the FlatList. Callers pass the remaining
 * FlatList props, such as renderItem.
 */
import type { ReactNode } from 'react';
import { FlatList, StyleSheet, Text, View, type FlatListProps } from 'react-native';
import { KeyboardAvoidingView } from '#/platform/KeyboardAvoidingView';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { useEndReached } from '#/ui/lists/useEndReached';
import { LoadingSpinner } from '#/ui/loading/LoadingSpinner';
import { ExpenseSearchField } from '../../frame/ExpenseSearchField';
import { formStyles } from '../../partners/form/formStyles';
import { NextPageSpinner } from '../listKit/pagingParts';
import type { SearchedPages } from './useSearchedPages';
import { wizardStyles } from './wizardStyles';

/**
 * `data` is left out because the rows come from `list`. Props set after the spread, such as
 * ListFooterComponent and bounces, also win over a caller's.
 */
interface SearchedListProps<Row> extends Omit<FlatListProps<Row>, 'data'> {
  caption: string;
  placeholder: string;
  list: SearchedPages<Row>;
  /** Stays above the keyboard. */
  footer: ReactNode;
}

/** A question, a search field, and the rows to choose from. */
export function SearchedList<Row>({ caption, placeholder, list, footer, ...rows }: SearchedListProps<Row>) {
  const paging = useEndReached(list);
  // Only the rows give way to the spinner, so the search field stays mounted while the user types.
  // The keyword as key mounts a new FlatList for each search, which therefore starts at the top.
  return (
    <KeyboardAvoidingView style={wizardStyles.fill}>
      <View style={styles.head}>
        <Text style={formStyles.title}>{caption}</Text>
        <ExpenseSearchField placeholder={placeholder} value={list.searchText} onChangeText={list.search} />
      </View>
      <View style={wizardStyles.fill}>
        {list.isSearching ? (
          <LoadingSpinner />
        ) : (
          <FlatList
            {...rows}
            {...paging}
            key={list.keyword}
            data={list.rows}
            bounces={false}
            keyboardShouldPersistTaps="handled"
            ListFooterComponent={list.hasFailed ? <LoadFailed onRetry={list.retry} /> : null}
            contentContainerStyle={styles.rows}
          />
        )}
      </View>
      {list.isLoadingMore && <NextPageSpinner />}
      {footer}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  head: { padding: 20, paddingBottom: 10 },
  rows: { paddingHorizontal: 20, paddingBottom: 40 },
});
