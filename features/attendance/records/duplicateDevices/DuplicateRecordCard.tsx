/*
 * Shows one record made with a shared phone: the person and the day on top, the clock-in and the
 * clock-out in two columns below. Each column names the phone used, or says that a manager entered
 * the time. The whole card is one button, and what a press does is left to the caller.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { DuplicateRecord } from '#/api/clients/workRecords';
import { YYYY_MM_DD_ddd } from '#/core/configuration';
import { textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { storeTime } from '#/core/time';
import { Portrait } from '#/ui/profileImage/Portrait';
import { Palette, Typography } from '#/ui/theme';
import { RowArrow } from '../../RowArrow';
import { clockText, isNormal } from '../recordTimes';

/**
 * `time` is finished text, since only the card knows which words replace a missing time.
 */
interface ClockingProps {
  label: string;
  time: string;
  isByManager: boolean;
  deviceModel: string;
}

/** A clock-in or a clock-out, and the phone it came from, which is the point to check. */
function Clocking({ label, time, isByManager, deviceModel }: ClockingProps) {
  // A phone's model is shown in red because it is what has to be compared. A time set by a manager
  // came from no phone, so it gets a plain note instead.
  return (
    <View style={styles.clocking}>
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.time}>{time}</Text>
      <Text style={[styles.origin, !isByManager && styles.suspect]}>
        {isByManager ? strings.editedByManager : textOf(deviceModel)}
      </Text>
    </View>
  );
}

export function DuplicateRecordCard({ info, onPress }: { info: DuplicateRecord; onPress: () => void }) {
  const { start_time_e: start, end_time_e: end } = info;
  // The day is that of the clock-in, or of the clock-out when there is no clock-in. With neither,
  // the date is left blank.
  const day = start || end;
  // A missing clock-out can mean two things: with a normal status the person is still working,
  // otherwise the clock-out was missed. A clock-in at 09:00 with no end and a normal status thus
  // reads as working. A missing clock-in has no such second meaning and is shown as unchecked
  // whatever the status.
  const withoutEnd = isNormal(info.status) ? strings.working : strings.unchecked;
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.card}>
      <View style={styles.content}>
        <View style={styles.line}>
          <Portrait source={{ uri: textOf(info.profile_img) }} widthStyle={24} heightStyle={24} />
          <Text numberOfLines={1} style={styles.name}>
            {textOf(info.username)}
          </Text>
          <Text style={styles.label}>{day ? storeTime(day).format(YYYY_MM_DD_ddd) : ''}</Text>
        </View>
        <View style={styles.columns}>
          <Clocking
            label={strings.checkIn}
            time={start ? clockText(start) : strings.unchecked}
            isByManager={info.is_owner_made_start}
            deviceModel={info.start_device_model}
          />
          <Clocking
            label={strings.checkOut}
            time={end ? clockText(end) : withoutEnd}
            isByManager={info.is_owner_made_end}
            deviceModel={info.end_device_model}
          />
        </View>
      </View>
      <RowArrow />
    </TouchableOpacity>
  );
}

/**
 * The left padding of 32 in `columns` is the portrait's width of 24 plus the gap of 8 in `line`,
 * so the columns start right below the name. Changing one of these means changing the others.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 14,
    borderBottomWidth: 1,
    borderBottomColor: Palette.lightPeriwinkle,
  },
  content: { flex: 1, gap: 10 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { ...Typography['font-15-500'], flexShrink: 1, color: Palette.midnight },
  columns: { flexDirection: 'row', paddingLeft: 32 },
  clocking: { flex: 1 },
  label: { ...Typography.caption1, color: Palette.metallicBlue },
  time: { ...Typography.subtitle2, color: Palette.midnight },
  origin: { ...Typography.caption1, color: Palette.midnight },
  suspect: { color: Palette.noticeRed },
});
