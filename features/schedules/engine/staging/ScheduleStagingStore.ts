/**
 * The edits that wait on the phone for a save: one database for each user, with the edits of all their workplaces.
 * An operation takes the database's name first. One that fails gives `undefined` and has changed nothing.
 */
import type { Id } from '#/api/clients/endpoint';
import { ignoreFailure } from '#/core/failures';
import { storeTime } from '#/core/time';
import { openDatabase } from '#/platform/database';
import type { Row, Table } from '#/platform/tables';
import { editFloor } from '../scheduleTime';
import { kindsOf, type TemplateInput } from '../templates';
import { takeOut } from './deletions';
import { insert } from './insert';
import { stageRequests } from './occurrences';
import { stagingSchema, type ScheduleDeleteItem, type StagingDatabase, type StagingSchema } from './schema';

type TableName = keyof StagingSchema;

function operation<Values extends unknown[], Result>(work: (database: StagingDatabase, ...values: Values) => Result) {
  return async (path: string, ...values: Values): Promise<Result | undefined> => {
    let database: StagingDatabase | undefined;
    try {
      database = openDatabase(path, stagingSchema);
      return work(database, ...values);
    } catch (failure) {
      return ignoreFailure(failure);
    } finally {
      closeQuietly(database);
    }
  };
}

function closeQuietly(database: StagingDatabase | undefined): void {
  try {
    database?.close();
  } catch {
    // What was written is committed, and must not be taken for lost.
  }
}

const ofStore = (storeId: Id) => ({ storeId: Number(storeId) });

/** Every table, as far as all are alike. */
const tableOf = ({ tables }: StagingDatabase, name: TableName) =>
  tables[name] as Pick<Table<{ storeId: number }>, 'select' | 'remove'>;

function setColorIndex(database: StagingDatabase, storeId: Id, colorIndex: number): void {
  const { TemplateColor } = database.tables;
  const fields = { ...ofStore(storeId), colorIndex };
  const [row] = TemplateColor.select(ofStore(storeId));
  if (row) database.write(() => TemplateColor.update(row.id, fields));
  else insert(database, 'TemplateColor', fields);
}

function periodText({ tables }: StagingDatabase, storeId: Id): string | undefined {
  const extents = [
    tables.Schedule.extent('startTime', ofStore(storeId)),
    tables.DeletedScheduleRequest.extent('scheduleStartTime', ofStore(storeId)),
  ].filter((extent) => extent !== undefined);
  const floor = editFloor();
  const last = Math.max(...extents.map(({ max }) => max));
  if (last < floor) return undefined;
  const first = Math.max(floor, Math.min(...extents.map(({ min }) => min)));
  return [first, last].map((time) => storeTime(time).format('YYYY.MM.DD')).join(' ~ ');
}

const deleteAll = (database: StagingDatabase, storeId: Id) => {
  const names = Object.keys(stagingSchema) as TableName[];
  database.write(() => names.forEach((name) => tableOf(database, name).remove(ofStore(storeId))));
  return true;
};

/**
 * What is staged in a week was planned for somebody whom that week listed. Where it no longer lists them they have left,
 * and all that is staged for them from then on goes. Nothing is known of those whose plan begins later: they may join then.
 */
function dropLeavers(database: StagingDatabase, storeId: Id, listed: readonly number[], from: number, before: number) {
  const { Schedule, ScheduleRequest, DeletedScheduleRequest } = database.tables;
  const planned = [
    ...ScheduleRequest.select({ ...ofStore(storeId), scheduleStartTime: { before }, scheduleEndTime: { from } }),
    ...DeletedScheduleRequest.select({ ...ofStore(storeId), scheduleStartTime: { from, before } }),
  ].map(({ userId }) => userId);
  const leavers = [...new Set(planned)].filter((userId) => !listed.includes(userId));
  if (leavers.length === 0) return;
  database.write(() => {
    for (const userId of leavers) {
      const person = { ...ofStore(storeId), userId };
      Schedule.remove({ ...person, startTime: { from } });
      ScheduleRequest.remove({ ...person, scheduleStartTime: { from } });
      DeletedScheduleRequest.remove({ ...person, scheduleStartTime: { from } });
      for (const request of ScheduleRequest.select({ ...person, scheduleEndTime: { from } }))
        ScheduleRequest.update(request.id, { ...request, scheduleEndTime: from - 1 });
    }
  });
}

