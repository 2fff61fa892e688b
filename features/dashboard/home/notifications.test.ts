/*
 * Runs notificationsOf on partial records cast to DashboardRecord, so each case holds just the
 * fields it is about.
 */
import type { DashboardRecord } from './homeRecords';
import { notificationsOf } from './notifications';

// The limit of five days is inclusive: 5 still gives a card and 6 does not. A 0 counts as a real
// figure and gives D-0, while a missing figure gives no card.
test.each([
  [{ remain: 5 }, ['D-5']],
  [{ remain: 0 }, ['D-0']],
  [{ remain: 6 }, []],
  [{ remain: null }, []],
  [null, []],
])('the battery %j', (batteryLifeRemaining, days) => {
  const cards = notificationsOf({ upperNotiVO: { batteryLifeRemaining } } as DashboardRecord);
  expect(cards.map(({ title }) => title.split(' ').at(-1))).toEqual(days);
});

test('each card counts its own matter', () => {
  // The six figures all differ, so a card that read another's field would show the wrong number.
  // The order of the cards is checked too.
  const cards = notificationsOf({
    schedule_setting_management_role: 'OWNER_AUTHORITY',
    schedule_member_request_cnt: 1,
    extra_work_pre_approval_enabled: true,
    request_extra_count: 2,
    upperNotiVO: {
      abnormalRollsCount: 3,
      not_salary_staff_count: 4,
      commute_modify_request: Array(5).fill({}),
      rollsMinTimeCount: 6,
    },
  } as DashboardRecord);
  expect(cards.map(({ key, badge }) => [key, badge])).toEqual([
    ['scheduleModifyRequest', 1],
    ['overtimeManagement', 2],
    ['rollsAbnormalList', 3],
    ['employmentInfoInput', 4],
    ['rollsModifyRequestList', 5],
    ['minWorkHourUnfulfilled', 6],
  ]);
});
