/*
 * Joins the month tiles and a year header to the selection by months. The shown year and the
 * selection are separate states, so turning the year keeps the choice, and a range may start in
 * one year and end in another.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { firstYearShown } from './calendarDate';
import { YearSwitcher } from './CalendarYearHeader';
import { MonthTiles } from './MonthTiles';
import { useRangeSelection, type RangePickerProps } from './useRangeSelection';

/** Picks a range by whole months. One tap is a range already. */
export function MonthlyCalendar(picker: RangePickerProps) {
  const [showYear, setShowYear] = useState(() => firstYearShown(picker.startTimestamp));
  const { markedDays, selectDay } = useRangeSelection('month', picker);
  // Highlighting compares plain numbers, so this must be 00:00 UTC of the first, as the marked
  // months are.
  const firstDayOf = (month: number) => Date.UTC(showYear, month - 1, 1);
  return (
    <View>
      <YearSwitcher showYear={showYear} onChangeYear={setShowYear} />
      <MonthTiles
        isHighlighted={(month) => markedDays.includes(firstDayOf(month))}
        onPress={(month) => selectDay(firstDayOf(month))}
      />
    </View>
  );
}
