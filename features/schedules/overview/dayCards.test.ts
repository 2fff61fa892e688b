/*
 * Checks the texts of the day cards and the bounds of the month grid against fixed times. One
 * overnight shift, 22:00 to 06:00, serves as the group throughout; each case overrides a few
 * fields of it or of a member.
 */
import type { ScheduleDayGroup, ScheduleDayMember } from '#/api/clients/schedules';
import { storeTime } from '#/core/time';
import { at, setClock } from '../engine/testRecords';
import { monthGrid } from './calendar/monthGrid';
import { groupHours, headCount, memberLines } from './dayCards';

setClock();

const night = {
  tabs_name: '야간',
  schedule_type: 1,
  join_count: 5,
  schedule_start_time: at('01-31 22:00'),
  schedule_end_time: at('02-01 06:00'),
} as ScheduleDayGroup;
const member = (known: Partial<ScheduleDayMember>) =>
  ({ user_name: '아라', position: 1, status: null, work_flag: 0, ...known }) as ScheduleDayMember;
const [came, left] = [{ commute_start_time: at('01-31 21:55') }, { commute_end_time: at('02-01 06:05') }];
/**
 * The shift ends at 06:00, so these stand one minute before its end and exactly on it. The end
 * itself already counts as over, which is why an empty record gives an absence at the second and
 * nothing at the first.
 */
const [during, after] = [at('02-01 05:59'), at('02-01 06:00')];

test('a card names the day on which a night ends, and counts those with a record', () => {
  expect(groupHours(night)).toBe('22:00 - 06:00(01일)');
  expect(headCount({ ...night, members: [member({ status: 'abnormal' }), member(came)] })).toBe('1/5명');
});

// A lone clock-out shows 06:05 without its day, because the day is named only by comparison with a
// start. Time off (type 2) hides both times and badge, while the group without a schedule keeps
// the times and loses the badge.
test.each([
  [{ ...came, ...left }, {}, after, '21:55 - 06:05(01일)'],
  [{ ...came, work_flag: 1 }, {}, during, '21:55 - 근무중, 지각'],
  [{ ...came, status: 'abnormal' }, {}, after, '21:55 - 퇴근 미체크'],
  [left, {}, after, '출근 미체크 - 06:05, 결근'],
  [{}, {}, during, ''],
  [{}, {}, after, 'no record, 결근'],
  [{ resign: true, work_flag: 1 }, {}, after, 'no record, 퇴직자'],
  [{ ...came, work_flag: 1 }, { schedule_type: 2 }, after, ''],
  [{ ...came, work_flag: 1 }, { tabs_name: '일정 없음' }, after, '21:55 - 근무중'],
])('a row for %j in %j', (known, group, now, shown) => {
  const { times, hasNoRecord, badge } = memberLines(member(known), { ...night, ...group }, now);
  const lines = [times && `${times.start.text} - ${times.end.text}`, hasNoRecord && 'no record', badge];
  expect(lines.filter(Boolean).join(', ')).toBe(shown);
});

test.each([
  ['2024-09-15', '20240901', '20241012'],
  ['2024-03-15', '20240225', '20240406'],
])("the calendar around %s runs from %s to %s on the workplace's clock", (day, first, last) => {
  setClock('America/New_York');
  const cells = monthGrid(storeTime(day));
  expect([cells.length, cells[0]!.yyyymmdd, cells.at(-1)!.yyyymmdd]).toEqual([42, first, last]);
  // The March grid spans 10 March 2024, a 23-hour day in New York. Stepping by 24 hours instead of
  // calendar days would put the later cells at 01:00, and this line would list them.
  expect(cells.filter(({ dateKey }) => storeTime(dateKey).format('HH:mm') !== '00:00')).toEqual([]);
});
