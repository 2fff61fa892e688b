/**
 * Stages inserts, deletions and swaps under the edit lock. The selection is read before the lock is asked for: when the
 * answer comes, the editor may have been closed and another one opened.
 */
import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';
import { storeTime } from '#/core/time';
import { deleteScheduleAction, getScheduleEditAction, insertScheduleAction, swapCellsAction } from '#/state/actions';
import type { ScheduleDeletion, ScheduleInsertInput, ScheduleSwap, StagedEdit } from '#/state/scheduleRecords';
import { formatDataCreateRequest, formatSwapSchedule, selectedChips, swappedChips } from '../edits';
import { ScheduleStagingStore as staging } from '../staging/ScheduleStagingStore';
import { findTemplate, newTemplateColor } from '../templates';
import { lockedWorkplace } from './editLock';
import { releaseUnused } from './looseEnds';
import { editorState, endIfLeft, reloadEditor, surely, wait, type Workplace } from './steps';

const shownWeek = ({ currentPageStartDate }: StagedEdit) => storeTime(currentPageStartDate).startOf('day').valueOf();

/** When the phone cannot store the edit, the lock that was taken for it is given back at once. */
const stored = <Result>(workplace: Workplace, edit: Promise<Result | undefined>): Promise<Result> =>
  surely(edit).catch((failure) => releaseUnused(workplace).then(() => Promise.reject(failure)));

export function* insertSchedules(input: ScheduleInsertInput): SagaIterator<void> {
  const { worker, selectedCell, template, savedTemplateCount } = yield* editorState();
  const workplace = yield* lockedWorkplace(input);
  if (!workplace) return;
  const { path, storeId } = workplace;

  const known = findTemplate(template, input);
  const templateColorIdx = known ? 0 : ((yield* wait(staging.getTemplateColorIndex(path, storeId))) ?? 0);
  const coloured = known
    ? { ...input, color: known.line, template_id: known.id }
    : { ...input, color: newTemplateColor(input, savedTemplateCount + templateColorIdx) };

  const requests = formatDataCreateRequest(storeId, worker, coloured, selectedCell);
  const count = yield* wait(stored(workplace, staging.insertSchedule(path, requests)));
  if (!known && count > 0) yield* wait(staging.insertTemplate(path, storeId, { ...coloured, templateColorIdx }));

  yield put(insertScheduleAction.SUCCESS());
  yield* reloadEditor(workplace, shownWeek(input));
}

export function* deleteSchedules(deletion: ScheduleDeletion): SagaIterator<void> {
  const { worker, selectedCell } = yield* editorState();
  const workplace = yield* lockedWorkplace(deletion);
  if (!workplace) return;
  const chips = selectedChips(worker, deletion, selectedCell);
  yield* wait(stored(workplace, staging.deleteSchedule(workplace.path, workplace.storeId, chips)));
  yield put(deleteScheduleAction.SUCCESS());
  yield* reloadEditor(workplace, shownWeek(deletion));
}

export function* swapCells(swap: ScheduleSwap): SagaIterator<void> {
  const workplace = yield* lockedWorkplace(swap);
  if (!workplace) return;
  const { path, storeId } = workplace;
  yield* wait(stored(workplace, staging.deleteSchedule(path, storeId, swappedChips(swap.prev, swap.next))));
  try {
    yield* wait(surely(staging.insertSchedule(path, formatSwapSchedule(storeId, swap.prev, swap.next))));
    yield put(swapCellsAction.SUCCESS());
  } finally {
    // Also without the copies: the grid must show that both cells are empty now.
    yield* endIfLeft(workplace);
    yield put(getScheduleEditAction.REQUEST({ startTime: shownWeek(swap), isAlert: false }));
  }
}
