/**
 * What is still to be finished: staged edits that the server has taken must go, or its lock must be given back. It is
 * noted outside the staging database, which may be what failed, and finished later, also after a restart.
 */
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

/** Comes before each use of the staged edits. Gives nothing when they may hold sent ones, and must be left alone. */
export async function ensureUnsent(workplace: Workplace): Promise<true | undefined> {
  try {
    if (!unnoted.has(keyOf(workplace)) && !(await isNoted(workplace, 'sentEdits'))) return true;
    if (!(await staging.deleteAllSchedules(workplace.path, workplace.storeId))) return undefined;
    // While the old note stands it would take new edits for sent ones.
    await note(workplace, 'lock');
    unnoted.delete(keyOf(workplace));
    return true;
  } catch (failure) {
    return ignoreFailure(failure);
  }
}

/** From when the lock is had until it has been given back. */
export const oweRelease = (workplace: Workplace) => note(workplace, 'lock').catch(ignoreFailure);

export async function releaseLock(workplace: Workplace, silent = false): Promise<void> {
  await oweRelease(workplace);
  await revertSchedulePermission(workplace.storeId, workplace.userId, silent);
  await note(workplace, null).catch(ignoreFailure);
}

/** With nothing to save the editor offers neither save nor revert, and everybody else would stay locked out. */
export async function releaseUnused(workplace: Workplace): Promise<void> {
  try {
    if (!(await isNoted(workplace, 'lock'))) return;
    if (await staging.deleteUnsavable(workplace.path, workplace.storeId)) await releaseLock(workplace, true);
  } catch (failure) {
    ignoreFailure(failure);
  }
}
