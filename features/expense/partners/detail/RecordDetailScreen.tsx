import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { Screen } from '#/ui/layout/Screen';
import { SwipedTabs, type SwipedTab } from '#/ui/tabs/SwipedTabs';
import { DeleteButton } from '../../frame/deleting';

interface RecordDetailScreenProps {
  title: string;
  /** Above the tabs, and scrolls with them. */
  children: ReactNode;
  tabs: readonly SwipedTab[];
  tabIndex: number;
  onTabChange: (index: number) => void;
  onRemove: () => void;
  /** Given when the record could not be loaded. */
  onRetry?: () => unknown;
  isBusy: boolean;
}

const tabBarHeight = 54;
const leastPageHeight = 300;

/** The frame of a client's and of a product's detail. */
export function RecordDetailScreen({
  title,
  children,
  tabs,
  tabIndex,
  onTabChange,
  onRemove,
  onRetry,
  isBusy,
}: RecordDetailScreenProps) {
  // Swiped pages need a height to fill, which a scroll view does not give: they get that of the longest.
  const [heights, setHeights] = useState<Record<string, number>>({});
  const height = tabBarHeight + Math.max(leastPageHeight, ...Object.values(heights));
  const measuredTabs = tabs.map(({ label, page }) => ({
    label,
    page: (
      <View
        onLayout={({ nativeEvent: { layout } }) => setHeights((before) => ({ ...before, [label]: layout.height }))}
        style={styles.page}
      >
        {page}
      </View>
    ),
  }));
  return (
    <Screen header={<CloseTitleHeader title={title} rightItem={<DeleteButton onPress={onRemove} />} />} isBusy={isBusy}>
      <ScrollView bounces={false}>
        {onRetry && <LoadFailed onRetry={onRetry} />}
        {children}
        <View style={{ height }}>
          <SwipedTabs tabs={measuredTabs} index={tabIndex} onIndexChange={onTabChange} />
        </View>
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { position: 'absolute', top: 0, right: 0, left: 0, paddingHorizontal: 20, paddingBottom: 40 },
});
