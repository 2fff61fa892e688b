/*
 * Shows the statistics in two lists, those in use and those that can be added, and lets the user
 * switch, reorder and save them. The state lives in useStatisticsSetting: a row's button hands its
 * module's key to toggle, a drag in the upper list hands two positions to move, and the changed
 * choice comes back as new used and unused lists. Edits are sent only when the bottom button calls
 * save.
 */
import { Image, ScrollView, StyleSheet, Text } from 'react-native';
import type { UserEnvSetting } from '#/api/clients/storeSettings';
import type { SceneProps } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { SortableList } from '#/platform/SortableList';
import { BottomButton } from '#/ui/buttons/BottomButton';
import { ImageAssets } from '#/ui/images';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { Screen } from '#/ui/layout/Screen';
import { Palette, Typography } from '#/ui/theme';
import { StatisticsModuleRow } from './StatisticsModuleRow';
import { useStatisticsSetting } from './useStatisticsSetting';

/**
 * Merges this scene's name and props into the shared interface, so that SceneProps can be indexed
 * by the name below. It exists for the type checker only and leaves nothing at run time.
 */
declare module '#/core/scenes' {
  interface SceneProps {
    dashboardCommuteStatisticsSetting: {
      storeId: string;
      /** The rows as the home has read them. They may be old, so the screen edits only what it has loaded itself. */
      settingInfoList?: UserEnvSetting[];
    };
  }
}

/** Which statistics the home shows, and in what order. */
export function DashboardStatisticsSettingScreen({ storeId }: SceneProps['dashboardCommuteStatisticsSetting']) {
  // Until a choice has been loaded both lists are empty, and the headings stand without rows. Of
  // the scene's props only storeId is taken.
  const { used, unused, isSpinnerShow, hasFailed, reload, toggle, move, save } = useStatisticsSetting(storeId);
  return (
    <Screen isBusy={isSpinnerShow}>
      <ScrollView>
        <Text accessibilityRole="header" style={styles.heading}>
          {strings.editSort}
        </Text>
        <Text style={styles.explanation}>{strings.editSortDesc}</Text>
        <SortableList
          items={used}
          nameOf={({ title }) => `${title} ${strings.editSort}`}
          handle={<Image source={ImageAssets.icon_editorder} style={styles.handle} />}
          renderItem={(module, handle) => (
            <StatisticsModuleRow module={module} onToggle={() => toggle(module.key)} handle={handle} />
          )}
          onMove={move}
        />
        {hasFailed && <LoadFailed onRetry={reload} />}
        <Text accessibilityRole="header" style={styles.heading}>
          {strings.addAvailableEditList}
        </Text>
        {unused.map((module) => (
          <StatisticsModuleRow key={module.key} module={module} onToggle={() => toggle(module.key)} />
        ))}
      </ScrollView>
      <BottomButton text={strings.save} onPress={save} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  heading: { ...Typography.subtitle1, marginTop: 28, marginBottom: 6, marginHorizontal: 16, color: Palette.dark },
  explanation: { ...Typography.body2, marginBottom: 12, marginHorizontal: 16, color: Palette.metallicBlue },
  handle: { width: 24, height: 24, margin: 12 },
});
