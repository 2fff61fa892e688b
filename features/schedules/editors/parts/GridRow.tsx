/*
 * Draws one person's line of the grid: a name cell followed by a cell for each day of the week.
 * Selection and handlers come down from the grid, and a touch goes back up as the indexes of the
 * row and the day, so nothing here holds state. The same two indexes also name the halo of each
 * cell, which is how the tutorial finds it.
 */
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import type { CellState, RowSelection } from '#/state/scheduleRecords';
import { chosenState } from '#/ui/buttons/chosenState';
import { Palette, Typography } from '#/ui/theme';
import { SELECTED_TYPE } from '../../engine/cells';
import type { CellPlace } from '../cellSelection';
import { weekdayName } from '../weekdayName';
import { Halo } from './Halo';
import { ScheduleChip, spokenChip, type Chip } from './ScheduleChip';
import { nameWidth, rowHeight, ScheduleEditorStyles } from './ScheduleEditorStyles';

interface Day {
  list: readonly Chip[];
  isModified?: boolean;
}

/** What is drawn of somebody's week. */
export interface PersonsWeek {
  id: number | string;
  name: string;
  /**
   * The position is the weekday: the index picks the cell's state in the selection, its spoken
   * weekday and its halo. Leaving out a day without schedules would shift all later ones; it needs
   * an entry with an empty list.
   */
  weekArray: readonly Day[];
}

/**
 * Shared by all cells of the grid. Each cell adds its own place when it is touched, so a row needs
 * no handlers made for it alone.
 */
export interface GridTouches {
  onSelectRow: (userIndex: number) => void;
  onScheduleSelect: (cell: CellPlace) => void;
  /** A long press. */
  onScheduleSwitch: (cell: CellPlace) => void;
}

interface GridRowProps {
  row: PersonsWeek;
  userIndex: number;
  /**
   * Undefined when nothing is recorded for this row; its cells then get no state and are drawn
   * plain.
   */
  selection?: RowSelection;
  /**
   * Allows the marks in general. A dot appears only if the day is modified as well.
   */
  isSticker: boolean;
  touches: GridTouches;
}

/** A line would end in the middle of such a word. */
const hasLongWord = (name: string) => /\S{7}/.test(name);

/** From here on a day has room for two times with a gap beside them. */
const wideWindow = 668;

/** Its cells have no ground of their own, so that no row covers the shadow or halo of a cell in the row above. */
export function GridRow({ row, userIndex, selection, isSticker, touches }: GridRowProps) {
  // Follows the window, so a resize draws the row again. At a width of 667 the times shrink to
  // size 10; at 668 they keep their usual size.
  const isNarrow = useWindowDimensions().width < wideWindow;
  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="button"
        onPress={() => touches.onSelectRow(userIndex)}
        style={[ScheduleEditorStyles.centred, styles.nameCell]}
      >
        <Text style={[styles.name, hasLongWord(row.name) && styles.longName]}>{row.name}</Text>
        <Halo of={`name ${userIndex}`} />
      </Pressable>
      {row.weekArray.map(({ list, isModified = false }, weekIndex) => (
        <DayCell
          key={weekIndex}
          name={row.name}
          userIndex={userIndex}
          weekIndex={weekIndex}
          chips={list}
          state={selection?.[weekIndex]}
          isMarked={isSticker && isModified}
          isNarrow={isNarrow}
          touches={touches}
        />
      ))}
    </View>
  );
}

/**
 * The place is part of the props, so the cell can hand the same two indexes to its handlers and to
 * its halo.
 */
interface DayCellProps extends CellPlace {
  name: string;
  chips: readonly Chip[];
  state?: CellState;
  /** It holds something that is not saved yet. */
  isMarked: boolean;
  isNarrow: boolean;
  touches: GridTouches;
}

/**
 * The label joins the person and weekday with each chip's name and time, so an empty day is still
 * announced by person and weekday. A tap and a long press report the same place through different
 * handlers.
 */
function DayCell({ name, userIndex, weekIndex, chips, state, isMarked, isNarrow, touches }: DayCellProps) {
  // The state is a single value, so a cell is either selected or lifted, never both. Both count as
  // chosen for accessibility, but only a lifted cell gets a zIndex, which keeps its shadow above
  // its neighbours.
  const [isSelected, isLifted] = [state === SELECTED_TYPE.SELECT, state === SELECTED_TYPE.SWITCH];
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={[`${name} ${weekdayName(weekIndex)}`, ...chips.map(spokenChip)].join(', ')}
      {...chosenState(isSelected || isLifted)}
      onPress={() => touches.onScheduleSelect({ userIndex, weekIndex })}
      onLongPress={() => touches.onScheduleSwitch({ userIndex, weekIndex })}
      style={[styles.cell, isSelected && styles.selected, isLifted && styles.lifted]}
    >
      {/* Chips of one cell may share an id. */}
      {chips.map((chip, index) => (
        <ScheduleChip key={index} chip={chip} isNarrow={isNarrow} />
      ))}
      {isMarked && <View style={styles.sticker} />}
      <Halo of={`cell ${userIndex} ${weekIndex}`} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: Palette.lightPeriwinkle },
  nameCell: { width: nameWidth, paddingHorizontal: 2 },
  name: { ...Typography['font-14-600'], maxWidth: '100%', color: Palette.dark, textAlign: 'center' },
  longName: { fontSize: 11 },
  cell: { flex: 1, minHeight: rowHeight, marginRight: 1 },
  selected: { backgroundColor: '#eef1f7' },
  lifted: { zIndex: 1, borderRadius: 2, backgroundColor: Palette.white, boxShadow: '0 1px 10px rgba(0, 0, 0, 0.35)' },
  sticker: { position: 'absolute', top: 8, right: 4, width: 5, height: 5, borderRadius: 3, backgroundColor: '#f40b03' },
});
