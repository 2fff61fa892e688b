/*
 * Draws one day as a pressable cell in layers: two half-width fillers at the back, a round label
 * with the number on top. Neighbouring cells join their fillers into one band, which begins and
 * stops in the middle of the end days. The marking decides fillers and disc, while `state` affects
 * the number and what screen readers hear.
 */
import { Platform, Pressable, StyleSheet, Text, View } from 'react-native';
import { dayjs } from '#/core/time';
import { fontFamily, fontWeight, Palette } from '#/ui/theme';
import type { CalendarDate } from './calendarDate';
import { chosenState } from '#/ui/buttons/chosenState';

export interface DayMarking {
  /** A lone chosen day. */
  selected?: boolean;
  /**
   * Keeps the left half of the cell clear, as `endingDay` does for the right half.
   */
  startingDay?: boolean;
  endingDay?: boolean;
  /** The fill of the range. */
  color?: string;
}

interface CalendarDayCompProps {
  date: CalendarDate;
  marking: DayMarking;
  state?: 'today' | '';
  onPress: (date: CalendarDate) => void;
}

/** One day of the month calendar, with its part of the range. */
export function CalendarDayComp({ date, marking, state, onPress }: CalendarDayCompProps) {
  // Without a colour the fillers stay clear, so an empty marking gives a plain day.
  const { selected = false, startingDay = false, endingDay = false, color } = marking;
  // These days get the bordered disc; a day inside the range has just the colour.
  const isEnd = selected || startingDay || endingDay;
  const isToday = state === 'today';
  // For a range from the 5th to the 7th, the 5th fills its right half, the 6th both and the 7th
  // its left. The spoken date is formatted in UTC, so the device's time zone cannot shift it to a
  // neighbouring day.
  return (
    <Pressable
      style={styles.day}
      accessibilityRole="button"
      accessibilityLabel={dayjs.utc(date.timestamp).format('LL')}
      {...chosenState(isEnd || color !== undefined)}
      aria-current={isToday ? 'date' : undefined}
      onPress={() => onPress(date)}
    >
      <View style={styles.fillers}>
        <View style={[styles.filler, !startingDay && { backgroundColor: color }]} />
        <View style={[styles.filler, !endingDay && { backgroundColor: color }]} />
      </View>
      <View style={[styles.label, isEnd ? styles.disc : { backgroundColor: color }]}>
        <Text style={[styles.number, isEnd && !isToday && styles.numberInDisc, isToday && styles.today]}>
          {date.day}
        </Text>
      </View>
    </Pressable>
  );
}

/**
 * Shared by cell, fillers and label, so the band is as high as the disc; half of it as radius
 * makes the label a circle.
 */
const size = 32;
const top = Platform.OS === 'android' ? 4 : 6;

const styles = StyleSheet.create({
  day: { height: size, marginVertical: 2, alignItems: 'center' },
  fillers: { ...StyleSheet.absoluteFill, flexDirection: 'row' },
  filler: { flex: 1, height: size },
  label: { width: size, height: size, borderRadius: size / 2, alignItems: 'center' },
  disc: { backgroundColor: Palette.white, borderWidth: 1, borderColor: Palette.deepSkyBlue },
  number: { marginTop: top, fontFamily, fontSize: 16, fontWeight: fontWeight('300'), color: '#2d4150' },
  // Makes room for the border of the disc.
  numberInDisc: { marginTop: top - 1 },
  today: { color: Palette.deepSkyBlue, fontWeight: fontWeight('500') },
});
