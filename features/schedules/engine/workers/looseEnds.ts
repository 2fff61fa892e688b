/**
 * Two things may be left to do: to delete staged edits that the server has already taken, and to give back its lock.
 * Which of them is due is noted outside the staging database, since that may be what has failed. It is done later, also
 * after a restart.
 */
import type { SagaIterator } from 'redux-saga';
import { revertSchedulePermission } from '#/api/clients/schedules';
import { ignoreFailure } from '#/core/failures';
import { getItemFromAsync, setItemToAsync } from '#/core/storage/plainStore';
import { ScheduleStagingStore as staging } from '../staging/ScheduleStagingStore';
import type { Workplace } from './steps';

type LooseEnd = 'sentEdits' | 'lock' | null;

const keyOf = ({ userId, storeId }: Workplace) => `schedule_loose_end_${userId}_${storeId}`;
const note = (workplace: Workplace, looseEnd: LooseEnd) => setItemToAsync(keyOf(workplace), looseEnd);
const isNoted = async (workplace: Workplace, looseEnd: LooseEnd) =>
  (await getItemFromAsync(keyOf(workplace))) === looseEnd;

/** The workplaces with sent edits for which not even the note could be stored. */
const unnoted = new Set<string>();

/** Removes the edits that the server has just taken. Gives nothing when they are still there. */
export async function removeSentEdits(workplace: Workplace): Promise<true | undefined> {
  if (await staging.deleteAllSchedules(workplace.path, workplace.storeId)) return true;
  await note(workplace, 'sentEdits').catch(() => unnoted.add(keyOf(workplace)));
  return undefined;
}

/** To be called before the staged edits are used. Gives nothing when sent ones may still be among them. */
export async function ensureUnsent(workplace: Workplace): Promise<true | undefined> {
  try {
    if (!unnoted.has(keyOf(workplace)) && !(await isNoted(workplace, 'sentEdits'))) return true;
    if (!(await staging.deleteAllSchedules(workplace.path, workplace.storeId))) return undefined;
    // As long as the old note stands, new edits would be taken for sent ones.
    await note(workplace, 'lock');
    unnoted.delete(keyOf(workplace));
    return true;
  } catch (failure) {
    return ignoreFailure(failure);
  }
}

/** Notes that the user may hold the lock. The note stands until the lock has been given back. Tells whether it did. */
export async function oweRelease(workplace: Workplace): Promise<boolean> {
  try {
    const wasOwed = await isNoted(workplace, 'lock');
    if (!wasOwed) await note(workplace, 'lock');
    return wasOwed;
  } catch (failure) {
    ignoreFailure(failure);
    return false;
  }
}

export const forgetLock = (workplace: Workplace) => note(workplace, null).catch(ignoreFailure);

export async function releaseLock(workplace: Workplace, silent = false): Promise<void> {
  await oweRelease(workplace);
  await revertSchedulePermission(workplace.storeId, workplace.userId, silent);
  await forgetLock(workplace);
}

let editsUnderWay = 0;
let editsBegun = 0;

/** For the work of an edit: until it is staged, a load must not take its lock for an unused one. */
export const untilStaged = <Edit>(work: (edit: Edit) => SagaIterator<void>) =>
  function* (edit: Edit): SagaIterator<void> {
    editsUnderWay += 1;
    editsBegun += 1;
    try {
      yield* work(edit);
    } finally {
      editsUnderWay -= 1;
    }
  };

export const isEditUnderWay = () => editsUnderWay > 0;
/** For a load, to notice at its end that something was edited meanwhile. */
export const countEdits = () => editsBegun;

/**
 * Gives the lock back when there is nothing to save. The editor then offers neither save nor revert, and everybody else
 * would stay locked out.
 */
export async function releaseUnused(workplace: Workplace): Promise<void> {
  try {
    if (!(await isNoted(workplace, 'lock'))) return;
    if (await staging.deleteUnsavable(workplace.path, workplace.storeId)) await releaseLock(workplace, true);
  } catch (failure) {
    ignoreFailure(failure);
  }
}
