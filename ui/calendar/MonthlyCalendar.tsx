import { useState } from 'react';
import { View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { firstYearShown } from './calendarDate';
import { CalendarYearHeader } from './CalendarYearHeader';
import { MonthTiles } from './MonthTiles';
import { useRangeSelection, type RangePickerProps } from './useRangeSelection';

/** Picks a range by whole months. One tap is a range already. */
export function MonthlyCalendar(picker: RangePickerProps) {
  const [showYear, setShowYear] = useState(() => firstYearShown(picker.startTimestamp));
  const { markedDays, selectDay } = useRangeSelection('month', picker);
  const firstDayOf = (month: number) => Date.UTC(showYear, month - 1, 1);
  return (
    <View>
      <CalendarYearHeader
        showYear={showYear}
        unit={strings.calendarTitleYear}
        onChangeYear={(isPrevious) => setShowYear(showYear + (isPrevious ? -1 : 1))}
      />
      <MonthTiles
        isHighlighted={(month) => markedDays.includes(firstDayOf(month))}
        onPress={(month) => selectDay(firstDayOf(month))}
      />
    </View>
  );
}
