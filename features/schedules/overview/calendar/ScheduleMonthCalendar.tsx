/*
 * Draws one month of schedules as a header above a grid of day cells, with its state held by
 * useMonthCalendar. goScheduleEdit is split off and goes straight to the header, while the other
 * props feed the hook. A choice in the header or a press on a cell goes back to the hook, which
 * returns new cells. Those are undefined just when a load failed and left no value, and then a
 * retry takes the grid's place.
 */
import { StyleSheet, View } from 'react-native';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { Palette } from '#/ui/theme';
import { ScheduleCalendarHeader } from './ScheduleCalendarHeader';
import { ScheduleCalendarView } from './ScheduleCalendarView';
import { useMonthCalendar, type MonthCalendarProps } from './useMonthCalendar';

/** A month with a dot for each of a day's schedules. */
export function ScheduleMonthCalendar({
  goScheduleEdit,
  ...props
}: MonthCalendarProps & { goScheduleEdit: () => void }) {
  const { month, cells, selectedKey, chooseDay, showMonth, showToday, reload } = useMonthCalendar(props);
  return (
    <View style={styles.calendar}>
      <ScheduleCalendarHeader
        month={month}
        onApply={showMonth}
        onPressToday={showToday}
        goScheduleEdit={goScheduleEdit}
      />
      {cells ? (
        <ScheduleCalendarView cells={cells} selectedKey={selectedKey} onPressCell={chooseDay} />
      ) : (
        <LoadFailed onRetry={reload} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ calendar: { paddingBottom: 6, backgroundColor: Palette.white } });
