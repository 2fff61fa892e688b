import { FlatList, StyleSheet, Text, View } from 'react-native';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { Screen } from '#/ui/layout/Screen';
import { RefreshControl } from '#/ui/lists/RefreshControl';
import { useLoad } from '#/ui/loading/useLoad';
import { fontFamily, Palette } from '#/ui/theme';
import { NoticeRow } from './NoticeRow';
import { loadNotices } from './notices';

/** The workplace's notices. Reading them here changes nothing. */
export function SalesNotificationListScreen() {
  const { value: notices = [], isLoading, isLoaded, isRefreshing, hasFailed, reload, refresh } = useLoad(loadNotices);
  return (
    <Screen header={<CloseTitleHeader title="알림" />} isBusy={isLoading}>
      {notices.length > 0 ? (
        <FlatList
          data={notices}
          renderItem={({ item }) => <NoticeRow notice={item} />}
          refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
          showsVerticalScrollIndicator={false}
        />
      ) : (
        <View style={styles.empty}>
          {isLoaded && <Text style={styles.emptyText}>알림이 없습니다.</Text>}
          {hasFailed && <LoadFailed onRetry={reload} />}
        </View>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  emptyText: { fontFamily, fontSize: 20, color: Palette.battleshipGrey },
});
