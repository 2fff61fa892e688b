/*
 * Shows the two steps of registering a Bluetooth device: a button that starts the scan, then a
 * list of the signals found. All state and actions come from `useBluetoothRegistration`; the
 * components here only draw them. Pressing a row hands its signal to `choose`, and the modal then
 * leads to `register` or `closeModal`.
 */
import { FlatList, Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { BlueBigButton } from '#/ui/buttons/buttonKit';
import { ImageAssets } from '#/ui/images';
import { Screen } from '#/ui/layout/Screen';
import { Palette, Typography } from '#/ui/theme';
import type { RegistrationProps } from '../registration';
import { BluetoothRegisterModal } from './BluetoothRegisterModal';
import { strengthIcon, type ListedSignal } from './signals';
import { useBluetoothRegistration } from './useBluetoothRegistration';

/**
 * Interface merging adds this scene's props to the shared `SceneProps`, so the type has to stay an
 * interface and the key must not clash with that of another scene.
 */
declare module '#/core/scenes' {
  interface SceneProps {
    bluetoothSetting: RegistrationProps;
  }
}

/** Makes the signal of any transmitter near the clock-in spot the workplace's device. */
export function BluetoothRegistrationScreen(properties: SceneProps['bluetoothSetting']) {
  const { hasScanStarted, signals, selected, isModalVisible, isSending, startScan, choose, closeModal, register } =
    useBluetoothRegistration(properties);
  // The button gives way to the second step once the scan has started, so it cannot be pressed
  // twice. Rows are keyed by `id`, which `withSignal` keeps unique in the list: a new reading
  // updates its row instead of adding one.
  return (
    <Screen isBusy={isSending}>
      <View style={styles.steps}>
        <Step name="Step 1." text={strings.bluetoothSettingStep1} notice={strings.bluetoothSettingStep1Notice} />
        {hasScanStarted ? (
          <Step name="Step 2." text={strings.bluetoothSettingStep2} />
        ) : (
          <BlueBigButton text={strings.findBluetoothDevice} onPress={startScan} />
        )}
      </View>
      <FlatList
        data={signals}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <SignalRow signal={item} onChoose={choose} />}
      />
      <BluetoothRegisterModal
        isVisible={isModalVisible}
        name={selected?.name}
        onClose={closeModal}
        onRegister={register}
      />
    </Screen>
  );
}

/**
 * An absent or empty `notice` draws nothing, so no gap is left below the text.
 */
function Step({ name, text, notice }: { name: string; text: string; notice?: string }) {
  return (
    <View style={styles.step}>
      <Text accessibilityRole="header" style={styles.stepName}>
        {name}
      </Text>
      <Text style={styles.stepText}>{text}</Text>
      {notice ? <Text style={styles.notice}>{notice}</Text> : null}
    </View>
  );
}

/**
 * The whole signal goes back to `onChoose`, not just its id, as registering needs the name too.
 */
function SignalRow({ signal, onChoose }: { signal: ListedSignal; onChoose: (signal: ListedSignal) => void }) {
  // The result doubles as the key into `ImageAssets`: -75 gives 'rss3', -65 'rss2' and -50 'rss'.
  // A strength of 0 gives no icon.
  const icon = strengthIcon(signal.rssi);
  return (
    <TouchableOpacity accessibilityRole="button" onPress={() => onChoose(signal)} style={styles.row}>
      <Text style={styles.name}>{signal.name}</Text>
      {icon && <Image source={ImageAssets[icon]} style={styles.icon} />}
    </TouchableOpacity>
  );
}

/**
 * `minHeight` keeps a row without an icon as tall as the others, and `flex: 1` on the name pushes
 * the icon to the right edge.
 */
const styles = StyleSheet.create({
  steps: { gap: 28, padding: 20, paddingBottom: 8 },
  step: { gap: 6 },
  stepName: { ...Typography['font-18-bold'], color: Palette.deepSkyBlue },
  stepText: { ...Typography.body1, color: Palette.dark },
  notice: { ...Typography.body2, color: Palette.battleshipGrey },
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: Palette.whiteGrey,
  },
  name: { ...Typography['font-16-bold'], flex: 1, color: Palette.dark },
  icon: { width: 24, height: 24 },
});