const selectAll = operation((database, name: TableName, storeId: Id) =>
  tableOf(database, name).select(ofStore(storeId)),
);

const fetchAllObjects = <Name extends TableName>(path: string, name: Name, storeId: Id) =>
  selectAll(path, name, storeId) as Promise<Row<StagingSchema[Name]>[] | undefined>;

export const ScheduleStagingStore = {
  /** Gives the number of days that were staged. A day on which the person is staged already is left out. */
  insertSchedule: operation((database, requests: Parameters<typeof stageRequests>[1]) =>
    database.write(() => stageRequests(database, requests)),
  ),

  deleteSchedule: operation((database, storeId: Id, items: readonly ScheduleDeleteItem[]) => {
    if (items.length > 0) database.write(() => items.forEach((item) => takeOut(database, storeId, item)));
    return true;
  }),

  deleteAllSchedules: operation(deleteAll),

  /** The same, but only when nothing can be saved: what is left are requests without a day, or days too far back. */
  deleteUnsavable: operation(
    (database, storeId: Id) => periodText(database, storeId) === undefined && deleteAll(database, storeId),
  ),

  /** For a week that has just been loaded: the people whom it lists, its first instant and its end. */
  dropLeavers: operation(dropLeavers),

  getSchedulesByRange: operation(({ tables }, from: number, before: number, storeId: Id) =>
    tables.Schedule.select({ ...ofStore(storeId), startTime: { from, before } }).map((row) => ({
      ...row,
      isTemp: true,
    })),
  ),

  /** A repeating deletion bears on every later range too. */
  getDeletedScheduleRequestsByRange: operation(({ tables }, from: number, before: number, storeId: Id) =>
    tables.DeletedScheduleRequest.select({ ...ofStore(storeId), scheduleStartTime: { before } }).filter(
      ({ isRepeat, scheduleStartTime }) => isRepeat || scheduleStartTime >= from,
    ),
  ),

  /** From the first staged day that can still be saved to the last; nothing when there is none. */
  getAllSchedulesRangeText: operation(periodText),

  /** Staged deletions and templates do not count. */
  getScheduleCount: operation(({ tables }, storeId: Id) => tables.Schedule.count(ofStore(storeId))),

  insertTemplate: operation(
    (database, storeId: Id, input: TemplateInput & { color: string; templateColorIdx: number }) => {
      const { schedule_type: scheduleType, holiday_type: holidayType } = kindsOf(input);
      const times = { startTimeText: input.time.startTime, endTimeText: input.time.endTime };
      const fields = { ...ofStore(storeId), name: input.name, color: input.color, ...times, scheduleType, holidayType };
      const template = database.tables.Template.select(fields)[0] ?? insert(database, 'Template', fields);
      if (template) setColorIndex(database, storeId, input.templateColorIdx + 1);
      return template;
    },
  ),

  getTemplateColorIndex: operation(
    ({ tables }, storeId: Id) => tables.TemplateColor.select(ofStore(storeId))[0]?.colorIndex ?? 0,
  ),
  updateTemplateColorIndex: operation(setColorIndex),

  fetchAllObjects,
  getTemplate: (path: string, storeId: Id) => fetchAllObjects(path, 'Template', storeId),
  getScheduleRequest: (path: string, storeId: Id) => fetchAllObjects(path, 'ScheduleRequest', storeId),
  getDeletedScheduleRequest: (path: string, storeId: Id) => fetchAllObjects(path, 'DeletedScheduleRequest', storeId),
};
