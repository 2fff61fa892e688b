/*
 * Checks the rules for rows without any screen: which records become rows, when they may be saved,
 * and which changes are sent. Most tests start from two stored records, change one with the
 * `with...` functions, and compare the outcome with the stored rows.
 */
import {
  blankWorkLog,
  getChangeOfWorkLog,
  updateRolls,
  validEveryWorkLog,
  withEnd,
  withStart,
  withWorkingToggled,
  type WorkLog,
} from './workLogs';

const hour = 3_600_000;
const [nine, noon, six] = [9 * hour, 12 * hour, 18 * hour];
const roll = (rolls_id: number, start_time_e: number | null, end_time_e: number | null) => ({
  rolls_id,
  start_time_e,
  end_time_e,
});
/**
 * The first record starts 30 seconds past nine, to show what picking whole minutes does to a
 * stored time.
 */
const stored = updateRolls([roll(1, nine + 30_000, noon), roll(2, noon, six)], [1, 2], 'normal');
const [morning, afternoon] = stored as [WorkLog, WorkLog];

/**
 * Reduces each change to id, modify type, start and end, in the order in which it is sent.
 */
const sent = (...logs: WorkLog[]) =>
  getChangeOfWorkLog(logs, stored, { store_id: '101', user_id: 7 }).map((change) => [
    change.rolls_id,
    change.modify_type,
    change.start_time,
    change.end_time,
  ]);

test('only the named records become rows, each with the status at its place among them', () => {
  // Record 9 is not named, so record 1 takes the first status, 'abnormal', and is not at work
  // despite its missing end. Record 2 has an end of 0, which counts as none, so it is at work.
  // Record 3 has a start of 0 and is incomplete.
  const rolls = [roll(9, nine, null), roll(1, nine, null), roll(2, nine, 0), roll(3, 0, six)];
  const logs = updateRolls(rolls, [1, 2, 3], ['abnormal', 'normal', 'normal']);
  expect(logs.map((log) => [log.rolls_id, log.isWorking, validEveryWorkLog([log], logs)])).toEqual([
    [1, false, false],
    [2, true, true],
    [3, false, false],
  ]);
});

test('the end of a night that is picked on its evening leaves the clock-in, and can be saved once it is on the next day', () => {
  const evening = 22 * hour + 3 * 60_000;
  const night = updateRolls([roll(1, evening, null), roll(2, noon, noon)], [1, 2], 'abnormal');
  const [forgotten, withoutLength] = night as [WorkLog, WorkLog];
  // 06:00 on the same day lies before the start at 22:03, so the row must wait. 30 hours is 06:00
  // on the next day.
  const sameEvening = withEnd(forgotten, 6 * hour);
  expect(sameEvening).toMatchObject({ start_time_e: evening, end_time_e: 6 * hour });
  const canBeSaved = (...logs: WorkLog[]) => validEveryWorkLog(logs, night);
  expect(canBeSaved(sameEvening, withoutLength)).toBe(false);
  expect(canBeSaved(withEnd(sameEvening, 30 * hour), withoutLength)).toBe(true);
  // Equal times hold up a new row, though the stored noon-to-noon record above passes because it
  // was left alone.
  expect(canBeSaved(withStart(withEnd(blankWorkLog(), noon), noon))).toBe(false);
});

test('a record that is no longer at work needs an end again', () => {
  // The first toggle drops the end at 18:00, and the second does not bring it back, so the row is
  // incomplete.
  const atWork = withWorkingToggled(afternoon);
  expect([atWork, withWorkingToggled(atWork)].map((log) => validEveryWorkLog([log], stored))).toEqual([true, false]);
});

test.each<[string, WorkLog, unknown[]]>([
  ['left alone', morning, [1, 0, nine + 30_000, noon]],
  ['picked again at the same minute', withStart(morning, nine + 30_000), [1, 1, nine, noon]],
  ['opened again', withWorkingToggled(morning), [1, 2, nine + 30_000, null]],
  ['moved', withEnd(withStart(morning, hour), nine), [1, 3, hour, nine]],
])('a record %s is sent beside the untouched one', (_change, log, change) => {
  // Picking 9:00:30 again gives 9:00:00, which differs from the stored time and makes type 1.
  // Opening the record drops its end, which makes type 2. The untouched afternoon is still sent,
  // with type 0.
  expect(sent(log, afternoon)).toEqual([change, [2, 0, noon, six]]);
});

test('added records have no id, and removed ones follow with their stored times', () => {
  const added = withEnd(withStart(blankWorkLog(), hour), nine);
  // The added row has no stored twin, so it gets id 0 and type 3. Record 1 is absent from the rows
  // and comes last with type 4.
  expect(sent(afternoon, added)).toEqual([
    [2, 0, noon, six],
    [0, 3, hour, nine],
    [1, 4, nine + 30_000, noon],
  ]);
});
