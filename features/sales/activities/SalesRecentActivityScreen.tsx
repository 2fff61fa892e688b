/*
 * Lists the team's recent activities page by page, with a refresh by pulling down. usePagedList
 * holds the rows and the loading states, and useEndReached turns it into the list props for
 * loading more. A failure is shown only while there are no rows, so rows that were loaded stay in
 * view.
 */
import { FlatList } from 'react-native';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { Screen } from '#/ui/layout/Screen';
import { RefreshControl } from '#/ui/lists/RefreshControl';
import { useEndReached } from '#/ui/lists/useEndReached';
import { usePagedList } from '#/ui/lists/usePagedList';
import type { SalesActivityRecord } from '../service/records';
import { salesPage } from '../service/salesPage';
import { getRecentHistory } from '../service/SalesService';
import { ActivityLine, SalesActivityRow } from './SalesActivityRow';

const pageSize = 20;

/**
 * The query is always '' here and is not used; a call without a page loads page 0. Mind the order
 * of the arguments: getRecentHistory takes the size first, salesPage the page.
 */
const loadPage = async (_query: string, page: number = 0) =>
  salesPage(await getRecentHistory(pageSize, page), page, pageSize);

/** Activities have no id. */
const wholeActivity = (activity: SalesActivityRecord) => JSON.stringify(activity);

/** All that the team has done lately. */
export function SalesRecentActivityScreen() {
  // The loader and the key function are defined outside the component, so they stay the same
  // functions in every render. Activities that are equal in every field get the same key.
  const list = usePagedList(loadPage, '', wholeActivity);
  const paging = useEndReached(list);
  return (
    <Screen header={<CloseTitleHeader title="최근기록" />} isBusy={list.isLoading || list.isLoadingMore}>
      {list.rows.length > 0 ? (
        <FlatList
          {...paging}
          data={list.rows}
          renderItem={({ item }) => <SalesActivityRow activity={item} />}
          ItemSeparatorComponent={ActivityLine}
          refreshControl={<RefreshControl refreshing={list.isRefreshing} onRefresh={() => list.refresh()} />}
          showsVerticalScrollIndicator={false}
        />
      ) : (
        list.hasFailed && <LoadFailed onRetry={list.reload} />
      )}
    </Screen>
  );
}
