/** Loads a week and the templates for the editor, and a day for the overview. */
import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';
import {
  editRefusals,
  getScheduleCardList,
  getScheduleList,
  getScheduleTemplate,
  type WeekReply,
} from '#/api/clients/schedules';
import { listOf } from '#/core/serverValues';
import { AuthService } from '#/core/storage/AuthService';
import { storeTime } from '#/core/time';
import {
  getScheduleEditAction,
  getScheduleListAction,
  getScheduleTemplateAction,
  setSelectedCellAction,
} from '#/state/actions';
import type { DayLoad, WeekLoad } from '#/state/scheduleRecords';
import { formatDataList } from '../dayList';
import { endOfWeek, sundayOf } from '../scheduleTime';
import { ScheduleStagingStore as staging } from '../staging/ScheduleStagingStore';
import { formatTemplate } from '../templates';
import { formatDataEditList } from '../weekRows';
import { countEdits, ensureUnsent, isEditUnderWay, releaseUnused } from './looseEnds';
import {
  currentWorkplace,
  editorState,
  endIfLeft,
  forgetRows,
  granted,
  refusalIn,
  wait,
  type Workplace,
} from './steps';

function readWeek(storeId: string, startTime: number, isSilent = false): Promise<WeekReply> {
  const query = { page_name: 'edit', start_time: startTime, end_time: endOfWeek(startTime) } as const;
  return granted(getScheduleList(storeId, query, editRefusals, isSilent));
}

function* askForWeek({ storeId }: Workplace, { startTime, invalidPermission }: WeekLoad): SagaIterator<WeekReply> {
  try {
    return yield* wait(readWeek(storeId, startTime));
  } catch (failure) {
    const refusal = refusalIn(failure);
    if (refusal && editRefusals.includes(refusal.code)) invalidPermission?.(refusal.message);
    throw failure;
  }
}

/** Nobody where the list is missing, or names somebody without a number: it then tells nothing of who has left. */
function listedPeople({ schedule_info }: WeekReply): number[] {
  const ids = listOf(schedule_info?.user_list).map(({ user_id }) => user_id);
  return ids.every(Number.isInteger) ? ids : [];
}

async function dropLeavers({ path, storeId }: Workplace, reply: WeekReply, startTime: number): Promise<void> {
  const listed = listedPeople(reply);
  if (listed.length > 0) await staging.dropLeavers(path, storeId, listed, startTime, endOfWeek(startTime));
}

/**
 * For a save that the server has refused: it may no longer know somebody for whom something is staged. The week in which
 * that begins tells, whichever is on show.
 */
export async function dropDeletedPeople(
  workplace: Workplace,
  staged: readonly { userId: number; scheduleStartTime: number }[],
): Promise<void> {
  const firstWeeks = new Map<number, number>();
  for (const { userId, scheduleStartTime } of staged) {
    const week = sundayOf(storeTime(scheduleStartTime)).valueOf();
    firstWeeks.set(userId, Math.min(week, firstWeeks.get(userId) ?? week));
  }
  for (const week of new Set(firstWeeks.values()))
    await dropLeavers(workplace, await readWeek(workplace.storeId, week, true), week);
}

/**
 * Staging is read once the server has answered, so that a slow reply cannot bring back an older state of the edits. Nor
 * does one that was asked for before the last edit remove any: it may know neither the people nor the room for them.
 */
async function withStagedEdits(workplace: Workplace, reply: WeekReply, startTime: number, isOlder: boolean) {
  if (!(await ensureUnsent(workplace)))
    return { ...formatDataEditList({}, reply, startTime), saveRequestPeriod: undefined };
  const { path, storeId } = workplace;
  const endTime = endOfWeek(startTime);
  if (!isOlder) await dropLeavers(workplace, reply, startTime);
  const staged = await staging.getSchedulesByRange(path, startTime, endTime, storeId);
  const deletions = await staging.getDeletedScheduleRequestsByRange(path, startTime, endTime, storeId);
  const { deleteLocalSchedules, ...week } = formatDataEditList({}, reply, startTime, staged, deletions);
  if (!isOlder) await staging.deleteSchedule(path, storeId, deleteLocalSchedules);
  const saveRequestPeriod = await staging.getAllSchedulesRangeText(path, storeId);
  if (saveRequestPeriod === undefined && !isEditUnderWay()) await releaseUnused(workplace);
  return { ...week, saveRequestPeriod };
}

const weekLoads = { started: 0, newestShown: 0, newestOfWeek: new Map<number, number>() };

export function* loadWeek(load: WeekLoad): SagaIterator<void> {
  const number = ++weekLoads.started;
  try {
    yield* showWeek(load, number);
  } catch (failure) {
    // The rows on show may be those from before an edit.
    if (number >= weekLoads.newestShown) yield* forgetRows();
    throw failure;
  }
}

function* showWeek(load: WeekLoad, number: number): SagaIterator<void> {
  const editsBefore = countEdits();
  const workplace = yield* wait(currentWorkplace());
  const reply = yield* askForWeek(workplace, load);
  yield* endIfLeft(workplace);
  const week = yield* wait(withStagedEdits(workplace, reply, load.startTime, editsBefore < countEdits()));
  yield* endIfLeft(workplace);
  // This very week has been shown by a later load: there is nothing to add.
  if (number < (weekLoads.newestOfWeek.get(load.startTime) ?? 0)) return load.callback?.();

  // A load that a later one has overtaken adds its week, and leaves the selection in the week on show alone.
  const isOvertaken = number < weekLoads.newestShown;
  weekLoads.newestShown = Math.max(number, weekLoads.newestShown);
  weekLoads.newestOfWeek.set(load.startTime, number);
  const shown = yield* editorState();
  yield put(
    getScheduleEditAction.SUCCESS({
      worker: { ...shown.worker, ...week.worker },
      selectedCell: isOvertaken ? shown.selectedCell : week.selectedCell,
      saveRequestPeriod: week.saveRequestPeriod,
      isTempData: week.saveRequestPeriod !== undefined,
      isAlert: load.isAlert ?? false,
    }),
  );
  if (!isOvertaken) yield put(setSelectedCellAction.REQUEST({ isInitial: true }));
  load.callback?.();
}

export function* loadTemplates(): SagaIterator<void> {
  const workplace = yield* wait(currentWorkplace());
  const { path, storeId } = workplace;
  const reply = yield* wait(granted(getScheduleTemplate(storeId)));
  const staged = (yield* wait(ensureUnsent(workplace))) && (yield* wait(staging.getTemplate(path, storeId)));
  yield* endIfLeft(workplace);
  yield put(getScheduleTemplateAction.SUCCESS(formatTemplate(reply, staged)));
}

export function* loadDay({ startTime, callback }: DayLoad): SagaIterator<void> {
  const { storeId } = yield* wait(currentWorkplace());
  const isFirst = yield* wait(AuthService.getInstance().getScheduleIsFirst());
  const reply = yield* wait(granted(getScheduleCardList(storeId, storeTime(startTime).format('YYYY-MM-DD'))));
  const { scheduleList } = formatDataList(reply);
  yield put(getScheduleListAction.SUCCESS({ scheduleList, isFirst }));
  callback?.(scheduleList);
}
