/*
 * Checks workInMonth with records at both edges of December 2025, one without a clock-out and one
 * from another workplace. They replace the records and overtime of a fresh world, which still
 * supplies the workplace and its time zone.
 */
import { hour } from './calendar';
import { workInMonth } from './monthOfWork';
import type { Overtime, WorkRecord } from './workRecords';
import { createWorld } from './world';

/**
 * The written offset fixes the moment, whatever zone the test runs in.
 */
const record = (rolls_id: number, clockIn: string, known: Partial<WorkRecord> = {}): WorkRecord => ({
  rolls_id,
  store_id: 101,
  user_id: 2003,
  start_time: Date.parse(`${clockIn}+09:00`),
  end_time: Date.parse(`${clockIn}+09:00`) + 5 * hour,
  status: 'normal',
  adjust_work_minutes: 240,
  extra_work_time: 60,
  is_owner_made_start: false,
  is_owner_made_end: false,
  ...known,
});

/**
 * Only the difference between the two times counts, so each request is worth 60 minutes.
 */
const request = (rolls_id: number, request_status: Overtime['request_status']): Overtime => ({
  rolls_extra_request_id: rolls_id,
  rolls_id,
  request_status,
  start_time: hour,
  end_time: 2 * hour,
  memo: '',
  decision_memo: '',
});

const byRecord = <Row extends { rolls_id: number }>(rows: Row[]) =>
  Object.fromEntries(rows.map((row) => [row.rolls_id, row]));

test("a month's work is the complete records that begin in it on the workplace's clock, and the approved overtime", () => {
  const records = [
    record(1, '2025-11-30T23:00'),
    record(2, '2025-12-01T00:00'),
    record(3, '2025-12-15T09:00'),
    record(4, '2025-12-31T23:00'),
    record(5, '2026-01-01T00:00'),
    record(6, '2025-12-16T09:00', { end_time: null }),
    record(7, '2025-12-17T09:00', { store_id: 201 }),
  ];
  const requests = [request(1, 'CONFIRM'), request(2, 'CONFIRM'), request(3, 'REQUEST'), request(4, 'DENIED')];
  const world = {
    ...createWorld(),
    workRecords: byRecord(records),
    overtime: byRecord(requests),
  };

  // Records 2, 3 and 4 count, so 3 * 240 = 720 minutes. Request 1 is approved too, but its record
  // begins in November, which leaves only the 60 minutes of request 2.
  expect([...workInMonth(world, 101, '2025-12')]).toEqual([[2003, { days: 3, minutes: 720, overtimeMinutes: 60 }]]);
});
