import {
  cardsOf,
  dailyHoursText,
  durationText,
  monthlyHours,
  weeklyMinutes,
  withoutCard,
  workingDays,
} from './workPattern';

const shift = (dayType: number, startTime: string, endTime: string) => ({ dayType, startTime, endTime });
const legal = { unitTime: 4, breakTime: 30 };
const noBreaks = { unitTime: 0, breakTime: 0 };

test.each([
  ['09:00', '18:00', 4, 30, 60, 480],
  ['09:00', '17:59', 4, 30, 30, 509],
  ['09:00', '13:30', 4, 30, 30, 240],
  ['09:00', '13:00', 4, 30, 0, 240],
  ['09:00', '18:00', 0, 30, 0, 540],
  ['09:00', '18:00', 4, 0, 0, 540],
  ['09:00', '17:40', 4, 20, 40, 480],
  ['16:00', '24:00', 0, 0, 0, 480],
  ['22:00', '30:00', 4, 30, 30, 450],
  ['22:00', '06:00', 4, 30, 30, 450],
  ['23:30', '40:00', 8, 60, 60, 930],
])('%s to %s, after %i hours %i minutes off: %i of break, %i of work', (from, to, unitTime, breakTime, rest, work) => {
  expect(cardsOf([shift(1, from, to)], { unitTime, breakTime })).toMatchObject([
    { breakTime: rest, realTotalTime: work },
  ]);
});

test.each([
  [0, 0],
  [240, 18],
  [720, 53],
  [899, 66],
  [900, 79],
  [2400, 209],
  [3000, 253],
])('%i minutes a week are %i hours a month', (minutes, hours) => {
  expect(monthlyHours(minutes)).toBe(hours);
});

test('days with the same hours share a card, and each of them counts', () => {
  const week = [shift(2, '09:00', '18:00'), shift(3, '09:00', '17:00'), shift(1, '09:00', '18:00')];
  expect(cardsOf(week, legal)).toMatchObject([
    { title: '화 / 월', dayType: '2,1', realTotalTime: 480 },
    { title: '수', dayType: '3', realTotalTime: 450 },
  ]);
  expect(weeklyMinutes(week, legal)).toBe(1410);
  expect(dailyHoursText(week, legal)).toBe('7.83');
});

test('two shifts on a day are one working day, and go together', () => {
  const week = [shift(1, '09:00', '12:00'), shift(1, '18:00', '20:03'), shift(6, '10:00', '13:00')];
  expect(workingDays(week)).toBe(2);
  expect(dailyHoursText(week, noBreaks)).toBe('4.03');
  expect(withoutCard(week, cardsOf(week, noBreaks)[0]!)).toEqual([week[2]]);
});

test('durations', () => {
  expect([0, 59, 60, 270].map(durationText)).toEqual(['0분', '59분', '1시간', '4시간30분']);
});
