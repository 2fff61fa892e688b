import type { ReactNode } from 'react';
import {
  Platform,
  StyleSheet,
  useWindowDimensions,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { TabView } from 'react-native-tab-view';
import { CoverableView } from '#/ui/layers/CoverableView';
import { DividedTabBar } from './DividedTabBar';

export interface SwipedTab {
  /** No two of one view are the same. */
  label: string;
  page: ReactNode;
}

interface SwipedTabsProps {
  tabs: readonly SwipedTab[];
  /** The page shown. Changing it turns the pages. */
  index: number;
  onIndexChange: (index: number) => void;
  /** A page is made when it first comes into view, not with the others. */
  isLazy?: boolean;
  /** In place of the row of labels. */
  tabBar?: ReactNode;
  labelStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/** Pages side by side, turned by a swipe or by their labels. A page that has been made stays. Needs a height to fill. */
export function SwipedTabs({ tabs, index, onIndexChange, isLazy = false, tabBar, labelStyle, style }: SwipedTabsProps) {
  const { width } = useWindowDimensions();
  const labels = tabs.map(({ label }) => label);
  return (
    <TabView
      navigationState={{ index, routes: labels.map((key, position) => ({ key, position })) }}
      onIndexChange={onIndexChange}
      initialLayout={{ width }}
      lazy={isLazy}
      // In browsers "auto" also takes the focus from a field whenever the pages are measured.
      keyboardDismissMode={Platform.OS === 'web' ? 'on-drag' : 'auto'}
      style={style}
      renderTabBar={() =>
        tabBar ?? <DividedTabBar labels={labels} index={index} onPress={onIndexChange} labelStyle={labelStyle} />
      }
      renderScene={({ route }) => (
        <CoverableView isCovered={route.position !== index} style={styles.page}>
          {tabs[route.position]?.page}
        </CoverableView>
      )}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
