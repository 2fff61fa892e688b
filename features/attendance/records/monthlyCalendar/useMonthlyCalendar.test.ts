/*
 * Opens the hook with clients that answer at once and looks at the single request it sends for the
 * records. The reply carries no lists, since what comes back is not examined.
 */
import { getScheduleRollByStaff } from '#/api/clients/schedules';
import { CommonData } from '#/core/commonData';
import { renderSceneHook } from '#/testing/scene';
import { useMonthlyCalendar } from './useMonthlyCalendar';

jest.mock('#/api/clients/schedules', () => ({ getScheduleRollByStaff: jest.fn(async () => ({ return_code: 200 })) }));
jest.mock('#/api/clients/staff', () => ({ getStaffInfoOne: async () => ({ profileVO: {} }) }));
jest.mock('#/api/clients/user', () => ({ getRoleId: async () => ({ data: 4 }) }));

test('the first months are asked for whole, from the one to the other', async () => {
  CommonData.getInstance().setTimezone('America/New_York');
  // 02:00 on 1 April in UTC is still 31 March in New York, so the period ends with March. The
  // clocks change in between, hence the two offsets below.
  const [startTime, endTime] = [Date.parse('2025-02-10T12:00Z'), Date.parse('2025-04-01T02:00Z')];
  await renderSceneHook(() => useMonthlyCalendar({ userId: 7, storeId: 101, startTime, endTime }));
  expect(jest.mocked(getScheduleRollByStaff).mock.calls).toEqual([
    [
      7,
      {
        store_id: 101,
        start_time: Date.parse('2025-02-01T00:00-05:00'),
        end_time: Date.parse('2025-04-01T00:00-04:00') - 1,
      },
    ],
  ]);
});
