import { Fragment, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { fontFamily, Palette } from '#/ui/theme';
import { daysInWeek } from './calendarDate';

interface DayGridProps<Cell> {
  /** Day after day; a row takes seven. */
  cells: readonly Cell[];
  keyOf: (cell: Cell) => string | number;
  renderCell: (cell: Cell) => ReactNode;
  /** Sunday first; without names there is no such row. */
  weekdays?: readonly string[];
}

/** The days of a month in rows of a week, under the names of the weekdays. What a day looks like is the owner's. */
export function DayGrid<Cell>({ cells, keyOf, renderCell, weekdays }: DayGridProps<Cell>) {
  const weeks = Array.from({ length: Math.ceil(cells.length / daysInWeek) }, (_, week) =>
    cells.slice(week * daysInWeek, (week + 1) * daysInWeek),
  );
  return (
    <View>
      {weekdays && (
        <View style={styles.week}>
          {weekdays.map((name) => (
            <Text key={name} style={styles.weekday} numberOfLines={1}>
              {name}
            </Text>
          ))}
        </View>
      )}
      {weeks.map((week, row) => (
        <View key={row} style={styles.week}>
          {Array.from({ length: daysInWeek }, (_, column) => {
            const cell = week[column];
            return (
              <View key={cell === undefined ? column : keyOf(cell)} style={styles.day}>
                {cell !== undefined && <Fragment>{renderCell(cell)}</Fragment>}
              </View>
            );
          })}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  week: { flexDirection: 'row' },
  weekday: { flex: 1, fontFamily, fontSize: 12, lineHeight: 24, color: Palette.brownGrey, textAlign: 'center' },
  day: { flex: 1, alignItems: 'stretch' },
});
