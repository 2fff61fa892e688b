/*
 * Draws one request as a pressable row and supplies the layout by which a list places rows without
 * measuring them. Both use the same height, so the row's style must not let it grow with its
 * content.
 */
import { memo } from 'react';
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import type { OvertimeRequest } from '#/api/clients/workRecords';
import { storeTime } from '#/core/time';
import { Palette, Typography } from '#/ui/theme';
import { RowArrow } from '../../RowArrow';
import { Requester } from '../Requester';

interface PendingOvertimeRowProps {
  item: OvertimeRequest;
  onPress: (item: OvertimeRequest) => unknown;
}

const height = 72;

/**
 * The row at index 3 begins at 72 * 3 = 216. This holds as long as the list puts no header, gap or
 * separator before or between rows.
 */
export const pendingRowLayout = (_rows: unknown, index: number) => ({ length: height, offset: height * index, index });

/**
 * memo skips a render when item and onPress are unchanged, so a new onPress on each render would
 * undo its use.
 */
export const PendingOvertimeRow = memo(function PendingOvertimeRow({ item, onPress }: PendingOvertimeRowProps) {
  return (
    <TouchableOpacity accessibilityRole="button" onPress={() => onPress(item)} style={styles.row}>
      <Requester item={item} />
      <Text style={styles.day}>{item.start_time ? storeTime(item.start_time).format('MM.DD') : ''}</Text>
      <RowArrow />
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  row: {
    height,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Palette.lightPeriwinkle,
  },
  day: { ...Typography['font-15'], color: Palette.metallicBlue },
});
