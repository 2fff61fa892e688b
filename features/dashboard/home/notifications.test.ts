import type { DashboardRecord } from './homeRecords';
import { notificationsOf } from './notifications';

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
