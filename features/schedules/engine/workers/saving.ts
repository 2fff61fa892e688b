/** Ends an editing: the staged edits are sent, each of them once, or they are thrown away. */
import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';
import { postScheduleList } from '#/api/clients/schedules';
import { isRefused } from '#/api/refusals';
import { ignoreFailure } from '#/core/failures';
import { storeTime } from '#/core/time';
import { getScheduleTemplateAction, revertScheduleAction, saveScheduleAction, setSpinnerAction } from '#/state/actions';
import { formatDeletedScheduleRequest, formatScheduleRequest } from '../saveRequest';
import { weekKeyFormat } from '../scheduleTime';
import { ScheduleStagingStore as staging } from '../staging/ScheduleStagingStore';
import { dropDeletedPeople } from './loading';
import { ensureUnsent, releaseLock, removeSentEdits } from './looseEnds';
import { currentWorkplace, editorState, forgetRows, reloadEditor, surely, wait, type Workplace } from './steps';

/** Where the server's answer is lost the edits stay staged, and go out again under the same temporary ids. */
async function sendStagedEdits(workplace: Workplace): Promise<true | undefined> {
  const { path, storeId } = workplace;
  await surely(ensureUnsent(workplace));
  const requests = await surely(staging.getScheduleRequest(path, storeId));
  const deletions = await surely(staging.getDeletedScheduleRequest(path, storeId));
  const body = {
    deleted_schedule_request: formatDeletedScheduleRequest(deletions),
    schedule_request: formatScheduleRequest(requests),
  };
  try {
    await postScheduleList(storeId, body);
  } catch (failure) {
    // The next press then saves the plans of all others.
    if (isRefused(body)) await dropDeletedPeople(workplace, [...requests, ...deletions]).catch(ignoreFailure);
    throw failure;
  }
  return removeSentEdits(workplace);
}

let lastSending: Promise<unknown> = Promise.resolve();

/** A sending runs to its end even when a second save takes its worker's place; the second waits, and finds nothing left. */
function sendInTurn(workplace: Workplace): Promise<true | undefined> {
  const sending = lastSending.then(() => sendStagedEdits(workplace));
  lastSending = sending.catch(() => undefined);
  return sending;
}

export function* saveEdits(): SagaIterator<void> {
  const workplace = yield* wait(currentWorkplace());
  const isRemoved = yield* wait(sendInTurn(workplace));
  try {
    yield* wait(surely(isRemoved));
    yield* wait(releaseLock(workplace));
  } catch (failure) {
    // On the server the schedules have other ids by now, and an edit of these rows would miss them.
    yield* forgetRows();
    throw failure;
  }
  yield put(saveScheduleAction.SUCCESS());
}

/**
 * Takes the discarded schedules and templates off the screen at once, since the reload that follows may fail. The
 * editor still offers a second revert.
 */
function* forgetDiscarded(): SagaIterator<void> {
  const { template, savedTemplateCount: templateCount } = yield* editorState();
  const saved = template.filter(({ localId }) => localId === undefined);
  yield put(getScheduleTemplateAction.SUCCESS({ template: saved, templateCount }));
  yield* forgetRows();
  yield put(setSpinnerAction.SUCCESS({ type: 'edit', isSpinnerShow: true }));
}

export function* revertEdits(shownWeekKey: string): SagaIterator<void> {
  const workplace = yield* wait(currentWorkplace());
  yield* wait(surely(ensureUnsent(workplace)));
  yield* wait(surely(staging.deleteAllSchedules(workplace.path, workplace.storeId)));
  yield put(revertScheduleAction.SUCCESS());
  yield* forgetDiscarded();
  yield* wait(releaseLock(workplace));
  yield* reloadEditor(workplace, storeTime(shownWeekKey, weekKeyFormat).valueOf());
}
