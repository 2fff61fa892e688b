/** Spreadsheets of a period's work records: ordered with a sign-in, fetched by an address that cannot be guessed. */
import { randomUUID } from 'node:crypto';
import { onClock } from '../../data/calendar';
import { fullName } from '../../data/people';
import { beginOf } from '../../data/workRecords';
import { FileReply, open, unsigned, type Call } from '../../endpoint';
import { storeOf } from '../../lookups';
import { spreadsheet, spreadsheetType } from '../../spreadsheet';
import type { ReportRows } from './data';

const headings = ['사업장', '이름', '출근', '퇴근', '근무시간(분)', '연장근무(분)', '비고'];

/**
 * Takes one store's records that begin between the body's two times, both ends included, oldest
 * first. The cells stand in the order of `headings`, so a column added, moved or dropped here
 * needs the same change there.
 */
function rowsOf(call: Call, storeId: unknown): ReportRows {
  const { world, body } = call;
  const store = storeOf(call, storeId);
  // A time that is missing gives an empty cell, so a record with only one of its checks still gets
  // a row.
  const clock = (time: number | null) => (time ? onClock(store.timezone_id, time).format('YYYY-MM-DD HH:mm') : '');
  return Object.values(world.workRecords)
    .filter((record) => record.store_id === store.store_id)
    .filter((record) => beginOf(record) >= body.start_time && beginOf(record) <= body.end_time)
    .sort((a, b) => beginOf(a) - beginOf(b))
    .map((record) => [
      store.store_name,
      fullName(world.people[record.user_id]!),
      clock(record.start_time),
      clock(record.end_time),
      record.adjust_work_minutes,
      record.extra_work_time,
      record.status === 'abnormal' ? '출퇴근 미체크' : '',
    ]);
}

/**
 * The rows are worked out when ordered and kept under a new id, so later changes to the records do
 * not reach a spreadsheet already ordered. With several stores, their rows follow one another in
 * the order of `store_ids`.
 */
export const orderReport = unsigned('POST', '/api/v3/export/download', (call) => {
  const id = randomUUID();
  call.world.attendance.reports[id] = (call.body.store_ids as unknown[]).flatMap((storeId) => rowsOf(call, storeId));
  return { download_url: `{web}/reports/${id}` };
});

export const serveReport = open('GET', '/reports/:id', ({ ids, world }) => {
  const rows = world.attendance.reports[ids.id!];
  // `reports` is a plain object, where a name such as `constructor` finds something inherited;
  // only an array counts as an ordered report.
  if (!Array.isArray(rows)) return new FileReply('text/plain', 'No such report', 404);
  return new FileReply(spreadsheetType, spreadsheet('근무기록', [headings, ...rows]));
});
