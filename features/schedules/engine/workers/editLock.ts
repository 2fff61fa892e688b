/** The server lets one person at a time edit a workplace's schedules. Whoever has staged schedules holds its lock. */
import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';
import { getSchedulePermission, postSchedulePermission, RETURN_CODE } from '#/api/clients/schedules';
import { getSchedulePermissionAction, postSchedulePermissionAction } from '#/state/actions';
import type { StagedEdit } from '#/state/scheduleRecords';
import { ScheduleStagingStore as staging } from '../staging/ScheduleStagingStore';
import { ensureUnsent, forgetLock, oweRelease, releaseUnused } from './looseEnds';
import { currentWorkplace, endFailure, granted, refusalIn, surely, wait, type Workplace } from './steps';

const holdsLock = async ({ path, storeId }: Workplace) => Boolean(await staging.getScheduleCount(path, storeId));

/** Gives the workplace once the user has its lock. After a refusal it tells the screen, and gives nothing. */
export function* lockedWorkplace({ callback }: StagedEdit): SagaIterator<Workplace | undefined> {
  const workplace = yield* wait(currentWorkplace());
  yield* wait(surely(ensureUnsent(workplace)));
  if (yield* wait(holdsLock(workplace))) return workplace;
  // Noted before it is asked for: the lock may be granted and the answer lost.
  const wasOwed = yield* wait(oweRelease(workplace));
  try {
    yield* wait(granted(postSchedulePermission(workplace.storeId)));
    return workplace;
  } catch (failure) {
    const refusal = refusalIn(failure);
    if (!refusal) {
      yield* wait(releaseUnused(workplace));
      throw failure;
    }
    if (!wasOwed) yield* wait(forgetLock(workplace));
    yield put(postSchedulePermissionAction.FAILURE(refusal.code !== RETURN_CODE.SCHEDULE_SETTING_ERROR));
    callback?.(refusal.message);
    return undefined;
  }
}

async function mayEdit(): Promise<boolean> {
  try {
    const workplace = await currentWorkplace();
    if (!(await holdsLock(workplace))) await granted(getSchedulePermission(workplace.storeId));
    return true;
  } catch (failure) {
    endFailure(failure);
    return false;
  }
}

export function* askToOpenEditor(onAnswer: (mayOpen: boolean) => void): SagaIterator<void> {
  const mayOpen = yield* wait(mayEdit());
  yield put(mayOpen ? getSchedulePermissionAction.SUCCESS() : getSchedulePermissionAction.FAILURE());
  if (typeof onAnswer === 'function') onAnswer(mayOpen);
}
