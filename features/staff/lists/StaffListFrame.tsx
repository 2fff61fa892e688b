import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { StaffFluctuationCard } from '#/features/staff/fluctuation/StaffFluctuationCard';
import { LoadingOverlay } from '#/ui/loading/LoadingOverlay';
import { BottomTabBar } from '#/ui/navigation/BottomTabBar';
import { Palette, Typography } from '#/ui/theme';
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
    <View style={styles.page}>
      <View style={styles.list}>{children}</View>
      <BottomTabBar selectIndex={3} />
      <LoadingOverlay visible={isLoading} />
    </View>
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
      {hasFailed && (
        <View style={styles.failure}>
          <Text style={styles.reason}>{strings.invalidAttempt}</Text>
          <TouchableOpacity accessibilityRole="button" onPress={onRetry}>
            <Text style={styles.retry}>{strings.checkAgain}</Text>
          </TouchableOpacity>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Palette.white },
  list: { flex: 1, borderTopWidth: 1, borderColor: Palette.veryLightPink },
  card: { padding: 16 },
  failure: { alignItems: 'center', gap: 4, padding: 24 },
  reason: { ...Typography.body1, textAlign: 'center', color: Palette.metallicBlue },
  retry: { ...Typography.subtitle2, padding: 12, color: Palette.deepSkyBlue },
});
