/*
 * Renders each statistic's screen without figures from the home, so that it becomes a page, and
 * checks which period its client function is asked for. The client and the settings are mocked,
 * and the calendar is replaced by a stub that hands out its onApply, through which the test then
 * chooses a period.
 */
import { act } from '@testing-library/react-native';
import { CommonData } from '#/core/commonData';
import { AuthService } from '#/core/storage/AuthService';
import { renderScene } from '#/testing/scene';
import { CommuteAbnormalStatisticsScreen } from './CommuteAbnormalStatisticsScreen';
import { CommuteLateStatisticsScreen } from './CommuteLateStatisticsScreen';
import { CommuteWorkHoursScreen } from './CommuteWorkHoursScreen';
import type { Period } from './period';
import * as client from './statisticsClient';

/**
 * Set anew at each render of the stub, so it is the latest callback. The prefix matters: Jest
 * lifts jest.mock calls above the imports and lets their factories use outer variables only if the
 * names begin with "mock".
 */
let mockApply: (period: Period) => void;
jest.mock('./statisticsClient');
jest.mock('#/ui/calendar/CalendarInput', () => ({
  CalendarInput: ({ onApply }: { onApply: typeof mockApply }) => {
    mockApply = onApply;
    return null;
  },
}));
jest.mock('#/api/clients/storeSettings', () => ({
  StoreSettingService: {
    // With a weekly maximum switched on, the work hours page keeps the current week; without one
    // it would ask for the month.
    getEnterpriseSetting: async () => ({
      data: [
        { env_id: 'WEEKLY_WORKING_HOURS_ENABLED', value: '1' },
        { env_id: 'WEEKLY_WORKING_HOURS', value: '40' },
      ],
    }),
  },
}));

afterEach(() => jest.useRealTimers());

// Each end is the midnight after the period. Its offset differs from that of the start because New
// York moves its clocks forward on 9 March 2025, inside both the week and the month.
test.each([
  [
    CommuteAbnormalStatisticsScreen,
    client.getCommuteAbnormalRateOnlyStat,
    '2025-03-01T00:00-05',
    '2025-04-01T00:00-04',
  ],
  [CommuteLateStatisticsScreen, client.getlatelyRateOnlyStat, '2025-03-01T00:00-05', '2025-04-01T00:00-04'],
  [CommuteWorkHoursScreen, client.getCommuteStat, '2025-03-03T00:00-05', '2025-03-10T00:00-04'],
])('%p asks for its first period, and for the one that is chosen', async (Screen, get, start, end) => {
  jest.useFakeTimers({ now: Date.parse('2025-03-05T12:00Z') });
  CommonData.getInstance().setTimezone('America/New_York');
  await AuthService.getInstance().setStoreId(101);
  // An empty reply is enough, as each load puts an empty object in place of missing figures.
  jest.mocked<(...query: never[]) => Promise<object>>(get).mockResolvedValue({});
  await renderScene(<Screen />);
  // The added ":00" completes the offset, and taking off 1 gives the last millisecond before that
  // midnight.
  const period = { start_time: Date.parse(`${start}:00`), end_time: Date.parse(`${end}:00`) - 1 };
  expect(get).toHaveBeenCalledWith('101', period);
  // Run inside act, so that the new request and the state changes it causes are finished before
  // the check.
  await act(async () => mockApply({ startTimestamp: 1, endTimestamp: 2 }));
  expect(get).toHaveBeenLastCalledWith('101', { start_time: 1, end_time: 2 });
});
