/** The rows of the record editor: what can be done to them, and what the server is told of it. */
import type { WorkRecordChange } from '#/api/clients/staff';
import { isNormal, wholeMinute, type RecordTime } from '../recordTimes';

export interface EditedRoll {
  rolls_id: number;
  start_time_e: RecordTime;
  end_time_e: RecordTime;
}

export interface WorkLog {
  /** Tells the rows apart, also those that the server does not know yet. */
  key: string;
  rolls_id?: number;
  start_time_e: number | null;
  end_time_e: number | null;
  /** The record is still open: it has no end and needs none. */
  isWorking: boolean;
}

let blankRows = 0;

export function blankWorkLog(): WorkLog {
  blankRows += 1;
  return { key: `new-${blankRows}`, start_time_e: null, end_time_e: null, isWorking: false };
}

/** The rows of the records that are named. `status` is one for all, or one for each of those. */
export function updateRolls(
  rolls: readonly EditedRoll[],
  ids: number | readonly number[],
  status: string | readonly string[],
): WorkLog[] {
  const named = [ids].flat();
  return rolls
    .filter(({ rolls_id }) => named.includes(rolls_id))
    .map(({ rolls_id, start_time_e, end_time_e }, place) => ({
      key: `stored-${place}`,
      rolls_id,
      start_time_e: start_time_e || null,
      end_time_e: end_time_e || null,
      isWorking: isNormal(typeof status === 'string' ? status : status[place]) && Boolean(start_time_e) && !end_time_e,
    }));
}

export const withStart = (log: WorkLog, picked: number): WorkLog => ({ ...log, start_time_e: wholeMinute(picked) });

export const withEnd = (log: WorkLog, picked: number): WorkLog => ({ ...log, end_time_e: wholeMinute(picked) });

export const withWorkingToggled = (log: WorkLog): WorkLog => ({ ...log, isWorking: !log.isWorking, end_time_e: null });

export const MODIFY_TYPE = { UNCHANGED: 0, START_CHANGED: 1, END_CHANGED: 2, BOTH_CHANGED: 3, REMOVED: 4 } as const;

const twinIn = (logs: readonly WorkLog[], log: WorkLog) => logs.find(({ key }) => key === log.key);

function modifyTypeOf(log: WorkLog, stored: WorkLog | undefined): number {
  if (!stored) return MODIFY_TYPE.BOTH_CHANGED;
  const isEndChanged = log.end_time_e !== stored.end_time_e;
  if (log.start_time_e === stored.start_time_e) return isEndChanged ? MODIFY_TYPE.END_CHANGED : MODIFY_TYPE.UNCHANGED;
  return isEndChanged ? MODIFY_TYPE.BOTH_CHANGED : MODIFY_TYPE.START_CHANGED;
}

/** What the server has stored without a length holds up no other record, as long as it is left alone. */
export function isEndTooEarly(log: WorkLog, tempWorkLogs: readonly WorkLog[]): boolean {
  const { start_time_e: start, end_time_e: end } = log;
  const isChanged = modifyTypeOf(log, twinIn(tempWorkLogs, log)) !== MODIFY_TYPE.UNCHANGED;
  return isChanged && start !== null && end !== null && end <= start;
}

const isComplete = (log: WorkLog) => log.start_time_e !== null && (log.end_time_e !== null || log.isWorking);

export const validEveryWorkLog = (logs: readonly WorkLog[], tempWorkLogs: readonly WorkLog[]) =>
  logs.every((log) => isComplete(log) && !isEndTooEarly(log, tempWorkLogs));

/** Every row on the screen, changed or not, and after them the stored ones that were removed. */
export function getChangeOfWorkLog(
  workLogs: readonly WorkLog[],
  tempWorkLogs: readonly WorkLog[],
  owner: Pick<WorkRecordChange, 'store_id' | 'user_id'>,
): WorkRecordChange[] {
  const changeOf = (log: WorkLog, modify_type: number): WorkRecordChange => ({
    start_time: log.start_time_e,
    end_time: log.end_time_e,
    rolls_id: log.rolls_id ?? 0,
    modify_type,
    ...owner,
  });
  return [
    ...workLogs.map((log) => ({
      ...changeOf(log, modifyTypeOf(log, twinIn(tempWorkLogs, log))),
      start_time: log.start_time_e ?? 0,
    })),
    ...tempWorkLogs.filter((log) => !twinIn(workLogs, log)).map((log) => changeOf(log, MODIFY_TYPE.REMOVED)),
  ];
}
