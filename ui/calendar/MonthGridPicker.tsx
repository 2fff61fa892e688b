import { useState } from 'react';
import { View } from 'react-native';
import { storeTime, type Dayjs } from '#/core/time';
import { YearSwitcher } from './CalendarYearHeader';
import { MonthTiles } from './MonthTiles';

interface MonthGridPickerProps {
  /** The year and the month (0 to 11) that are chosen; the picker opens on them. */
  startYear: number;
  selectedMonth?: number;
  /** Called with the first instant of the month at the workplace. */
  onPressMonth: (firstInstant: Dayjs) => void;
}

/** Picks one month of any year. */
export function MonthGridPicker({ startYear, selectedMonth, onPressMonth }: MonthGridPickerProps) {
  const [showYear, setShowYear] = useState(startYear);
  return (
    <View>
      <YearSwitcher showYear={showYear} onChangeYear={setShowYear} />
      <MonthTiles
        isHighlighted={(month) => showYear === startYear && month - 1 === selectedMonth}
        onPress={(month) => onPressMonth(storeTime([showYear, month - 1, 1]))}
      />
    </View>
  );
}
