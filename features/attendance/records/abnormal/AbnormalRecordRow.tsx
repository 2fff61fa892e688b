/*
 * Draws one incomplete work record: its day, the person, and the clock times side by side. The day
 * comes from the same `referenceTime` that `monthSections` sorts and groups by, so a row's date
 * agrees with the month it stands under.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { AbnormalRecordEntry } from '#/api/clients/workRecords';
import { storeTime } from '#/core/time';
import { getPositionName } from '#/domain/staff/positionName';
import { ProfileNamePosition } from '#/domain/staff/ProfileNamePosition';
import { Palette, Typography } from '#/ui/theme';
import { RowArrow } from '../../RowArrow';
import { VisualizedWorkTime } from '../../VisualizedWorkTime';
import { referenceTime } from './monthSections';

interface AbnormalRecordRowProps {
  entry: AbnormalRecordEntry;
  onPress: (entry: AbnormalRecordEntry) => void;
}

export function AbnormalRecordRow({ entry, onPress }: AbnormalRecordRowProps) {
  // A record without a clock-in is dated by its clock-out: null and 20 March at 18:00 give the
  // 20th. With neither time the value is 0, which is formatted as a day at the start of 1970.
  const day = storeTime(referenceTime(entry));
  return (
    <TouchableOpacity accessibilityRole="button" onPress={() => onPress(entry)} style={styles.row}>
      <View style={styles.date}>
        <Text style={styles.day}>{day.format('Do')}</Text>
        <Text style={styles.weekday}>{day.format('(ddd)')}</Text>
      </View>
      <ProfileNamePosition
        profile={entry.profile_img}
        name={entry.user_name}
        position={getPositionName(entry.position)}
      />
      <VisualizedWorkTime
        rollsStartTime={entry.commute_start_time}
        rollsEndTime={entry.commute_end_time}
        rollsStatus={entry.status || 'normal'}
      />
      <RowArrow />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 74, flexDirection: 'row', alignItems: 'center', gap: 4, paddingRight: 12 },
  date: { width: 60, alignItems: 'center' },
  day: { ...Typography['font-16-500'], color: Palette.midnight },
  weekday: { ...Typography.caption1, color: Palette.metallicBlue },
});
