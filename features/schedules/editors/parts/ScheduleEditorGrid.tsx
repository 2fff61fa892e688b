import { useLayoutEffect, useRef, useState, type ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import type { SelectionMap } from '#/state/scheduleRecords';
import { Palette } from '#/ui/theme';
import { weekdays } from '../../engine/cells';
import { GridRow, type GridTouches, type PersonsWeek } from './GridRow';
import { nameWidth, panelGrey } from './ScheduleEditorStyles';

interface ScheduleEditorGridProps extends GridTouches {
  rows: readonly PersonsWeek[];
  selectedCell: SelectionMap;
  /** Marks the days that hold unsaved schedules. */
  isSticker?: boolean;
  isScrollable?: boolean;
  /** Lies over the rows. */
  children?: ReactNode;
}

/** People by weekdays. */
export function ScheduleEditorGrid({
  rows,
  selectedCell,
  isSticker = false,
  isScrollable = true,
  children,
  ...handlers
}: ScheduleEditorGridProps) {
  const touches = useLastingTouches(handlers);
  return (
    <View style={styles.grid}>
      <Columns />
      <FlatList
        data={rows}
        keyExtractor={({ id }, index) => `${id ?? `place ${index}`}`}
        renderItem={({ item, index }) => (
          <GridRow
            row={item}
            userIndex={index}
            selection={selectedCell[index]}
            isSticker={isSticker}
            touches={touches}
          />
        )}
        initialNumToRender={6}
        maxToRenderPerBatch={6}
        windowSize={5}
        scrollEnabled={isScrollable}
        // A browser's scroll bar would push the cells out from under their days.
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.roomForButtons}
      />
      {children}
    </View>
  );
}

/** The handlers change with each selection. These stay the same, so that a tap draws only its own row again. */
function useLastingTouches(handlers: GridTouches): GridTouches {
  const latest = useRef(handlers);
  useLayoutEffect(() => {
    latest.current = handlers;
  });
  const [touches] = useState<GridTouches>(() => ({
    onSelectRow: (userIndex) => latest.current.onSelectRow(userIndex),
    onScheduleSelect: (cell) => latest.current.onScheduleSelect(cell),
    onScheduleSwitch: (cell) => latest.current.onScheduleSwitch(cell),
  }));
  return touches;
}

/** The grounds of the columns, which go on below the last row. */
function Columns() {
  return (
    <View style={styles.columns}>
      <View style={styles.nameColumn} />
      {weekdays.map((weekday) => (
        <View key={weekday} style={styles.dayColumn} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flex: 1 },
  roomForButtons: { paddingBottom: 90 },
  columns: { position: 'absolute', inset: 0, flexDirection: 'row' },
  nameColumn: { width: nameWidth, backgroundColor: panelGrey },
  dayColumn: { flex: 1, borderRightWidth: 1, borderRightColor: Palette.lightPeriwinkle },
});
