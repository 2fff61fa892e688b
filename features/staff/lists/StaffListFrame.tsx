import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomTabBar } from '#/domain/tabBar/BottomTabBar';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { Screen } from '#/ui/layout/Screen';
import { Palette } from '#/ui/theme';
import { StaffFluctuationCard } from '../fluctuation/StaffFluctuationCard';
import { StaffStatusTabBar } from './StaffStatusTabBar';
import type { Fluctuation } from './useStaffLoad';

interface StaffListFrameProps {
  isLoading: boolean;
  /** The list itself. */
  children: ReactNode;
}

/** What stands around each of the three staff lists. */
export function StaffListFrame({ isLoading, children }: StaffListFrameProps) {
  return (
    <Screen tabBar={<BottomTabBar selectIndex={3} />} isBusy={isLoading}>
      <View style={styles.list}>{children}</View>
    </Screen>
  );
}

interface StaffListHeaderProps {
  fluctuation: Fluctuation;
  tab: 0 | 1 | 2;
  /** The newest load: what is shown may be old, or nothing. */
  hasFailed: boolean;
  onRetry: () => void;
  children?: ReactNode;
}

/** What scrolls with the rows, above them. */
export function StaffListHeader({ fluctuation, tab, hasFailed, onRetry, children }: StaffListHeaderProps) {
  return (
    <View>
      <View style={styles.card}>
        <StaffFluctuationCard {...fluctuation} />
      </View>
      <StaffStatusTabBar selectIndex={tab} />
      {children}
      {hasFailed && <LoadFailed onRetry={onRetry} />}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, borderTopWidth: 1, borderColor: Palette.veryLightPink },
  card: { padding: 16 },
});
