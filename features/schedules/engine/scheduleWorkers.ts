/**
 * Carries out what the schedule screens ask of the state store. Edits are staged on the phone, also across restarts,
 * until a save sends them all or a revert throws them away. As long as there are any, the user holds the server's edit
 * lock.
 */
import type { SagaIterator } from 'redux-saga';
import { all, put, takeEvery, takeLatest } from 'redux-saga/effects';
import * as types from '#/state/actionTypes';
import type { AwaitedRequest } from '#/state/scheduleRecords';
import { askToOpenEditor } from './workers/editLock';
import { deleteSchedules, insertSchedules, swapCells } from './workers/editing';
import {
  checkTutorial,
  endFirstUse,
  finishTutorial,
  loadSetting,
  resetSaved,
  selectCells,
  setSpinner,
} from './workers/flags';
import { loadDay, loadTemplates, loadWeek } from './workers/loading';
import { untilStaged } from './workers/looseEnds';
import { revertEdits, saveEdits } from './workers/saving';
import { endFailure } from './workers/steps';

/** Whatever a worker throws becomes its request's failure, and the user has been told. */
function watcher<Payload>(
  take: typeof takeEvery,
  request: types.RequestTypes,
  work: (payload: Payload) => SagaIterator<void>,
) {
  return take(request.REQUEST, function* ({ payload }: types.RequestAction<Payload>): SagaIterator<void> {
    try {
      yield* work(payload);
    } catch (failure) {
      endFailure(failure);
      yield put(types.createType(request).FAILURE());
    } finally {
      (payload as AwaitedRequest | undefined)?.onSettled?.();
    }
  });
}

export const scheduleWorkers = [
  watcher(takeEvery, types.GET_SCHEDULE_EDIT, loadWeek),
  watcher(takeEvery, types.GET_SCHEDULE_TEMPLATE, loadTemplates),
  watcher(takeLatest, types.GET_SCHEDULE_LIST, loadDay),
  watcher(takeLatest, types.REVERT_SCHEDULE, revertEdits),
  watcher(takeLatest, types.SAVE_SCHEDULE, saveEdits),
  watcher(takeEvery, types.CHECK_SCHEDULE_TUTORIAL, checkTutorial),
  watcher(takeLatest, types.INSERT_SCHEDULE, untilStaged(insertSchedules)),
  watcher(takeLatest, types.DELETE_SCHEDULE, untilStaged(deleteSchedules)),
  watcher(takeEvery, types.SET_SPINNER, setSpinner),
  watcher(takeEvery, types.SET_SCHEDULE_TUTORIAL, finishTutorial),
  watcher(takeEvery, types.SET_SELECTED_CELL, selectCells),
  watcher(takeEvery, types.SWAP_CELLS, untilStaged(swapCells)),
  watcher(takeEvery, types.GET_SCHEDULE_PERMISSION, askToOpenEditor),
  watcher(takeEvery, types.SET_SCHEDULE_SETTING, loadSetting),
  watcher(takeEvery, types.SET_SCHEDULE_IS_FIRST, endFirstUse),
  watcher(takeEvery, types.IS_SAVE_RESET, resetSaved),
];

export function* runScheduleWorkers(): SagaIterator<void> {
  yield all(scheduleWorkers);
}
