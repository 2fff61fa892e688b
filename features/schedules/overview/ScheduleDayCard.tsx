/** A group's card, in three parts: a shift can have hundreds of people, and the list draws only those in sight. */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { ScheduleDayGroup, ScheduleDayMember } from '#/api/clients/schedules';
import { textOf } from '#/core/serverValues';
import { Portrait } from '#/ui/profileImage/Portrait';
import { Palette, Typography } from '#/ui/theme';
import { groupHours, headCount, isScheduleGroup, memberLines } from './dayCards';

/**
 * The list draws this part as a section's header. Where a group has no colour the bar turns white
 * like the card behind it, so it can't be seen but still takes its 6 points, and all titles start
 * at the same distance from the edge.
 */
export function ScheduleDayCardTop({ group }: { group: ScheduleDayGroup }) {
  // Decides two things together: the hours line, and the fixed height of 50 for the bar. In other
  // groups the bar only stretches to the height of its row, and `groupHours` isn't called for
  // them.
  const isSchedule = isScheduleGroup(group);
  return (
    <View style={[styles.card, styles.top]}>
      <View
        style={[styles.bar, isSchedule && styles.tallBar, { backgroundColor: textOf(group.color) || Palette.white }]}
      />
      <View style={styles.texts}>
        <Text accessibilityRole="header" style={styles.title}>
          {textOf(group.tabs_name)}
        </Text>
        {isSchedule && <Text style={styles.hours}>{groupHours(group)}</Text>}
      </View>
      <Text style={styles.count}>{headCount(group)}</Text>
    </View>
  );
}

interface MemberProps {
  member: ScheduleDayMember;
  group: ScheduleDayGroup;
  /**
   * The instant that `memberLines` judges by. The screen passes the time of the load instead of
   * the running clock, so the rows of one load are all measured by the same moment, however late a
   * row scrolls into sight.
   */
  now: number;
  onPress: (member: ScheduleDayMember) => void;
}

/**
 * The middle part, one for each person. It has neither round corners nor an outer vertical margin,
 * so that the rows join the top and the end without a seam.
 */
export function ScheduleDayCardMember({ member, group, now, onPress }: MemberProps) {
  // `times`, `hasNoRecord` and `badge` are drawn independently of each other. Start and end carry
  // a colour each, so one of the two can stand out alone.
  const { name, times, hasNoRecord, badge } = memberLines(member, group, now);
  return (
    <View style={styles.card}>
      <TouchableOpacity accessibilityRole="button" onPress={() => onPress(member)} style={styles.member}>
        <Portrait source={{ uri: textOf(member.profile_img) }} widthStyle={42} heightStyle={42} />
        <View style={styles.texts}>
          <Text style={styles.name}>{name}</Text>
          {times && (
            <Text style={styles.times}>
              <Text style={{ color: times.start.color }}>{times.start.text}</Text>
              {' - '}
              <Text style={{ color: times.end.color }}>{times.end.text}</Text>
            </Text>
          )}
          {hasNoRecord && <Text style={styles.noRecord}>근무기록 없음</Text>}
        </View>
        {badge && (
          <View style={styles.badge}>
            <Text style={styles.badgeText}>{badge}</Text>
          </View>
        )}
      </TouchableOpacity>
    </View>
  );
}

/**
 * Closes the card as the section's footer. It is drawn for a group without members too, where it
 * follows directly on the top.
 */
export function ScheduleDayCardEnd() {
  return <View style={[styles.card, styles.end]} />;
}

/**
 * Used for the upper corners of the top, the lower corners of the end and the height of the end,
 * which is thus just tall enough for its curve.
 */
const radius = 8;

/**
 * All three parts take `card`. Its side margin and background have to stay common to them, or the
 * pieces no longer look like one card. The distance to the next card comes from `end` alone.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 16, paddingHorizontal: 14, backgroundColor: Palette.white },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingTop: 14,
    paddingBottom: 8,
    borderTopLeftRadius: radius,
    borderTopRightRadius: radius,
  },
  end: { height: radius, marginBottom: 12, borderBottomLeftRadius: radius, borderBottomRightRadius: radius },
  bar: { width: 6, alignSelf: 'stretch' },
  tallBar: { height: 50 },
  texts: { flex: 1, gap: 2 },
  title: { ...Typography['font-14-600'], color: Palette.black },
  hours: { ...Typography['font-20-bold'], color: Palette.black },
  count: { ...Typography['font-14'], color: Palette.gray6 },
  member: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  name: { ...Typography['font-15'], color: Palette.black },
  times: { ...Typography['font-13'], color: Palette.black },
  noRecord: { ...Typography['font-13'], color: Palette.gray6 },
  badge: { paddingHorizontal: 6, paddingVertical: 3, borderRadius: 3, backgroundColor: Palette.noticeRed },
  badgeText: { ...Typography['font-11-bold'], color: Palette.white },
});
