import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { SafeAreaView, type Edge } from 'react-native-safe-area-context';
import { LoadingOverlay } from '#/ui/loading/LoadingOverlay';
import { Palette } from '#/ui/theme';

export interface ScreenProps {
  /** The scene has no navigation bar, and the screen reaches up to the edge. A `header` says the same. */
  isHeadless?: boolean;
  /** In place of a navigation bar, most often a `CloseTitleHeader`. */
  header?: ReactNode;
  /** A bar at the bottom edge that keeps itself clear of the phone's own. */
  tabBar?: ReactNode;
  /** Lays the loading veil over the app. */
  isBusy?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The frame of every screen: a white ground, kept clear of the phone's rounded corners and bars. */
export function Screen({ isHeadless = false, header, tabBar, isBusy = false, style, children }: ScreenProps) {
  const edges: Edge[] = ['left', 'right'];
  if (isHeadless || header) edges.push('top');
  if (!tabBar) edges.push('bottom');
  return (
    <SafeAreaView edges={edges} style={[styles.screen, style]}>
      {header}
      {tabBar ? <View style={styles.aboveTabBar}>{children}</View> : children}
      {tabBar}
      <LoadingOverlay visible={isBusy} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.background },
  aboveTabBar: { flex: 1 },
});
