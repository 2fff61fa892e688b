/*
 * Shows the clock-in devices of a workplace with help on their kind, or a notice when there are
 * none or the load failed. All state and actions come from `useDeviceManagement`; the screen just
 * decides what to display.
 */
import { ScrollView, StyleSheet, Text } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import type { WalkThroughWorkplace } from '#/domain/walkthrough/steps';
import { BlueBigButton } from '#/ui/buttons/buttonKit';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { Screen } from '#/ui/layout/Screen';
import { Palette, Typography } from '#/ui/theme';
import { DeviceHelp } from './DeviceHelp';
import { DeviceList } from './DeviceList';
import { useDeviceManagement } from './useDeviceManagement';

/**
 * Merges this scene's props into the shared `SceneProps`, so that `deviceManagement` can be used
 * as a typed scene name.
 */
declare module '#/core/scenes' {
  interface SceneProps {
    deviceManagement: { dashboardInfo?: WalkThroughWorkplace };
  }
}

/** What the staff of a workplace clock in with. Another device can be added only once that one is deleted. */
export function DeviceManagementScreen({ dashboardInfo }: SceneProps['deviceManagement']) {
  const { inUse, isKnown, hasFailed, isBusy, fetchStoreDeviceInfo, addDevice, deleteDevice } =
    useDeviceManagement(dashboardInfo);
  // The empty notice needs a known list and no failure, so a failed load is not shown as a
  // workplace without devices. The button may be pressed before the list is known, since
  // `addDevice` itself waits for the load.
  return (
    <Screen isBusy={isBusy}>
      <ScrollView contentContainerStyle={[styles.content, !inUse && styles.centred]}>
        {hasFailed && <LoadFailed onRetry={fetchStoreDeviceInfo} />}
        {inUse && (
          <>
            <DeviceList {...inUse} onDelete={deleteDevice} />
            <DeviceHelp kind={inUse.kind} />
          </>
        )}
        {!inUse && isKnown && !hasFailed && <Text style={styles.empty}>{strings.noDeviceInUse}</Text>}
      </ScrollView>
      <BlueBigButton text={strings.addDevice} disabled={inUse !== undefined} onPress={addDevice} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: 20 },
  centred: { justifyContent: 'center' },
  empty: { ...Typography.body1, textAlign: 'center', color: Palette.battleshipGrey },
});
