/** The steps that the schedule workers are made of. */
import type { SagaIterator } from 'redux-saga';
import { call, cancel, put, select } from 'redux-saga/effects';
import { failWithAlert } from '#/api/failure';
import { SUCCESSFUL_RESPONSE, type ServerReply } from '#/api/reply';
import { ignoreFailure, untoldWordsOf } from '#/core/failures';
import { textOf } from '#/core/serverValues';
import { AuthService } from '#/core/storage/AuthService';
import { strings } from '#/core/texts/strings';
import { getScheduleEditAction, getScheduleTemplateAction, setSelectedCellAction } from '#/state/actions';
import type { RootState } from '#/state/rootState';
import type { ScheduleState } from '#/state/schedule';
import { tell } from '#/ui/alerts';

/** Waits for the promise. A worker that is cancelled meanwhile goes no further. */
export function* wait<Result>(promise: Promise<Result>): SagaIterator<Result> {
  return (yield call(() => promise)) as Result;
}

export function* editorState(): SagaIterator<ScheduleState['edit']> {
  return (yield select((state: RootState) => state.schedule.edit)) as ScheduleState['edit'];
}

export interface Workplace {
  storeId: string;
  userId: string;
  /** The name of the user's staging database. */
  path: string;
}

export async function currentWorkplace(): Promise<Workplace> {
  const storage = AuthService.getInstance();
  const [storeId, userId] = await Promise.all([storage.getStoreId(), storage.getUserId()]);
  if (!storeId || !userId) throw new Error('No workplace is chosen');
  return { storeId, userId, path: userId };
}

/**
 * Ends the worker when the user has gone on to another workplace. To be called before something is shown, which would
 * otherwise appear in that workplace's editor.
 */
export function* endIfLeft({ storeId }: Workplace): SagaIterator<void> {
  if ((yield* wait(AuthService.getInstance().getStoreId())) !== storeId) yield cancel();
}

/** The access layer also lets a reply pass that says `success` beside another code; here only 200 counts. */
export async function granted<Reply extends ServerReply>(asked: Promise<Reply>): Promise<Reply> {
  const reply = await asked;
  if (reply.return_code !== SUCCESSFUL_RESPONSE.OK) throw new Error(`The server answered ${reply.return_code}`);
  return reply;
}

/** The server's code and words, where a call has failed with its reply instead of an alert. */
export function refusalIn(failure: unknown): { code: number; message: string } | undefined {
  const { return_code, return_message } = (failure ?? {}) as ServerReply;
  return return_code ? { code: return_code, message: textOf(return_message) } : undefined;
}

/** For a failure that goes no further: a refusal that the access layer has left to its caller is told here. */
export function endFailure(failure: unknown): void {
  ignoreFailure(failure);
  const words = untoldWordsOf(failure);
  if (words) void tell(words);
}

/** For what must not be lost in silence: when the staging database fails, the user is told and the worker fails. */
export async function surely<Result>(staged: Promise<Result | undefined> | Result | undefined): Promise<Result> {
  return (await staged) ?? failWithAlert(strings.invalidAttempt);
}

/** Rows that are out of date must not be edited. Without any the editor offers to load them again. */
export function* forgetRows(): SagaIterator<void> {
  const { saveRequestPeriod, isTempData } = yield* editorState();
  yield put(
    getScheduleEditAction.SUCCESS({ worker: {}, selectedCell: {}, saveRequestPeriod, isTempData, isAlert: false }),
  );
}

/** Shows the week and the templates as they are staged now, with nothing selected. */
export function* reloadEditor(workplace: Workplace, startTime: number): SagaIterator<void> {
  yield* endIfLeft(workplace);
  yield put(getScheduleEditAction.REQUEST({ startTime, isAlert: false }));
  yield put(getScheduleTemplateAction.REQUEST());
  yield put(setSelectedCellAction.REQUEST({ isInitial: true }));
}
