/*
 * Lists the devices in use under a heading that names their kind. The kind picks the label, the
 * icon and whether a row has a delete button; a press on that button hands the whole device to
 * `onDelete`, and asking for confirmation is left to the caller.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import type { StoreDevice } from '#/api/clients/store';
import { textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { Palette, Typography } from '#/ui/theme';
import { DEVICE_TYPE, deviceLabels, type DevicesInUse } from '../deviceKinds';
import { GreyCross } from '../GreyCross';

/**
 * Names of entries in `ImageAssets`; `as const` keeps them literal, so that the lookup is
 * type-checked.
 */
const icons = { wifi: 'wifiSmall', bluetooth: 'bluetoothSmall', beacon: 'beaconSmall' } as const;

/** A beacon is lent by the maker, and so cannot be deleted here. */
export function DeviceList({ kind, devices, onDelete }: DevicesInUse & { onDelete: (device: StoreDevice) => void }) {
  // A device without an id is keyed by its position instead. The cross carries the device's name
  // in its label, so that several delete buttons can be told apart by a screen reader.
  return (
    <View style={styles.list}>
      <Text accessibilityRole="header" style={styles.heading}>
        {strings.deviceInUse}: <Text style={styles.kind}>{strings[deviceLabels[kind]]}</Text>
      </Text>
      {devices.map((device, index) => (
        <View key={device.device_id ?? `row ${index}`} style={styles.row}>
          <Image source={ImageAssets[icons[kind]]} style={styles.icon} />
          <Text style={styles.name}>{textOf(device.device_key)}</Text>
          {kind !== DEVICE_TYPE.BEACON && (
            <GreyCross label={`${textOf(device.device_key)} ${strings.delete}`} onPress={() => onDelete(device)} />
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12 },
  heading: { ...Typography.subtitle2, color: Palette.dark },
  kind: { color: Palette.deepSkyBlue },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderColor: Palette.whiteGrey,
    borderRadius: 8,
  },
  icon: { width: 24, height: 24 },
  name: { ...Typography['font-16-bold'], flex: 1, color: Palette.dark },
});
