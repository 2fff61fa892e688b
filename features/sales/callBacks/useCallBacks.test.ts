/*
 * Runs useCallBacks against a mocked service and follows which months it asks for and which days
 * it shows after a choice, a failure, a retry and a return to the app. The mock answers with a
 * single call-back on the first day asked for and writes that day into the memo, which tells the
 * tests what month an entry came from.
 */
import { act } from '@testing-library/react-native';
import { CommonData } from '#/core/commonData';
import { storeTime } from '#/core/time';
import { renderSceneHook, returnToApp } from '#/testing/scene';
import { getCallBackList } from '../service/SalesService';
import { useCallBacks } from './useCallBacks';

jest.mock('../service/SalesService');
const list = jest.mocked(getCallBackList);

beforeEach(() => {
  // In Auckland the new year has begun.
  jest.useFakeTimers({ now: new Date('2026-12-31T21:00+09:00') });
  // The instant set above is noon UTC on 31 December, which is 01:00 on 1 January 2027 in
  // Auckland. Hence the first request expected is for January 2027.
  CommonData.getInstance().setTimezone('Pacific/Auckland');
  // mockReset drops the counted calls and any queued answer of the test before, and the usual
  // answer with them, so that is set again here.
  list.mockReset().mockImplementation(async (firstDay) => ({
    [firstDay]: { scheduleList: [{ scheduleType: 1, salesStoreLeadId: 7, memo: firstDay }] },
  }));
});
afterEach(() => jest.useRealTimers());

it("loads the workplace's whole month, then the whole of a chosen one, also when the app returns", async () => {
  const screen = await renderSceneHook(useCallBacks);
  const february = storeTime('2028-02-01');
  await act(async () => screen.current.onPressChangeSelectedDate(february, february.endOf('month')));
  await returnToApp();
  // The hook passes a pause of 100 ms to useReturnToApp. The fake clock has to be moved that far
  // before the third request is made.
  await act(() => jest.advanceTimersByTimeAsync(100));
  // 2028 is a leap year, so the whole month ends on the 29th.
  const chosen = ['20280201', '20280229'];
  expect(list.mock.calls).toEqual([['20270101', '20270131'], chosen, chosen]);
});

it('shows no call-backs of another month under one that could not be loaded, and tries that one again', async () => {
  const screen = await renderSceneHook(useCallBacks);
  const july = storeTime('2025-07-01');
  // Rejects one call only, so the retry below gets the mock's usual answer.
  list.mockRejectedValueOnce('no network');
  await act(async () => screen.current.onPressChangeSelectedDate(july, july.endOf('month')));
  expect([screen.current.scheduleList[0]?.yyyymmdd, screen.current.issueList]).toEqual(['20250701', []]);

  await act(async () => screen.current.onRetry?.());
  expect(screen.current).toMatchObject({ issueList: [{ memo: '20250701' }], onRetry: undefined });
});

it("keeps a month's own call-backs when loading them again fails", async () => {
  const screen = await renderSceneHook(useCallBacks);
  list.mockRejectedValueOnce('no network');
  await returnToApp();
  await act(() => jest.advanceTimersByTimeAsync(100));
  // Shows that a second load was really tried; without this the kept row would prove nothing.
  expect(list).toHaveBeenCalledTimes(2);
  expect(screen.current.issueList).toHaveLength(1);
});
