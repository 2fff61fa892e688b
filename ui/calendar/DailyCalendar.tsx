/*
 * Joins the selection of days to the month calendar: a tapped date goes to `selectDay` as its UTC
 * midnight, and the days that come back are turned into markings by date.
 */
import type { DayMarking } from './CalendarDayComp';
import { textOfDay } from './calendarDate';
import { MonthCalendar } from './MonthCalendar';
import { useRangeSelection, type RangePickerProps } from './useRangeSelection';

/** Picks a range by days, two at least. */
export function DailyCalendar(picker: RangePickerProps) {
  const { markedDays, selectDay } = useRangeSelection('day', picker);
  return <MonthCalendar markedDates={markingsOf(markedDays)} onDayPress={({ timestamp }) => selectDay(timestamp)} />;
}

const rangeColour = '#ddf3fd';

function markingsOf(days: readonly number[]): Record<string, DayMarking> {
  // Without days both ends are undefined and the result is an empty record. From 3 to 10 May there
  // are eight entries, the first with `startingDay` and the last with `endingDay` true.
  const [first, last] = [days[0], days.at(-1)];
  if (days.length === 1) return { [textOfDay(days[0]!)]: { selected: true } };
  return Object.fromEntries(
    days.map((day) => [
      textOfDay(day),
      { startingDay: day === first, endingDay: day === last, color: rangeColour } satisfies DayMarking,
    ]),
  );
}
