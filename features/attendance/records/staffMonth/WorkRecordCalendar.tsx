/*
 * Shows a month as a grid of coloured squares with weekday names above and a legend below.
 * `calendarCells` turns the list of days into 42 cells, the board cuts them into six weeks, and
 * `DayStatusSquare` draws cells and legend alike, so a colour means the same in both. The leave
 * settings only decide whether the legend names quarter days.
 */
import { StyleSheet, Text, View } from 'react-native';
import { koreanWeekdays } from '#/ui/calendar/koreanWeekdays';
import { Palette, Typography } from '#/ui/theme';
import type { AnnualLeaveInfo } from './annualLeave';
import { calendarCells, type CalendarCell } from './calendarCells';
import { DayStatusSquare, nameOfStatus } from './DayStatusSquare';
import { DayWorkStatus } from './dayWorkStatus';
import type { WorkRecordDay } from './workRecordDays';

/** The longest names stand in the first two. */
const legendColumns = ['29%', '29%', '26%', '16%'] as const;

/**
 * Eight entries wrap into two lines of four, whose widths add up to exactly 100%. A column gap
 * would push the fourth entry onto the next line. Where quarter days are not in use their entry
 * stays as an empty box, which keeps `off` in the last column.
 */
function DayStatusLegend({ isHalfAndHalfWork }: { isHalfAndHalfWork: boolean }) {
  const { worked, scheduled, overtime, absent, annualLeave, halfDay, quarterDay, off } = DayWorkStatus;
  return (
    <View style={styles.legend}>
      {[worked, scheduled, overtime, absent, annualLeave, halfDay, quarterDay, off].map((status, place) => (
        <View key={status} style={[styles.legendEntry, { width: legendColumns[place % legendColumns.length] }]}>
          {(status !== quarterDay || isHalfAndHalfWork) && (
            <>
              <DayStatusSquare status={status} size={12} />
              <Text style={styles.caption}>{nameOfStatus(status)}</Text>
            </>
          )}
        </View>
      ))}
    </View>
  );
}

interface DayStatusBoardProps {
  recordList: readonly CalendarCell[];
  /**
   * Has to begin with Sunday, as the cells do.
   */
  topColumnList: readonly string[];
  isHalfAndHalfWork: boolean;
}

function DayStatusBoard({ recordList, topColumnList, isHalfAndHalfWork }: DayStatusBoardProps) {
  // Each number is the index of a week's first cell. A day number is unique within seven days in a
  // row but not in the whole grid, where 28 can stand for two months, so it is a key only inside
  // its week. Fillers are hidden from screen readers because they belong to no day of the period.
  return (
    <View style={styles.board}>
      <View style={styles.week}>
        {topColumnList.map((weekday) => (
          <Text key={weekday} style={[styles.caption, styles.weekday]}>
            {weekday}
          </Text>
        ))}
      </View>
      {[0, 7, 14, 21, 28, 35].map((sunday) => (
        <View key={sunday} style={styles.week}>
          {recordList.slice(sunday, sunday + 7).map(({ number, status }) => (
            <View
              key={number}
              accessible
              accessibilityRole="image"
              accessibilityLabel={`${number}일 ${nameOfStatus(status)}`}
              aria-hidden={status === DayWorkStatus.filler}
            >
              <DayStatusSquare status={status} size={30} number={number} />
            </View>
          ))}
        </View>
      ))}
      <DayStatusLegend isHalfAndHalfWork={isHalfAndHalfWork} />
    </View>
  );
}

interface WorkRecordCalendarProps {
  listData: readonly WorkRecordDay[];
  annualLeaveInfo: AnnualLeaveInfo | undefined;
}

/** The month at a glance, each day in the colours of its status. */
export function WorkRecordCalendar({ listData, annualLeaveInfo }: WorkRecordCalendarProps) {
  // While the leave info is not loaded, the quarter day is left out of the legend.
  return (
    <DayStatusBoard
      recordList={calendarCells(listData)}
      topColumnList={koreanWeekdays}
      isHalfAndHalfWork={annualLeaveInfo?.use_type === 1}
    />
  );
}

const styles = StyleSheet.create({
  board: { padding: 16, gap: 8 },
  week: { flexDirection: 'row', justifyContent: 'space-around' },
  caption: { ...Typography.caption1, color: Palette.metallicBlue },
  weekday: { width: 30, textAlign: 'center' },
  legend: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 6, marginTop: 8 },
  legendEntry: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
