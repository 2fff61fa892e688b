/** Ends an editing: the staged edits are sent, each of them once, or they are thrown away. */
import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';
import { postScheduleList, revertSchedulePermission } from '#/api/clients/schedules';
import { storeTime } from '#/core/time';
import { revertScheduleAction, saveScheduleAction } from '#/state/actions';
import { formatDeletedScheduleRequest, formatScheduleRequest } from '../saveRequest';
import { weekKeyFormat } from '../scheduleTime';
import { ScheduleStagingStore as staging } from '../staging/ScheduleStagingStore';
import { currentWorkplace, reloadEditor, surely, wait, type Workplace } from './steps';

/** For each database and workplace, the rows that the server has taken and that could not be removed afterwards. */
const sentRows = new Map<string, Set<string>>();

const keyOf = ({ path, storeId }: Workplace) => `${path} ${storeId}`;

async function emptyStaging(workplace: Workplace): Promise<void> {
  await surely(staging.deleteAllSchedules(workplace.path, workplace.storeId));
  sentRows.delete(keyOf(workplace));
}

async function sendStagedEdits(workplace: Workplace): Promise<void> {
  const { path, storeId } = workplace;
  const requests = await surely(staging.getScheduleRequest(path, storeId));
  const deletions = await surely(staging.getDeletedScheduleRequest(path, storeId));
  const isUnsent = (row: object) => !sentRows.get(keyOf(workplace))?.has(JSON.stringify(row));
  await postScheduleList(storeId, {
    deleted_schedule_request: formatDeletedScheduleRequest(deletions.filter(isUnsent)),
    schedule_request: formatScheduleRequest(requests.filter(isUnsent)),
  });
  sentRows.set(keyOf(workplace), new Set([...requests, ...deletions].map((row) => JSON.stringify(row))));
  await emptyStaging(workplace);
}

let lastSending: Promise<unknown> = Promise.resolve();

/** A sending runs to its end even when a second save takes its worker's place; the second waits, and finds nothing left. */
function sendInTurn(workplace: Workplace): Promise<void> {
  const sending = lastSending.then(() => sendStagedEdits(workplace));
  lastSending = sending.catch(() => undefined);
  return sending;
}

export function* saveEdits(): SagaIterator<void> {
  const workplace = yield* wait(currentWorkplace());
  yield* wait(sendInTurn(workplace));
  yield* wait(revertSchedulePermission(workplace.storeId, workplace.userId));
  yield put(saveScheduleAction.SUCCESS());
}

export function* revertEdits(shownWeekKey: string): SagaIterator<void> {
  const workplace = yield* wait(currentWorkplace());
  yield* wait(emptyStaging(workplace));
  yield put(revertScheduleAction.SUCCESS());
  yield* wait(revertSchedulePermission(workplace.storeId, workplace.userId));
  yield* reloadEditor(storeTime(shownWeekKey, weekKeyFormat).valueOf());
}
