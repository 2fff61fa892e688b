/*
 * Shows the days of one month in a grid and reports the one that is tapped. The shown month is the
 * only state that changes: an arrow replaces it, and title, arrow names and grid are all worked
 * out from it. Which days are marked is up to the owner, who passes the markings in by date.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { dateFormat, storeTime } from '#/core/time';
import { CalendarDayComp, type DayMarking } from './CalendarDayComp';
import { calendarDate, monthGrid, type CalendarDate } from './calendarDate';
import { displayedCalendarNames } from './CalendarLocale';
import { DayGrid } from './DayGrid';
import { StepHeader } from './StepHeader';

interface MonthCalendarProps {
  /** By date, "YYYY-MM-DD". */
  markedDates: Readonly<Record<string, DayMarking>>;
  onDayPress: (date: CalendarDate) => void;
}

/**
 * One shared object, so that an unmarked day gets the identical `marking` at each render.
 */
const noMarking: DayMarking = {};

/** One month at a time, from the workplace's current one on, with arrows to its neighbours. */
export function MonthCalendar({ markedDates, onDayPress }: MonthCalendarProps) {
  // Passed as a function, so it runs on the first render only; running it also registers the names
  // for the display language.
  const [names] = useState(displayedCalendarNames);
  const [today] = useState(() => storeTime().format(dateFormat));
  // `today` is a date without a time, which `Date.parse` reads as 00:00 UTC, just what
  // `calendarDate` expects.
  const [{ year, month }, setShown] = useState(() => calendarDate(Date.parse(today)));

  const titleOf = (shown: CalendarDate) => monthTitle(shown, names.strMonthNames);
  // `Date.UTC` carries a month that is out of range into the next or previous year: from December
  // 2026, step 1 asks for month index 12 of 2026 and gets January 2027.
  const neighbour = (step: number) => calendarDate(Date.UTC(year, month - 1 + step, 1));
  return (
    <View>
      <StepHeader
        title={titleOf(neighbour(0))}
        previousTitle={titleOf(neighbour(-1))}
        nextTitle={titleOf(neighbour(1))}
        onStep={(step) => setShown(neighbour(step))}
        style={styles.header}
      />
      <DayGrid
        weekdays={names.strDayNamesShort}
        cells={monthGrid(year, month)}
        keyOf={({ dateString }) => dateString}
        renderCell={(date) =>
          date.month === month && (
            <CalendarDayComp
              date={date}
              marking={markedDates[date.dateString] ?? noMarking}
              state={date.dateString === today ? 'today' : ''}
              onPress={onDayPress}
            />
          )
        }
      />
    </View>
  );
}

/** "2026년 3월" where the language has a word after the year, else "March 2026". */
function monthTitle({ year, month }: CalendarDate, monthNames: readonly string[]): string {
  // An empty text here means that the month comes first and the year stands without a unit.
  const unit = strings.calendarTitleYear;
  const name = monthNames[month - 1] ?? '';
  return unit ? `${year}${unit} ${name}` : `${name} ${year}`;
}

const styles = StyleSheet.create({ header: { height: 44 } });
