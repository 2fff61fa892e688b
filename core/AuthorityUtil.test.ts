import { AuthorityUtil } from './AuthorityUtil';
import { CommonData } from './commonData';
import { storeTime } from './time';

test.each([
  [[4, 6], 'OWNER'],
  [[16, 18], 'FULL'],
  [[32, 34], 'MID'],
  [[8, 10, 64, 66, undefined, '4'], 'LOOK'],
])('role ids %j give %s', (ids, authority) => {
  expect(ids.map(AuthorityUtil.getAuthorityByRollId)).toEqual(ids.map(() => authority));
});

describe('a work period placed on another day', () => {
  const format = 'YYYY-MM-DD HH:mm:ss';

  afterEach(() => CommonData.getInstance().setTimezone(''));

  test.each([
    [
      'by day',
      '2024-03-01 09:00:00',
      '2024-03-01 18:00:00',
      '2024-05-05',
      '2024-05-05 09:00:00',
      '2024-05-05 18:00:00',
    ],
    [
      'over night',
      '2024-03-01 22:00:00',
      '2024-03-02 06:00:00',
      '2024-05-05',
      '2024-05-05 22:00:00',
      '2024-05-06 06:00:00',
    ],
    [
      'around the clock',
      '2024-03-01 09:30:40',
      '2024-03-01 09:30:10',
      '2024-05-05',
      '2024-05-05 09:30:40',
      '2024-05-06 09:30:10',
    ],
    [
      'from a longer month',
      '2024-01-31 22:00:00',
      '2024-01-31 23:00:00',
      '2024-04-30',
      '2024-04-30 22:00:00',
      '2024-04-30 23:00:00',
    ],
    [
      'to the next month',
      '2024-01-31 22:00:00',
      '2024-02-01 06:00:00',
      '2024-04-30',
      '2024-04-30 22:00:00',
      '2024-05-01 06:00:00',
    ],
    [
      'over a clock change',
      '2024-01-31 22:00:00',
      '2024-02-01 06:00:00',
      '2024-03-09',
      '2024-03-09 22:00:00',
      '2024-03-10 06:00:00',
    ],
  ])('%s', (_case, start, end, date, newStart, newEnd) => {
    for (const zone of ['Asia/Seoul', 'America/New_York']) {
      CommonData.getInstance().setTimezone(zone);
      const read = (text: string) => storeTime(text, format).valueOf();
      const placed = AuthorityUtil.rearrangeCommuteTime(
        read(start),
        read(end),
        storeTime(date, 'YYYY-MM-DD').valueOf(),
      );
      expect(storeTime(placed.startTime).format(format)).toBe(newStart);
      expect(storeTime(placed.endTime).format(format)).toBe(newEnd);
    }
  });
});
