/*
 * Arranges the tab from what its hook returns: a top bar with the add button, a list of run cards
 * beneath the cost header, and the dialogs. It holds no state; groups of the hook's result are
 * spread into the components that use them, so their field names must match those components'
 * props.
 */
import { FlatList, Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { BottomTabBar } from '#/domain/tabBar/BottomTabBar';
import { ImageAssets } from '#/ui/images';
import { CommonStatusBar } from '#/ui/layout/CommonStatusBar';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { Screen } from '#/ui/layout/Screen';
import { LineIcon } from '#/ui/shapes/LineIcon';
import { Palette } from '#/ui/theme';
import { CostHeader } from './CostHeader';
import { RunCard } from './RunCard';
import { RunDialogs } from './RunDialogs';
import type { SalaryTab } from './useSalaryTab';

export function SalaryTabView({ projectItem, header, cards, dialogs, ...tab }: SalaryTab) {
  // The failure notice takes the place of an empty list, so it does not appear while runs are
  // still listed.
  return (
    <Screen
      header={<TopBar onPressAdd={tab.onPressAddSalary} />}
      tabBar={<BottomTabBar selectIndex={4} />}
      isBusy={tab.isBusy}
    >
      <CommonStatusBar.Dark />
      <FlatList
        data={projectItem}
        keyExtractor={({ payrollId }) => String(payrollId)}
        renderItem={({ item }) => <RunCard run={item} {...cards} />}
        ListHeaderComponent={<CostHeader {...header} />}
        ListEmptyComponent={tab.hasFailed ? <LoadFailed onRetry={tab.onRetry} /> : null}
      />
      <RunDialogs {...dialogs} />
    </Screen>
  );
}

/**
 * The press is wrapped so that onPressAdd gets no touch event as an argument.
 */
function TopBar({ onPressAdd }: { onPressAdd: () => void }) {
  return (
    <View style={styles.bar}>
      <Image source={ImageAssets.icTextLogo} />
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="프로젝트 추가"
        onPress={() => onPressAdd()}
        style={styles.add}
      >
        <LineIcon name="plus" size={28} color={Palette.deepSkyBlue} />
      </TouchableOpacity>
    </View>
  );
}

/**
 * With its padding the icon of 28 makes a target of 56, which fits the bar's height of 62.
 */
const styles = StyleSheet.create({
  bar: { height: 62, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingLeft: 16 },
  add: { padding: 14 },
});
