/*
 * Draws the days 1 to 31 in a grid of seven columns, without weekdays because it stands for no
 * particular month. It keeps no state: the marks come from the choice, and a press only reports
 * its day to the caller, which passes a new choice back. The sizes are worked out once from the
 * portrait width of the screen.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { DEVICE_SCREEN } from '#/ui/deviceSize';
import { Palette, Typography } from '#/ui/theme';
import { dayOrdinal } from '../policyTexts';
import { lastChoosableDay, type PayChoice } from './payChoice';

const width = DEVICE_SCREEN.PORTRAIT.width - 34;
/**
 * Rounded down so that seven cells fit into the width. A portrait width of 375 leaves 341, which
 * gives cells 48 wide and 64 high with circles of 34.
 */
const cellWidth = Math.floor(width / 7);
const cellHeight = Math.floor(1.35 * cellWidth);
const circle = Math.floor(0.72 * cellWidth);
/**
 * Days past lastChoosableDay are drawn as well, but disabled.
 */
const days = Array.from({ length: 31 }, (_, index) => index + 1);

interface PolicyDayCalendarProps {
  choice: PayChoice;
  onPressDay: (day: number) => void;
}

/** The days of any month. The cell before the 1st names the month of a period that starts there. */
export function PolicyDayCalendar({ choice, onPressDay }: PolicyDayCalendarProps) {
  const { payDate, payrollPeriod, payrollTimeTense } = choice;
  // While no month side is chosen, payrollTimeTense is null and the first cell stays empty. It
  // still takes its place, which puts the 1st in the second column.
  const months = { prev: strings.previousMonthShort, curr: strings.currentMonthShort };
  return (
    <View style={styles.calendar}>
      <View style={styles.cell}>
        <Text style={styles.month}>{payrollTimeTense && months[payrollTimeTense]}</Text>
      </View>
      {days.map((day) => (
        <PolicyDayCell
          key={day}
          day={day}
          isPayDay={day === payDate}
          isStart={day === payrollPeriod}
          onPress={() => onPressDay(day)}
        />
      ))}
    </View>
  );
}

/**
 * Both flags can be true at once, since a period may start on the pay day, as with 25 and 25.
 */
interface PolicyDayCellProps {
  day: number;
  isPayDay: boolean;
  isStart: boolean;
  onPress: () => void;
}

function PolicyDayCell({ day, isPayDay, isStart, onPress }: PolicyDayCellProps) {
  // 28 can still be pressed, 29 can't.
  const disabled = day > lastChoosableDay;
  // The filter drops the false entries. The same words serve the spoken label and the visible
  // caption, where a day with both roles gets two lines.
  const captions = [isPayDay && strings.payDay, isStart && strings.startDate].filter(Boolean);
  // Later styles win: on a day with both roles the text keeps the bold of the start but takes the
  // white of the pay day, which it needs on the filled circle.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={[dayOrdinal(day), ...captions].join(', ')}
      disabled={disabled}
      onPress={onPress}
      style={styles.cell}
    >
      <View style={[styles.circle, isStart && styles.ring, isPayDay && styles.filled]}>
        <Text style={[styles.day, disabled && styles.closedDay, isStart && styles.startDay, isPayDay && styles.payDay]}>
          {day}
        </Text>
      </View>
      {captions.length > 0 && <Text style={styles.caption}>{captions.join('\n')}</Text>}
    </Pressable>
  );
}

/**
 * The calendar is exactly seven cells wide, so the row wraps after the seventh. The caption is
 * positioned absolutely and doesn't push the circle, and without pointer events it can't take
 * presses from the neighbouring cells it reaches into.
 */
const styles = StyleSheet.create({
  calendar: { width: 7 * cellWidth, alignSelf: 'center', flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: cellWidth, height: cellHeight, alignItems: 'center', justifyContent: 'center' },
  month: { ...Typography['font-14'], textAlign: 'center', color: Palette.themeColor },
  circle: { width: circle, height: circle, borderRadius: circle / 2, alignItems: 'center', justifyContent: 'center' },
  ring: { borderWidth: 1.9, borderColor: Palette.themeColor },
  filled: { backgroundColor: Palette.themeColor },
  day: { ...Typography['font-16'], color: '#2e3d4d' },
  closedDay: { color: '#dadada' },
  startDay: { fontWeight: 'bold', color: Palette.themeColor },
  payDay: { color: Palette.white },
  caption: {
    ...Typography['font-11'],
    position: 'absolute',
    top: 0.77 * cellHeight,
    // Wider than the cell, for the longer words of other languages.
    left: -10,
    right: -10,
    lineHeight: 14,
    textAlign: 'center',
    color: Palette.themeColor,
    pointerEvents: 'none',
  },
});
