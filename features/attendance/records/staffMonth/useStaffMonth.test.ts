/*
 * Exercises the month hook in a rendered scene, with the clients for schedules, settings, roles
 * and leave mocked. Each test starts from `openJanuary`, which loads January with 100 minutes,
 * then drives the hook through its own callbacks or a return to the scene. One-time replies are
 * used up in the order of the calls, so they have to be queued before the action that loads. The
 * minutes tell the replies apart.
 */
import { act } from '@testing-library/react-native';
import { getStaffScheduleList } from '#/api/clients/staffSchedules';
import { getRoleId } from '#/api/clients/user';
import { popScene } from '#/core/scenes';
import { AuthService } from '#/core/storage/AuthService';
import { strings } from '#/core/texts/strings';
import { storeTime } from '#/core/time';
import { alerts, renderSceneHook, returnToScene, router } from '#/testing/scene';
import type { WorkRecordEditProps } from '../editor/editorProps';
import { getStaffAnnualLeave } from './annualLeave';
import { useStaffMonth } from './useStaffMonth';

jest.mock('#/api/clients/staffSchedules');
jest.mock('#/api/clients/user');
jest.mock('#/api/clients/schedules', () => ({ getStoreSetting: async () => ({}) }));
// Leave succeeds unless a test queues a rejection, so the spinner otherwise depends on the list
// alone.
jest.mock('./annualLeave', () => ({ getStaffAnnualLeave: jest.fn(async () => ({ data: { now_count: 3 } })) }));

const loadList = jest.mocked(getStaffScheduleList);
/**
 * The other totals and the schedule map are left out, so every day of such a month is an empty
 * slot.
 */
const replyWith = (minutes: number) => ({ member_info: { total_working_time: minutes } }) as never;
const january = storeTime([2025, 0, 1]);
const [february, march] = [january.add(1, 'month'), january.add(2, 'month')];

/**
 * The reset also drops calls and queued replies of an earlier test, so the call counts below start
 * from the load of January.
 */
async function openJanuary(roleId = 4) {
  await AuthService.getInstance().setStoreId(101);
  loadList.mockReset().mockResolvedValue(replyWith(100));
  const props = { userId: 7, startDate: january, endDate: january.endOf('month'), roleId };
  const month = await renderSceneHook(() => useStaffMonth(props));
  // Reads `month.current` at each call, so the pair comes from the latest render and shows heading
  // and figures together.
  const shown = () => [month.current.period.start, month.current.headerData?.totalWorkingTime];
  const apply = (start: typeof january) => act(async () => month.current.onDateApply(start));
  return { month, shown, apply };
}

test('a late reply does not replace the month that was chosen after it', async () => {
  const { shown, apply } = await openJanuary();
  let answerFebruary = (_reply: never) => {};
  loadList.mockReturnValueOnce(new Promise((resolve) => (answerFebruary = resolve)));
  await apply(february);
  loadList.mockResolvedValueOnce(replyWith(300));
  await apply(march);
  // February answers when March already shows 300; its 200 must change neither the heading nor the
  // figures.
  await act(async () => answerFebruary(replyWith(200)));
  expect(shown()).toEqual([march.valueOf(), 300]);
});

test('after a failed load the former month stays under its own heading, and the new one can be tried again', async () => {
  const { month, shown, apply } = await openJanuary();
  // The first attempt at February takes the rejection and the second the 200.
  loadList.mockRejectedValueOnce('no network').mockResolvedValueOnce(replyWith(200));
  await apply(february);
  expect([...shown(), month.current.isSpinnerShow]).toEqual([january.valueOf(), 100, false]);
  // February is already the period asked for, so only the failure makes this second choice load
  // again.
  await apply(february);
  expect(shown()).toEqual([february.valueOf(), 200]);
  // The search ends on the last millisecond of February, one before March begins.
  const search = { store_id: '101', search_start_date: february.valueOf(), search_end_date: march.valueOf() - 1 };
  expect(loadList).toHaveBeenLastCalledWith(7, search);
});

test('the month on the screen is loaded again after an edit, but not for being chosen again', async () => {
  const { apply } = await openJanuary();
  await apply(january);
  expect(loadList).toHaveBeenCalledTimes(1);
  await returnToScene({ fromWorkRecored: true });
  // Leaves a few milliseconds of real time in which a surplus third load would show up in the
  // count.
  await act(() => new Promise((resolve) => setTimeout(resolve, 5)));
  expect(loadList).toHaveBeenCalledTimes(2);
  // The scene below may show the same records.
  popScene();
  await act(() => new Promise((resolve) => setTimeout(resolve, 5)));
  expect(router.refresh.mock.calls).toEqual([[{ fromWorkRecored: true }]]);
});

