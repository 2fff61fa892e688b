/** The states of the editor's cells, and how a selection changes. */
import type { CellState, RowSelection, SelectionChange, SelectionEntry, SelectionMap } from '#/state/scheduleRecords';

/**
 * What a cell is. SELECTED_TYPE below is what a change does to it, although two of the names are
 * the same.
 */
export const CELL_STATE_TYPE = Object.freeze({ NONE: 'NONE', SELECT: 'SELECT', SWITCH: 'SWITCH' } as const);
export const SELECTED_TYPE = Object.freeze({ TOGGLE: 'TOGGLE', SELECT: 'SELECT', SWITCH: 'SWITCH' } as const);

/** 0 is Sunday. */
export const weekdays: readonly number[] = [0, 1, 2, 3, 4, 5, 6];

/**
 * One frozen row is shared by all rows of an empty selection, so a change has to replace a row and
 * not write into it.
 */
export const INIT_SELECTED_CELL: RowSelection = Object.freeze(
  Object.fromEntries(weekdays.map((weekday) => [weekday, CELL_STATE_TYPE.NONE])),
);

export const emptySelection = (rowCount: number): SelectionMap =>
  Object.fromEntries(Array.from({ length: rowCount }, (_, index) => [index, INIT_SELECTED_CELL]));

/**
 * A cell marked SWITCH does not count as selected, and a missing row gives an empty list.
 */
export const selectedWeekdays = (row: RowSelection | undefined) =>
  weekdays.filter((weekday) => row?.[weekday] === CELL_STATE_TYPE.SELECT);

/**
 * SELECT sets the given value whatever the cell was. The other two flip: a cell that already has
 * the mark goes back to NONE.
 */
function nextState(state: CellState | undefined, { type = SELECTED_TYPE.TOGGLE, value }: SelectionEntry): CellState {
  if (type === SELECTED_TYPE.SELECT) return value ?? CELL_STATE_TYPE.SELECT;
  const marked = type === SELECTED_TYPE.SWITCH ? CELL_STATE_TYPE.SWITCH : CELL_STATE_TYPE.SELECT;
  return state === marked ? CELL_STATE_TYPE.NONE : marked;
}

/** Throws for a row that is not there. */
export function changeSelection(selection: SelectionMap, { data = [], isInitial }: SelectionChange): SelectionMap {
  const changed = isInitial ? emptySelection(Object.keys(selection).length) : { ...selection };
  for (const entry of data) {
    const row = changed[entry.userIndex];
    if (!row) throw new Error(`The week has no row ${entry.userIndex}`);
    // The row is read from the changes so far, so the same cell twice in one toggle ends as it
    // began. Untouched rows keep their identity.
    changed[entry.userIndex] = { ...row, [entry.weekIndex]: nextState(row[entry.weekIndex], entry) };
  }
  return changed;
}
