/*
 * Draws one day as a card, with the date on the left and its rows on the right. Rows in `inactive`
 * can be pressed and show records; those in `active` are plain lines for an empty day to come.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Palette, Typography } from '#/ui/theme';
import type { PressedRecord, WorkRecordDay } from './workRecordDays';
import { FutureScheduleRow, WorkRecordRowView } from './WorkRecordRowView';

interface WorkRecordDayCardProps {
  item: WorkRecordDay;
  isScheduleManagementOff: boolean;
  /** `time` is when the row's schedule begins, or else its day. */
  onPressRoll: (records: readonly PressedRecord[], time: number) => void;
}

/** The Korean ending fits no other language's names. */
const weekdayText = (day: string) => (/^[가-힣]$/.test(day) ? `${day}요일` : day);

export function WorkRecordDayCard({ item, isScheduleManagementOff, onPressRoll }: WorkRecordDayCardProps) {
  // A day may carry just one of the two lists, so the other falls back to an empty one.
  const { inactive = [], active = [] } = item.schedules;
  // A weekday of one Hangul syllable gets its ending: 월 becomes 월요일. Each row also receives the
  // whole `inactive` list, since an overlap shows only against the other rows of the day. A row
  // without a schedule is pressed with `dateKey`, the midnight that begins its day.
  return (
    <View style={styles.card}>
      <View style={styles.date}>
        <Text style={styles.dayOfMonth}>{item.date}</Text>
        <Text style={styles.weekday}>{weekdayText(item.day)}</Text>
      </View>
      <View style={styles.rows}>
        {inactive.map((row, place) => (
          <WorkRecordRowView
            key={place}
            row={row}
            voListArr={inactive}
            isScheduleManagementOff={isScheduleManagementOff}
            onPress={(records) => onPressRoll(records, row.schedule_start_time ?? item.dateKey)}
          />
        ))}
        {active.map((row, place) => (
          <FutureScheduleRow key={place} row={row} hasChevron={!isScheduleManagementOff} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { minHeight: 68, flexDirection: 'row', borderRadius: 6, backgroundColor: Palette.white },
  date: { minWidth: 64, alignItems: 'center', paddingVertical: 13 },
  dayOfMonth: { ...Typography.subtitle1, color: Palette.midnight },
  weekday: { ...Typography.caption1, color: Palette.metallicBlue },
  rows: { flex: 1 },
});
