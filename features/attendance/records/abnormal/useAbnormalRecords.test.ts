/*
 * Tests which request the hook sends for a given period, and what it lists after a reload. The
 * client functions are mocked, so the tests read the arguments sent and choose the replies.
 */
import {
  getAbnormalCommuteForStore,
  getAbnormalCommuteForStoreDate,
  type AbnormalRecordEntry,
} from '#/api/clients/workRecords';
import { CommonData } from '#/core/commonData';
import { renderSceneHook, returnToScene } from '#/testing/scene';
import { useAbnormalRecords } from './useAbnormalRecords';

jest.mock('#/api/clients/workRecords');
jest.mock('#/api/clients/user', () => ({ getRoleId: async () => ({ data: 4 }) }));

const loadAll = jest.mocked(getAbnormalCommuteForStore);
const loadDays = jest.mocked(getAbnormalCommuteForStoreDate);
const startTimestamp = Date.parse('2025-03-01T20:00Z');

// The mocks are shared by all tests, so calls and queued replies are cleared before each one; the
// default reply is an empty list.
beforeEach(() => {
  for (const load of [loadAll, loadDays]) load.mockReset().mockResolvedValue({ storeAbnormalCommuteList: [] });
});

test('a period is asked for in whole days of the workplace', async () => {
  CommonData.getInstance().setTimezone('America/New_York');
  // In New York the start is 15:00 on 1 March, a day that begins at 05:00Z. The end is 22:00 on 31
  // March, already in summer time, so that day ends 1 ms before 04:00Z.
  await renderSceneHook(() => useAbnormalRecords({ startTimestamp, endTimestamp: Date.parse('2025-04-01T02:00Z') }));
  expect(loadDays.mock.lastCall?.[0]).toMatchObject({
    start_date: Date.parse('2025-03-01T05:00Z'),
    end_date: Date.parse('2025-04-01T04:00Z') - 1,
  });
});

test('the last record goes once it is complete, also when the reply then has no list', async () => {
  const entry = { rolls_id: 1, commute_start_time: startTimestamp } as AbnormalRecordEntry;
  // The first load gets one record, the reload a reply without the list field, which has to count
  // as empty and not as a failure.
  loadAll.mockResolvedValueOnce({ storeAbnormalCommuteList: [entry] }).mockResolvedValueOnce({});
  const records = await renderSceneHook(() => useAbnormalRecords({}));
  expect(records.current.dataSource).toHaveLength(1);
  await returnToScene({ fromWorkRecored: true });
  expect([records.current.dataSource, records.current.hasFailed]).toEqual([[], false]);
});

test('half a period is none', async () => {
  await renderSceneHook(() => useAbnormalRecords({ startTimestamp }));
  expect([loadAll.mock.calls.length, loadDays.mock.calls.length]).toEqual([1, 0]);
});
