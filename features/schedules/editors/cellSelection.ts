/** What the editors read from a selection, and how a whole row or column of it is chosen. */
import type { SelectionEntry, SelectionMap } from '#/state/scheduleRecords';
import { CELL_STATE_TYPE, SELECTED_TYPE, selectedWeekdays, weekdays } from '../engine/cells';

export type CellPlace = Pick<SelectionEntry, 'userIndex' | 'weekIndex'>;

export const rowCells = (userIndex: number, days = weekdays): CellPlace[] =>
  days.map((weekIndex) => ({ userIndex, weekIndex }));

export const columnCells = (weekIndex: number, rows: readonly unknown[]): CellPlace[] =>
  rows.map((_, userIndex) => ({ userIndex, weekIndex }));

export const isSameCell = (a: CellPlace, b: CellPlace) => a.userIndex === b.userIndex && a.weekIndex === b.weekIndex;

export const isSelected = (selection: SelectionMap, { userIndex, weekIndex }: CellPlace) =>
  selection[userIndex]?.[weekIndex] === CELL_STATE_TYPE.SELECT;

export const countSelected = (selection: SelectionMap) =>
  Object.values(selection).reduce((count, row) => count + selectedWeekdays(row).length, 0);

/** Selects all these cells, or none of them when all are selected already. */
export function toggleTogether(selection: SelectionMap, cells: readonly CellPlace[]): SelectionEntry[] {
  const value = cells.every((cell) => isSelected(selection, cell)) ? CELL_STATE_TYPE.NONE : CELL_STATE_TYPE.SELECT;
  return cells.map((cell) => ({ ...cell, type: SELECTED_TYPE.SELECT, value }));
}

/** The cell that waits for another to be swapped with. */
export function swapSourceIn(selection: SelectionMap): CellPlace | undefined {
  for (const [userIndex, row] of Object.entries(selection)) {
    const weekIndex = weekdays.find((weekday) => row[weekday] === CELL_STATE_TYPE.SWITCH);
    if (weekIndex !== undefined) return { userIndex: Number(userIndex), weekIndex };
  }
  return undefined;
}
