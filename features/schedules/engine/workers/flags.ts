/** The small workers: the selection, the spinners, the tutorial and the workplace's setting. */
import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';
import { checkScheduleTutorial, getStoreSetting, setScheduleTutorial } from '#/api/clients/schedules';
import { required } from '#/core/serverValues';
import { AuthService } from '#/core/storage/AuthService';
import * as actions from '#/state/actions';
import type { SelectionChange, SpinnerChange, TutorialCheck } from '#/state/scheduleRecords';
import { changeSelection } from '../cells';
import { currentWorkplace, editorState, granted, wait } from './steps';

export function* selectCells(change: SelectionChange): SagaIterator<void> {
  const { selectedCell } = yield* editorState();
  yield put(actions.setSelectedCellAction.SUCCESS(changeSelection(selectedCell, change)));
}

export function* setSpinner(change: SpinnerChange): SagaIterator<void> {
  yield put(actions.setSpinnerAction.SUCCESS(change));
}

export function* resetSaved(): SagaIterator<void> {
  yield put(actions.isSaveReset.SUCCESS());
}

/** Who has gone through the tutorial in this run of the app: the server may not have heard of it. */
const finishedBy = new Set<string>();

export function* checkTutorial(check?: TutorialCheck): SagaIterator<void> {
  const { userId } = yield* wait(currentWorkplace());
  const { read } = yield* wait(granted(checkScheduleTutorial()));
  const isDue = !read && !finishedBy.has(userId);
  yield put(actions.checkScheduleTutorialAction.SUCCESS(isDue));
  check?.onAnswer?.(isDue);
  if (!read && !isDue) yield put(actions.setScheduleTutorialAction.REQUEST());
}

/** Nobody is led through it a second time because of a lost call. */
export function* finishTutorial(): SagaIterator<void> {
  yield put(actions.setScheduleTutorialAction.SUCCESS());
  const { storeId, userId } = yield* wait(currentWorkplace());
  finishedBy.add(userId);
  yield* wait(granted(setScheduleTutorial(storeId)));
}

export function* loadSetting(): SagaIterator<void> {
  const { storeId } = yield* wait(currentWorkplace());
  const { setting } = yield* wait(getStoreSetting(storeId));
  yield put(actions.setScheduleSettingAction.SUCCESS(Boolean(required(setting).schedule_setting_enabled)));
}

export function* endFirstUse(): SagaIterator<void> {
  yield* wait(AuthService.getInstance().setScheduleIsFirst());
  yield put(actions.setScheduleIsFirstAction.SUCCESS());
}
