/*
 * Lets the user pick one kind of clock-in device from cards and go on to its set-up. The selection
 * lives in `useDeviceSelection`, which also checks the authority when the button is pressed.
 */
import { ScrollView, StyleSheet } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { BlueBigButton } from '#/ui/buttons/buttonKit';
import { Screen } from '#/ui/layout/Screen';
import { deviceLabels } from '../deviceKinds';
import type { RegistrationProps } from '../registration';
import { DeviceCard } from './DeviceCard';
import { deviceChoices } from './deviceChoices';
import { useDeviceSelection } from './useDeviceSelection';

/**
 * Gives the `selectDevice` scene the registration props, so that the reload callback and
 * walkthrough data can be passed on to the set-up.
 */
declare module '#/core/scenes' {
  interface SceneProps {
    selectDevice: RegistrationProps;
  }
}

/** Compares the kinds of clock-in device, and leads to the set-up of the chosen one. */
export function DeviceTypeSelectionScreen(properties: SceneProps['selectDevice']) {
  const { isLoading, selected, select, proceed } = useDeviceSelection(properties);
  // The button names the chosen kind, and stays disabled with a general text until there is one.
  const buttonText = selected
    ? strings.formatString(strings.selectWithDeviceName, strings[deviceLabels[selected]])
    : strings.select2;
  return (
    <Screen isBusy={isLoading}>
      <ScrollView contentContainerStyle={styles.cards}>
        {deviceChoices.map((choice) => (
          <DeviceCard
            key={choice.kind}
            choice={choice}
            isSelected={choice.kind === selected}
            onPress={() => select(choice.kind)}
          />
        ))}
      </ScrollView>
      <BlueBigButton text={buttonText} disabled={!selected} onPress={proceed} />
    </Screen>
  );
}

const styles = StyleSheet.create({ cards: { gap: 12, padding: 16 } });
