import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { DashedLine } from '#/ui/shapes/DashedLine';
import { Palette, Typography } from '#/ui/theme';
import { durationText, type BreakRule, type SalaryScheduleCard } from '../workPattern';

interface WorkDayCardProps {
  card: SalaryScheduleCard;
  breakRule: BreakRule;
  onRemove: () => void;
}

export function WorkDayCard({ card, breakRule: { unitTime, breakTime }, onRemove }: WorkDayCardProps) {
  const stations = [
    { label: '출근', time: card.startTime },
    { label: '휴게시간', time: durationText(card.breakTime) },
    { label: '퇴근', time: card.endTime },
  ];
  return (
    <View style={styles.card}>
      <Text style={styles.title}>{card.title}</Text>
      <View style={styles.stations}>
        <View style={styles.timeline} />
        {stations.map(({ label, time }) => (
          <View key={label} accessible accessibilityLabel={`${label} ${time}`} style={styles.station}>
            <View style={styles.timeBox}>
              <Text style={styles.time}>{time}</Text>
            </View>
            <View style={styles.dot} />
            <Text style={styles.label}>{label}</Text>
          </View>
        ))}
      </View>
      <DashedLine dash={3} color={Palette.cloudyGrey2} />
      <Text style={styles.total}>
        {`일 소정근로시간 : ${durationText(card.realTotalTime)}(사업장 정책상, ${unitTime}시간에 ${breakTime}분 휴식)`}
      </Text>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={`${card.title} 일정 삭제`}
        onPress={onRemove}
        style={styles.remove}
      >
        <View style={styles.removeCircle}>
          <View style={styles.removeDash} />
        </View>
      </TouchableOpacity>
    </View>
  );
}

const boxHeight = 32;
const gap = 6;
const dotSize = 9;

const styles = StyleSheet.create({
  card: { gap: 12, padding: 14, borderWidth: 1, borderColor: Palette.lightPeriwinkle, borderRadius: 4 },
  title: { ...Typography.subtitle2, marginRight: 30, color: Palette.dark },
  stations: { flexDirection: 'row' },
  station: { flex: 1, alignItems: 'center', gap },
  timeBox: {
    minWidth: 72,
    height: boxHeight,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderRadius: 4,
    backgroundColor: Palette.paleGrey,
  },
  time: { ...Typography.subtitle3, color: Palette.deepSkyBlue },
  // From the first dot to the last, each in the middle of its third.
  timeline: {
    position: 'absolute',
    top: boxHeight + gap + (dotSize - 1) / 2,
    left: '16.7%',
    right: '16.7%',
    height: 1,
    backgroundColor: Palette.babyBlue,
  },
  dot: { width: dotSize, height: dotSize, borderRadius: dotSize / 2, backgroundColor: Palette.deepSkyBlue },
  label: { ...Typography.caption1, color: Palette.battleshipGrey },
  total: { ...Typography.caption1, color: Palette.dark },
  remove: { position: 'absolute', top: 0, right: 0, padding: 14 },
  removeCircle: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: Palette.noticeRed,
  },
  removeDash: { width: 10, height: 2, backgroundColor: Palette.white },
});
