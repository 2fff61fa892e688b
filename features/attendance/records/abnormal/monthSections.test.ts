/*
 * Checks that records fall into the months of the workplace's time zone and not of UTC, in the
 * right order, also where the clocks change.
 */
import type { AbnormalRecordEntry } from '#/api/clients/workRecords';
import { CommonData } from '#/core/commonData';
import { generateDataSource } from './monthSections';

const entry = (rolls_id: number, start: string | null, end: string | null = null) =>
  ({
    rolls_id,
    commute_start_time: start && Date.parse(start),
    commute_end_time: end && Date.parse(end),
  }) as AbnormalRecordEntry;

test('records stand under the workplace’s months, newest first, and equal ones in the server’s order', () => {
  CommonData.getInstance().setTimezone('Asia/Seoul');
  // Seoul is nine hours ahead of UTC, so record 2 is at 23:59 on 28 February and record 3 at
  // midnight on 1 March. Record 4 is placed by its clock-out.
  const sections = generateDataSource([
    entry(1, '2024-03-10T00:00Z'),
    entry(2, '2025-02-28T14:59Z'),
    entry(3, '2025-02-28T15:00Z'),
    entry(4, null, '2025-03-20T09:00Z'),
    entry(5, '2025-02-28T15:00Z'),
  ]);
  expect(sections.map(({ title, data }) => [title, data.map(({ rolls_id }) => rolls_id)])).toEqual([
    ['March 2025', [4, 3, 5]],
    ['February 2025', [2]],
    ['March 2024', [1]],
  ]);
});

test('a month in which the clocks change begins at its own midnight', () => {
  CommonData.getInstance().setTimezone('America/New_York');
  // New York leaves summer time on 2 November 2025. A month start worked out with the offset of 20
  // November would be an hour late and cut off the record of 1 November.
  const times = [
    '11-20T12:00-05:00',
    '11-01T00:00-04:00',
    '10-31T23:59-04:00',
    '03-20T12:00-04:00',
    '02-28T23:59-05:00',
  ];
  const sections = generateDataSource(times.map((time, id) => entry(id, `2025-${time}`)));
  expect(sections.map(({ data }) => data.map(({ rolls_id }) => rolls_id))).toEqual([[0, 1], [2], [3], [4]]);
});
