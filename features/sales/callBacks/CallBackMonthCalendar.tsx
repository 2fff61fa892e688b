/*
 * Draws one month as a fixed grid of six weeks and hands a newly chosen range to the caller. The
 * days come in through listData, gridCells fills them up to 42 cells, and DayCell paints each by
 * its status. No state is kept here: the range bar and the cells are both given the props, so the
 * grid changes only once the caller passes other days.
 */
import { StyleSheet, Text, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import type { Dayjs } from '#/core/time';
import { PeriodMonthPicker as MonthRangeSelector } from '#/ui/calendar/PeriodMonthPicker';
import { fontFamily, Palette } from '#/ui/theme';
import { DAY_STATUS, gridCells, type CallBackDay } from './callBackDays';

interface CallBackMonthCalendarProps {
  listData: CallBackDay[];
  startTimeStamp: Dayjs;
  endTimeStamp: Dayjs;
  onPressChangeSelectedDate: (start: Dayjs, end: Dayjs) => void;
}

/**
 * Sunday has to stay first: gridCells puts a Sunday in cell 0, and these names are matched to the
 * columns by position alone.
 */
const weekdays = [
  'calendarSunday',
  'calendarMonday',
  'calendarTuesday',
  'calendarWednesday',
  'calendarThursday',
  'calendarFriday',
  'calendarSaturday',
] as const;

/** A month in which the days with call-backs are blue, under the bar that chooses it. */
export function CallBackMonthCalendar({
  listData,
  startTimeStamp,
  endTimeStamp,
  onPressChangeSelectedDate,
}: CallBackMonthCalendarProps) {
  const cells = gridCells(listData);
  // Week 2 slices from 14 to 21 and so holds cells 14 to 20. Six rows use up the 42 cells that
  // gridCells returns even for an empty list.
  const weeks = [0, 1, 2, 3, 4, 5].map((week) => cells.slice(week * 7, week * 7 + 7));
  return (
    <View style={styles.block}>
      <MonthRangeSelector startDate={startTimeStamp} endDate={endTimeStamp} onApply={onPressChangeSelectedDate} />
      <View style={styles.grid}>
        <View style={styles.week}>
          {weekdays.map((weekday) => (
            <Text key={weekday} style={styles.weekday}>
              {strings[weekday]}
            </Text>
          ))}
        </View>
        {weeks.map((days, week) => (
          <View key={week} style={styles.week}>
            {days.map((day) => (
              <DayCell key={day.yyyymmdd} {...day} />
            ))}
          </View>
        ))}
        <View style={styles.legend}>
          <View style={[styles.sample, styles.marked]} />
          <Text style={styles.legendText}>{strings.callBack}</Text>
        </View>
      </View>
    </View>
  );
}

/**
 * Has an entry for each value of DAY_STATUS, because DayCell looks its colour up without a
 * fallback.
 */
const numberColors = {
  [DAY_STATUS.FREE]: Palette.brownGreyFive,
  [DAY_STATUS.CALL_BACK]: Palette.black,
  [DAY_STATUS.OTHER_MONTH]: '#bfbfbf',
};

function DayCell({ date, status }: CallBackDay) {
  // The blue ground says nothing to a screen reader, so a marked day is read as its number
  // followed by the call-back text. Other days are read by their visible number.
  const isMarked = status === DAY_STATUS.CALL_BACK;
  return (
    <View style={[styles.cell, isMarked && styles.marked]}>
      <Text
        accessibilityLabel={isMarked ? `${date} ${strings.callBack}` : undefined}
        style={[styles.number, { color: numberColors[status] }]}
      >
        {date}
      </Text>
    </View>
  );
}

/**
 * Weekday names and cells share the width of 30. Each row spreads its seven children by itself, so
 * different widths would move the names off their columns.
 */
const styles = StyleSheet.create({
  block: { marginBottom: 24 },
  grid: { gap: 8, padding: 14, borderWidth: 1, borderTopWidth: 0, borderColor: Palette.lightPeriwinkle },
  week: { flexDirection: 'row', justifyContent: 'space-around' },
  weekday: { width: 30, textAlign: 'center', fontFamily, fontSize: 12, color: Palette.dark },
  cell: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Palette.veryLightThree,
  },
  marked: { backgroundColor: Palette.deepSkyBlue },
  number: { fontFamily, fontSize: 13 },
  legend: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 6,
    marginTop: 6,
    marginRight: 8,
  },
  sample: { width: 10, height: 10 },
  legendText: { fontFamily, fontSize: 12, color: Palette.dark },
});
