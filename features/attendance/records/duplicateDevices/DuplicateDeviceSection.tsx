/*
 * Frames one phone with its model as the heading, a card for each record made with it, and a
 * single confirm button below. It keeps no state: presses go up to the screen, which decides what
 * to edit or confirm.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import type { DuplicateRecord } from '#/api/clients/workRecords';
import { listOf, textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { FButton } from '#/ui/buttons/FButton';
import { ImageAssets } from '#/ui/images';
import { Palette, Typography } from '#/ui/theme';
import { DuplicateRecordCard } from './DuplicateRecordCard';
import type { SharedPhone } from './useDuplicateDevices';

/**
 * `onPressRecord` is told which record was pressed, while `onConfirm` takes nothing, because the
 * caller has already bound it to this phone.
 */
interface DuplicateDeviceSectionProps {
  duplicatedInfo: SharedPhone;
  onPressRecord: (record: DuplicateRecord) => void;
  onConfirm: () => void;
}

/** One phone, and the records that were made with it. */
export function DuplicateDeviceSection({ duplicatedInfo, onPressRecord, onConfirm }: DuplicateDeviceSectionProps) {
  // Cards are keyed by `rolls_id`, which therefore has to be unique within the phone. The button
  // belongs to the section and not to a card, so it is drawn once however many records there are.
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <Image source={ImageAssets.ic_phone_iphone} resizeMode="contain" style={styles.phone} />
        <Text accessibilityRole="header" style={styles.model}>
          {textOf(duplicatedInfo.parent_device_model)}
        </Text>
      </View>
      {listOf(duplicatedInfo.rollsList).map((record) => (
        <DuplicateRecordCard key={record.rolls_id} info={record} onPress={() => onPressRecord(record)} />
      ))}
      <FButton rounded color="blue" onPress={onConfirm} containerStyle={styles.confirm} style={styles.confirmBody}>
        <FButton.CommonText>{strings.confirm}</FButton.CommonText>
      </FButton>
    </View>
  );
}

/**
 * The cards bring their own bottom border. That is why only the header has one here, and why the
 * last card is ruled off from the button without a separator.
 */
const styles = StyleSheet.create({
  section: { borderWidth: 1, borderColor: Palette.lightPeriwinkle, borderRadius: 4 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    padding: 14,
    borderBottomWidth: 1,
    borderBottomColor: Palette.lightPeriwinkle,
  },
  phone: { width: 20, height: 20 },
  model: { ...Typography['font-16-bold'], flex: 1, color: Palette.midnight },
  confirm: { width: 100, alignSelf: 'flex-end', margin: 14 },
  confirmBody: { height: 40 },
});
