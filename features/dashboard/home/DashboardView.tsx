/*
 * Lays out the home between the top bar and the tab bar, with a loading overlay and a greeting
 * above it. Data comes in through the props of useDashboard, and the cards appear once home is
 * there. Each card gets its part of that one record, while presses go to scene functions or back
 * to the callbacks in the props.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { useIsOnTop } from '#/core/ownScene';
import { BlogCarousel } from '#/domain/blog/BlogCarousel';
import { BottomTabBar } from '#/domain/tabBar/BottomTabBar';
import { Screen } from '#/ui/layout/Screen';
import { RefreshControl } from '#/ui/lists/RefreshControl';
import { LoadingOverlay } from '#/ui/loading/LoadingOverlay';
import { RollingBanner } from '../banner/RollingBanner';
import { DashboardHeader } from '../header/DashboardHeader';
import { DashboardStatisticsCard } from '../statistics/DashboardStatisticsCard';
import { goProfileManagement } from '../visitors/profileScenes';
import { ProfileVisitorCard } from '../visitors/ProfileVisitorCard';
import { HelloModal } from './HelloModal';
import type { Home } from './homeRecords';
import { NotificationCards } from './NotificationCards';
import { newApplicantCount, upperNotificationsAction } from './notifications';
import { PostingCard, ProfilePageCard } from './publicityCards';
import type { Dashboard } from './useDashboard';
import { useHirePost } from './useHirePost';

/** A workplace's home. Between its two bars it is empty while it loads, and after a load that failed. */
export function DashboardView(props: Dashboard) {
  // The overlay also depends on isOnTop, so a wait that goes on while another scene covers the
  // home doesn't show there.
  const { home, storeId, storeName, refreshing, onRefresh, modifyProfileDetail } = props;
  const isOnTop = useIsOnTop();
  // The list has a single item with a fixed key. A refresh that brings a new home therefore
  // updates the mounted cards instead of replacing them, and their state survives.
  return (
    <Screen header={<DashboardHeader storeName={storeName} />} tabBar={<BottomTabBar selectIndex={0} />}>
      {home && (
        // A list, so that the lists of staff in its cards draw only the rows near the eye.
        <FlatList
          data={[home]}
          keyExtractor={() => 'cards'}
          renderItem={() => <Cards home={home} storeId={storeId} modifyProfileDetail={modifyProfileDetail} />}
          refreshControl={<RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
          style={styles.column}
        />
      )}
      <LoadingOverlay visible={isOnTop && props.isTextSpinnerShow} textContent={props.textContent} />
      <HelloModal isVisible={props.isHelloModalVisible} onConfirm={props.helloModalConfirm} />
    </Screen>
  );
}

function Cards({
  home,
  storeId,
  modifyProfileDetail,
}: {
  home: Home;
  storeId: string;
  modifyProfileDetail: () => void;
}) {
  // settingInfoList is missing when the settings could not be read; the statistics card then gets
  // an empty list.
  const { dashboard, blogItem, profileDetail, storeWebPageVisitHistory, order, settingInfoList = [] } = home;
  const { goHireWriteTimeLine } = useHirePost(storeId);
  // The card list reports only the key of the pressed notification, and the closure adds the
  // dashboard and store that the action needs. The banners bring their own data and take nothing
  // from home.
  return (
    <View style={styles.cards}>
      <BlogCarousel blogItem={blogItem} />
      <ProfilePageCard onPress={() => goProfileManagement(modifyProfileDetail)} />
      <PostingCard onPress={goHireWriteTimeLine} />
      <ProfileVisitorCard
        storeWebPageVisitHistory={storeWebPageVisitHistory}
        joinRequestCount={newApplicantCount(dashboard)}
        profileDetail={profileDetail}
        modifyProfileDetail={modifyProfileDetail}
      />
      <RollingBanner pagination />
      <NotificationCards
        dashboard={dashboard}
        upperNotificationsAction={(key) => upperNotificationsAction(key, dashboard, storeId)}
      />
      <DashboardStatisticsCard order={order} storeId={storeId} settingInfoList={settingInfoList} data={dashboard} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, backgroundColor: '#fafafa' },
  cards: { gap: 10, paddingTop: 12, paddingBottom: 20 },
});
