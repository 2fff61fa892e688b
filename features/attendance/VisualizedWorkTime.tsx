import { StyleSheet, Text, View } from 'react-native';
import { Palette, Typography } from '#/ui/theme';
import { clockText, type RecordTime } from './records/recordTimes';

interface VisualizedWorkTimeProps {
  rollsStartTime: RecordTime;
  rollsEndTime: RecordTime;
  /** "normal" or "abnormal". */
  rollsStatus: string;
}

/** The clock-in above the clock-out. A time that was missed is red, and the end of work that still goes on is blue. */
export function VisualizedWorkTime({ rollsStartTime, rollsEndTime, rollsStatus }: VisualizedWorkTimeProps) {
  const isAtWork = rollsStatus === 'normal' && Boolean(rollsStartTime) && !rollsEndTime;
  const line = (time: RecordTime, isOpen = false) => (
    <Text style={[styles.time, !time && rollsStatus === 'abnormal' && styles.missed, isOpen && styles.open]}>
      {time ? clockText(time) : '--:--'}
    </Text>
  );
  return (
    <View style={styles.times}>
      {line(rollsStartTime)}
      {line(rollsEndTime, isAtWork)}
    </View>
  );
}

const styles = StyleSheet.create({
  times: { minWidth: 48, alignItems: 'center' },
  time: { ...Typography.body2, color: Palette.metallicBlue },
  missed: { color: Palette.noticeRed },
  open: { color: Palette.deepSkyBlue },
});