test('a row opens the editor on its records', async () => {
  const { month } = await openJanuary();
  // Without a clock-in the clock-out, 9000, is the standard time and becomes `current_date`; the
  // pressed time, 0, goes unused.
  const record = { rollsId: 5, status: 'abnormal', startTime: null, endTime: 9000, standardTime: 9000 };
  await act(async () => month.current.onPressRoll([record], 0));
  expect(router.open).toHaveBeenCalledWith('workRecordAndCalendarEdit', {
    current_date: 9000,
    passed_rolls_id: [5],
    record_status: ['abnormal'],
    staff_id: 7,
    schedule_type: 1,
    byCreateWorkLogButton: false,
    prevSceneName: 'staffRecords',
    rolls: [{ rolls_id: 5, start_time_e: null, end_time_e: 9000 }],
  });
});

test('after an edit no old records stand under a failed load, whichever month is chosen then', async () => {
  const { month, shown, apply } = await openJanuary();
  // One rejection is for the load after the edit, the other for February.
  loadList.mockRejectedValueOnce('no network').mockRejectedValueOnce('no network');
  await returnToScene({ fromWorkRecored: true });
  expect([...shown(), month.current.workListData, month.current.hasFailed]).toEqual([
    ...[january.valueOf(), undefined],
    ...[[], true],
  ]);
  // Choosing a month keeps the raised edition, so January's figures from before the edit stay
  // hidden here too.
  await apply(february);
  expect(shown()).toEqual([february.valueOf(), undefined]);
  loadList.mockResolvedValueOnce(replyWith(200));
  await act(async () => void month.current.reload());
  expect(shown()).toEqual([february.valueOf(), 200]);
});

test('after an edit no old records can be pressed while the new ones are still loaded, though the leave has failed', async () => {
  const { month, shown } = await openJanuary();
  let answer = (_reply: never) => {};
  loadList.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  jest.mocked(getStaffAnnualLeave).mockRejectedValueOnce('no network');
  await returnToScene({ fromWorkRecored: true });
  // The failed leave ends the spinner while the list is still pending, so the row list has to be
  // empty by itself.
  expect([month.current.isSpinnerShow, month.current.workListData]).toEqual([false, []]);
  await act(async () => answer(replyWith(200)));
  expect(shown()).toEqual([january.valueOf(), 200]);
});

test('an empty day opens the editor on that day, and today on this moment', async () => {
  const { month } = await openJanuary();
  const press = (day: typeof january) => act(async () => month.current.onPressRoll([], day.valueOf()));
  const opensOn = () => (router.open.mock.lastCall?.[1] as WorkRecordEditProps).current_date;
  await press(january);
  expect(opensOn()).toBe(january.valueOf());
  // The press opens the editor only while the hook's scene is on top, so the scene has to come
  // back before the second press.
  await returnToScene();
  // Taken before the press, so that a moment read during it cannot be smaller, while the start of
  // today would be.
  const now = Date.now();
  await press(storeTime().startOf('day'));
  expect(opensOn()).toBeGreaterThanOrEqual(now);
});

test('a role that the opener could not read is asked for at the press', async () => {
  // Role 0 counts as unknown, which sends each press to `getRoleId`: the first is rejected, the
  // second gets 4.
  const { month } = await openJanuary(0);
  const press = () => act(async () => month.current.onPressRoll([], january.valueOf()));
  jest
    .mocked(getRoleId)
    .mockRejectedValueOnce('No network')
    .mockResolvedValueOnce({ data: 4 } as never);
  await press();
  expect(router.open).not.toHaveBeenCalled();
  await press();
  expect(router.open).toHaveBeenCalledTimes(1);
  expect(alerts.told()).toEqual([]);
});

test('a manager without full authority is refused', async () => {
  // 32 is a known role, so it is judged as it stands, without asking the server.
  const { month } = await openJanuary(32);
  await act(async () => month.current.onPressRoll([], january.valueOf()));
  expect(alerts.told()).toEqual([strings.noPermission]);
  expect(router.open).not.toHaveBeenCalled();
});
