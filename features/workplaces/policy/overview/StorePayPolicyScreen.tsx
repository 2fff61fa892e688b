/*
 * Shows the policy overview, with a retry view in its place after a failed load and a spinner
 * while the first load runs.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import { strings } from '#/core/texts/strings';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { Screen } from '#/ui/layout/Screen';
import { Palette } from '#/ui/theme';
import { PolicySectionList } from './PolicySectionList';
import { useStorePayPolicy } from './useStorePayPolicy';

/** All the rules that a workplace runs under, each with the way to its editor. */
export function StorePayPolicyScreen() {
  // The placeholder is built on each render, but the list draws it only while sections is empty; a
  // failure with sections present therefore leaves them on the screen.
  const { sections, refreshing, hasFailed, reload, refresh } = useStorePayPolicy();
  const placeholder = hasFailed ? (
    <LoadFailed onRetry={reload} />
  ) : (
    <ActivityIndicator accessibilityLabel={strings.waitASecond} color={Palette.themeColor} style={styles.spinner} />
  );
  return (
    <Screen>
      <PolicySectionList sections={sections} refreshing={refreshing} onRefresh={refresh} placeholder={placeholder} />
    </Screen>
  );
}

const styles = StyleSheet.create({ spinner: { margin: 24 } });
