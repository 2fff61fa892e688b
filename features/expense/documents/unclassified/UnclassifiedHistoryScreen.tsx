import { FlatList, Pressable, StyleSheet, Text, View } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { ImageAssets } from '#/ui/images';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { Screen } from '#/ui/layout/Screen';
import { RefreshControl } from '#/ui/lists/RefreshControl';
import { useEndReached } from '#/ui/lists/useEndReached';
import { ExpenseSearchField } from '../../frame/ExpenseSearchField';
import { BottomConfirmButton } from '../../partners/form/BottomConfirmButton';
import { documentListStyles } from '../listKit/documentListStyles';
import { RenderSeparator } from '../listKit/listParts';
import { FirstPageSpinner, NextPageSpinner } from '../listKit/pagingParts';
import { BankEntryLines } from '../matching/BankEntryLines';
import { TipBox } from '../wizard/TipBox';
import { wizardStyles } from '../wizard/wizardStyles';
import { UnclassifiedProcessSheet } from './UnclassifiedProcessSheet';
import { entryIdOf, useUnclassifiedHistory } from './useUnclassifiedHistory';

declare module '#/core/scenes' {
  interface SceneProps {
    unclassifiedHistory: {
      /** Given when the documents have been chosen already, and only their payment is chosen here. */
      route?: 'matchingDoc';
      /** Only one entry can be chosen, unless this is false. */
      isFirstProcess?: boolean;
      documentIds?: readonly number[];
      /** Called when these documents have been matched. */
      modifyItem?: () => unknown;
      /** Called at every refresh, and when an entry has been marked done. */
      onRefreshMain?: () => unknown;
    };
  }
}

const tipOpening = '- 고객님이 등록하신 통장에 입금내역이 있으나,';
const tipLines = [
  tipOpening,
  '- (1) 입금자명이 거래처에 등록된 것과 다른 경우,',
  '- (2) 아직 거래처가 등록되지 않은 경우,',
  '미분류된 입출금 내역으로 잡히게 됩니다.',
];

/** The deposits and withdrawals that belong to no client yet. */
export function UnclassifiedHistoryScreen(properties: SceneProps['unclassifiedHistory']) {
  const history = useUnclassifiedHistory(properties);
  const { list, chosenIds, choose, isWaiting, mustReload, setIsAsking } = history;
  const paging = useEndReached(list);
  const isMatching = properties.route === 'matchingDoc';
  const failure = list.hasFailed || mustReload ? <LoadFailed onRetry={list.reload} /> : null;
  return (
    <Screen header={<CloseTitleHeader title="미분류 입출금 내역" />} isBusy={history.isSending}>
      <FlatList
        {...paging}
        // The spinner takes the place of the rows alone: the field above it is being typed into.
        data={isWaiting || mustReload ? [] : list.rows}
        keyExtractor={(entry) => String(entryIdOf(entry))}
        renderItem={({ item }) => {
          const isChosen = chosenIds.includes(entryIdOf(item));
          return (
            <Pressable
              accessibilityRole="checkbox"
              aria-checked={isChosen}
              onPress={() => choose(item)}
              style={isChosen ? documentListStyles.selectedItem : documentListStyles.notSelectedItem}
            >
              <BankEntryLines entry={item} isChosen={isChosen} />
            </Pressable>
          );
        }}
        ListHeaderComponent={
          <View style={styles.head}>
            <TipBox
              subject="미분류 입출금 내역"
              lines={tipLines}
              highlights={[tipOpening]}
              warning="- 아래 내역을 선택해 거래처와 매칭해주세요."
              hasPointer={false}
            />
            <Text accessibilityRole="header" style={[wizardStyles.name, styles.heading]}>
              1. 분류할 입출금 내역을 선택하세요.
            </Text>
            <ExpenseSearchField
              placeholder="내역검색(입금자명)"
              icon={ImageAssets.icSearch}
              value={history.searchText}
              onChangeText={history.search}
            />
          </View>
        }
        ListEmptyComponent={isWaiting ? <FirstPageSpinner /> : failure}
        ItemSeparatorComponent={RenderSeparator}
        ListFooterComponent={RenderSeparator}
        refreshControl={<RefreshControl refreshing={history.isRefreshing} onRefresh={() => void history.refresh()} />}
        keyboardShouldPersistTaps="handled"
      />
      {list.isLoadingMore && <NextPageSpinner />}
      <BottomConfirmButton
        isConfirm={chosenIds.length > 0}
        confirmTitle={isMatching ? '저장' : '다음'}
        onPress={() => (isMatching ? void history.matchWithDocuments() : setIsAsking(true))}
      />
      <UnclassifiedProcessSheet isVisible={history.isAsking} onClose={() => setIsAsking(false)} {...history.ways} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  head: { padding: 20, paddingTop: 4 },
  heading: { marginTop: 24, marginBottom: 12 },
});
