/*
 * Turns touches on the weekly grid into changes of the stored selection or into a swap. The mode
 * is read back from the selection itself: without a cell marked for switching, touches toggle
 * cells, rows and columns; with one, row and column touches are ignored, and the next touch on an
 * editable cell completes or cancels the swap. As no mode is kept here, whatever resets the
 * selection also ends a swap.
 */
import { useState } from 'react';
import { strings } from '#/core/texts/strings';
import { storeTime } from '#/core/time';
import { setSelectedCellAction } from '#/state/actions';
import { useAppDispatch } from '#/state/rootState';
import type { ScheduleSwapSide, ScheduleWorkerRow, SelectionChange, SelectionMap } from '#/state/scheduleRecords';
import { showToast } from '#/ui/toast/showToast';
import { SELECTED_TYPE, weekdays } from '../../engine/cells';
import { editFloor } from '../../engine/scheduleTime';
import { columnCells, isSameCell, rowCells, swapSourceIn, toggleTogether, type CellPlace } from '../cellSelection';

interface ShownGrid {
  editorDate: number;
  rows: readonly ScheduleWorkerRow[];
  selectedCell: SelectionMap;
  /** Nothing is touched meanwhile. */
  isWaiting: boolean;
  onSwap: (prev: ScheduleSwapSide, next: ScheduleSwapSide) => void;
}

/**
 * With a limit of 1 February 2024 and the Sunday 28 January, the days up to Wednesday the 31st
 * fall away and [4, 5, 6] is left.
 */
const daysFrom = (limit: number, sunday: number) =>
  weekdays.filter((weekday) => storeTime(sunday).add(weekday, 'day').valueOf() >= limit);

/** Selecting cells, and swapping two of them. */
export function useCellTouches({ editorDate, rows, selectedCell, isWaiting, onSwap }: ShownGrid) {
  const dispatch = useAppDispatch();
  // Worked out at the first render only, so the limit stays put while the editor is open, even
  // past the end of a month.
  const [limit] = useState(editFloor);
  const editableDays = daysFrom(limit, editorDate);
  const source = swapSourceIn(selectedCell);

  const select = (change: SelectionChange) => void dispatch(setSelectedCellAction.REQUEST(change));
  const selectTogether = (cells: CellPlace[]) => select({ data: toggleTogether(selectedCell, cells) });

  function mayEdit(weekday: number): boolean {
    const isEditable = editableDays.includes(weekday);
    if (!isEditable) showToast(strings.editPreviousMonth);
    return isEditable;
  }

  function sideOf({ userIndex, weekIndex }: CellPlace): ScheduleSwapSide {
    const { id, weekArray } = rows[userIndex]!;
    const { date, list } = weekArray[weekIndex]!;
    return { userId: id, date, schedules: [...list] };
  }

  return {
    isSwapping: source !== undefined,

    onSelectRow(userIndex: number): void {
      if (isWaiting || source) return;
      if (editableDays.length < weekdays.length) showToast(strings.editPreviousMonth);
      selectTogether(rowCells(userIndex, editableDays));
    },

    onSelectColumn(weekday: number): void {
      if (!isWaiting && !source && mayEdit(weekday)) selectTogether(columnCells(weekday, rows));
    },

    onScheduleSelect(cell: CellPlace): void {
      // Waiting is tested first, because mayEdit shows a toast when it refuses.
      if (isWaiting || !mayEdit(cell.weekIndex)) return;
      if (!source) return select({ data: [cell] });
      // A touch on the source itself only cancels. Either way the selection is then emptied, which
      // ends the swap.
      if (!isSameCell(source, cell)) onSwap(sideOf(source), sideOf(cell));
      select({ isInitial: true });
    },

    onScheduleSwitch(cell: CellPlace): void {
      if (isWaiting || !mayEdit(cell.weekIndex)) return;
      const isSource = source && isSameCell(source, cell);
      // isInitial empties the selection first, so an earlier source or selected cells give way to
      // the new source.
      select({ isInitial: true, data: isSource ? [] : [{ ...cell, type: SELECTED_TYPE.SWITCH }] });
    },
  };
}
