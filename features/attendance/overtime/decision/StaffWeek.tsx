/*
 * Shows a staff member's weekly figures under a strip with the moment they stand for. The person
 * comes from the figures' work_time_stat, and the result of weeklyBar is spread into the
 * statistics row.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { WorkingHoursStat } from '#/api/clients/attendanceStatistics';
import { strings } from '#/core/texts/strings';
import { storeTime } from '#/core/time';
import { StaffStatisticRow } from '#/domain/statistics/StaffStatisticRow';
import { Palette, Typography } from '#/ui/theme';
import { weeklyBar } from './weeklyBar';

/**
 * figures and asOf come together from the week that the decision has loaded, while storeId is
 * taken from the request.
 */
interface StaffWeekProps {
  figures: WorkingHoursStat;
  asOf: number;
  storeId: number;
}

/** How much the staff member has worked in the week of the overtime. */
export function StaffWeek({ figures, asOf, storeId }: StaffWeekProps) {
  // Without a user id, 0 included, the whole block is left out, strip and all. The check also
  // keeps String from turning a missing id into the text "undefined".
  const staffWorkInfo = figures.work_time_stat;
  if (!staffWorkInfo?.user_id) return null;
  return (
    <View style={styles.block}>
      <Text style={styles.strip}>{storeTime(asOf).format('YYYY.MM.DD(ddd) HH:mm ') + strings.standard}</Text>
      <StaffStatisticRow
        profileImg={staffWorkInfo.profile_img}
        username={staffWorkInfo.username}
        workType={staffWorkInfo.position}
        userId={String(staffWorkInfo.user_id)}
        storeId={String(storeId)}
        {...weeklyBar(figures)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: 16, borderWidth: 1, borderColor: Palette.lightPeriwinkle, borderRadius: 3 },
  strip: {
    ...Typography.body2,
    paddingHorizontal: 14,
    paddingVertical: 8,
    color: Palette.metallicBlue,
    backgroundColor: Palette.paleGreyFour,
  },
});
