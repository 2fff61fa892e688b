/*
 * Draws a month as a grid of weekday names and six rows of days, with dots for the schedules and a
 * red frame for abnormal work records. It keeps no state: the cells and the selected key come from
 * the owner, and a pressed cell is handed back whole.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { textOf } from '#/core/serverValues';
import { koreanWeekdays } from '#/ui/calendar/koreanWeekdays';
import { Palette, Typography } from '#/ui/theme';
import type { CalendarDayCell } from './monthGrid';

/**
 * Six rows, since a month of 31 days that begins on the last day of a week reaches into a sixth.
 */
const weeks = [0, 1, 2, 3, 4, 5];
/**
 * Each dot takes 6 points with its margins, so five of them need 30 of the square's 40.
 */
const mostDots = 5;

interface ScheduleCalendarViewProps {
  cells: readonly CalendarDayCell[];
  /**
   * Without a key no day is drawn as selected.
   */
  selectedKey?: number;
  onPressCell: (cell: CalendarDayCell) => void;
}

export function ScheduleCalendarView({ cells, selectedKey, onPressCell }: ScheduleCalendarViewProps) {
  // Row 2 takes the cells 14 to 20. The cells must therefore be in order and begin on the weekday
  // that `koreanWeekdays` names first, or the days stand under wrong names.
  return (
    <View style={styles.grid}>
      <View style={styles.week}>
        {koreanWeekdays.map((name) => (
          <Text key={name} style={styles.weekday}>
            {name}
          </Text>
        ))}
      </View>
      {weeks.map((week) => (
        <View key={week} style={styles.week}>
          {cells.slice(week * 7, week * 7 + 7).map((cell) => (
            <Day key={cell.dateKey} cell={cell} isSelected={cell.dateKey === selectedKey} onPress={onPressCell} />
          ))}
        </View>
      ))}
    </View>
  );
}

interface DayProps {
  cell: CalendarDayCell;
  isSelected: boolean;
  onPress: (cell: CalendarDayCell) => void;
}

function Day({ cell, isSelected, onPress }: DayProps) {
  const { yyyymmdd, date, schedule_list, abnormal_roll_flag: isAbnormal } = cell;
  // The label is made from the cell: '20240321' gives '03', which `Number` turns into 3, so it
  // reads '3월 21일'. On the selected day the black square replaces dots and frame, but the label
  // still tells of an abnormal record.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={`${Number(yyyymmdd.slice(4, 6))}월 ${date}일${isAbnormal ? ', 비정상 근무기록' : ''}`}
      onPress={() => onPress(cell)}
      style={styles.column}
    >
      <View style={[styles.square, isSelected && styles.selected]}>
        {isAbnormal && !isSelected && <View style={styles.abnormalFrame} />}
        <Text style={[styles.date, isSelected && styles.selectedDate]}>{date}</Text>
        {!isSelected && (
          <View style={styles.dots}>
            {schedule_list.slice(0, mostDots).map(({ color }, place) => (
              <View key={place} style={[styles.dot, { backgroundColor: textOf(color) || Palette.gray3 }]} />
            ))}
          </View>
        )}
      </View>
    </TouchableOpacity>
  );
}

/**
 * Frame and dots are positioned absolutely, so the date stays in the middle of its square with or
 * without them.
 */
const styles = StyleSheet.create({
  grid: { paddingHorizontal: 10 },
  week: { flexDirection: 'row' },
  weekday: { ...Typography['font-13'], flex: 1, paddingVertical: 6, textAlign: 'center', color: Palette.gray6 },
  column: { flex: 1, alignItems: 'center', paddingVertical: 6 },
  square: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  selected: { backgroundColor: Palette.black },
  abnormalFrame: { position: 'absolute', inset: 0, borderWidth: 2, borderColor: Palette.noticeRed },
  date: { ...Typography['font-14'], color: Palette.black },
  selectedDate: { color: Palette.white },
  dots: { position: 'absolute', bottom: 5, flexDirection: 'row' },
  dot: { width: 4, height: 4, margin: 1, borderRadius: 2 },
});
