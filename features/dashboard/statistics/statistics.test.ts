/*
 * Checks the calculations behind the statistics without rendering anything: periods, sentences,
 * bars, row figures, names, search and the order of the cards. Each test feeds a small reply to
 * the functions and compares the result with literal values. Language, time zone and clock are
 * fixed before every test, since the expected texts and dates depend on them.
 */
import { CommonData } from '#/core/commonData';
import { strings } from '#/core/texts/strings';
import { cardOrderOf } from './cardOrder';
import { lateness } from './lateness';
import { missedChecks } from './missedChecks';
import { currentMonth, currentWeek, weeksOf } from './period';
import { searchStaff } from './statistic';
import { workHours, workHoursOfWeek } from './workHours';

/**
 * Takes the midnight after the period as its end and steps back one millisecond, to match the last
 * instant that endOf gives.
 */
const period = (start: string, end: string) => ({
  startTimestamp: Date.parse(start),
  endTimestamp: Date.parse(end) - 1,
});
/**
 * The clocks go forward on 8 March 2026, so this stretch is an hour short of fourteen full days
 * and yet has to count as two weeks.
 */
const twoWeeks = period('2026-03-02T00:00-05:00', '2026-03-16T00:00-04:00');

beforeEach(() => {
  strings.setLanguage('ko');
  CommonData.getInstance().setTimezone('America/New_York');
  // In New York it is still Sunday, the day on which the clocks go back.
  jest.useFakeTimers({ now: Date.parse('2026-11-02T03:00Z') });
});
// Gives the real clock back, so that the fixed time does not outlive its test.
afterEach(() => jest.useRealTimers());

// The week from 26 October lasts 169 hours but runs over 6 days from its first date to its last,
// which makes 0 whole weeks and 1 begun. November has 29 such days: 4 whole weeks and 1 begun. By
// UTC it is already Monday, so a week taken from that clock would be the wrong one.
test("periods are the workplace's, and an hour more or less makes no further week", () => {
  expect(currentWeek()).toEqual(period('2026-10-26T00:00-04:00', '2026-11-02T00:00-05:00'));
  expect(currentMonth()).toEqual(period('2026-11-01T00:00-04:00', '2026-12-01T00:00-05:00'));
  expect([currentWeek(), twoWeeks, currentMonth()].map(weeksOf)).toEqual([1, 2, 5]);
});

// Columns are the two rates, the emphasised word and the lengths of the bars. One rate of 0 is
// enough for no emphasis, and two of them must give empty bars, not the result of 0 / 0.
test.each([
  [5, 0, undefined, [1, 0]],
  [0, 0, undefined, [0, 0]],
  [3, 3, '출근과 퇴근', [1, 1]],
  [4, 2, '출근 체크', [1, 0.5]],
  [1, 4, '퇴근 체크', [0.25, 1]],
])('missed: %d of the clock-ins, %d of the clock-outs', (start, end, word, bars) => {
  const store_abnormal_commute_stat = { rolls_start_abnormal_rate: start, rolls_end_abnormal_rate: end };
  const { highlight, chartList } = missedChecks({ store_abnormal_commute_stat });
  expect([highlight, chartList?.map(({ value }) => value)]).toEqual([word, bars]);
});

// The last column is the label of the average's bar, where 2.5 is rounded up to 3. The third case
// fixes that an equal average is worded as the better one.
test.each([
  [0, 2, '0회입니다. 앞으로도', '2회'],
  [2, 0, '2회입니다. 지각 관리에', '0회'],
  [4, 4, '4회입니다. 지난 3달 평균보다 낮습니다. 앞으로도', '4회'],
  [4, 2.5, '4회입니다. 지난 3달 평균보다 높습니다. 지각 관리에', '3회'],
])('late %d times against %d', (total_lately, average_lately, words, average) => {
  const { sentence, chartList } = lateness({ total_lately, average_lately });
  expect(sentence).toContain(words);
  expect(chartList?.[1]?.unitString).toBe(average);
});

/**
 * The total doubles as the id, which is enough because the tests look only at the figures. All
 * times are minutes, and overtime and vacation are contained in the total.
 */
const worker = (total: number, extra = 0, vacation = 0) => ({
  user_id: total,
  total_actually_work_time: total,
  total_extra_work_time: extra,
  total_vacation_time: vacation,
});

// 52 hours over two weeks make 104 hours, or 6240 minutes. Exactly that much fills the bar without
// being overtime. At 6300 the person's own total becomes the whole: vacation is 630 / 6300 = 10,
// overtime 135 / 6300 = 2.1, and the remaining 5535 / 6300 = 87.9, with fractions dropped to 10, 2
// and 87.
test('the maximum grows with the period, and whoever passes it fills the bar in red', () => {
  const { periodLine, figuresOf } = workHours({}, 52, twoWeeks);
  expect(periodLine).toBe('(선택하신 기간의 최대근무시간: 104시간)');
  expect(figuresOf(worker(6240))).toMatchObject({ overTime: false, progress: 100 });
  expect(figuresOf(worker(6300, 135, 630))).toMatchObject({
    overTime: true,
    progress: 87,
    paidVac: 10,
    addWork: 2,
    subValueString: '연장근무 2시간 15분',
  });
});

// The longest time, 100 minutes, stands for the full bar, so 29 minutes fill 29. The average of
// 64.5 minutes loses its half and reads as 1 hour and 4 minutes. Where the longest time is itself
// 0, the figures must come out as 0 and not as NaN.
test('without a maximum the longest time fills the bar', () => {
  const stat = { work_time_stat: [worker(29), worker(100)], average_of_working_time_to_minutes: 64.5 };
  const { highlight, periodLine, figuresOf } = workHoursOfWeek(stat, currentWeek());
  expect([highlight, periodLine]).toEqual(['1시간 4분', undefined]);
  expect(stat.work_time_stat.map(figuresOf)).toMatchObject([{ progress: 29 }, { progress: 100, overTime: false }]);
  expect(workHours({}, 0, twoWeeks).figuresOf(worker(0))).toMatchObject({ progress: 0, paidVac: 0, addWork: 0 });
});

// Five people are over the maximum: three are named and the other two are only counted. The
// maximum comes as text here, a form that the client's type allows beside a number.
test('the card names three of those above the maximum', () => {
  const card = workHoursOfWeek({ weekly_working_hours: '52', over_time_worker: [...'abcde'] }, currentWeek());
  expect(card.periodLine).toBe('(2026.10.26 ~ 2026.11.01)');
  expect(card.names).toMatchObject([{ names: 'a, b, c', others: '외 2명' }]);
});

// Id and late count are the same number, so the expected ids also show the order: joaKIM with 3
// comes before Kim with 0. The null name must neither match nor throw, and an empty text leaves
// the list in its first order.
test('a search ignores case and puts the highest figure first', () => {
  const staff = ['Kim', null, 'Lee', 'joaKIM'].map((username, id) => ({
    user_id: id,
    username,
    rolls_start_lately: id,
  }));
  const statistic = lateness({ commuteLatelyStatList: staff });
  expect(searchStaff(statistic, 'kIm').map(({ user_id }) => user_id)).toEqual([3, 0]);
  expect(searchStaff(statistic, '')).toEqual(staff);
});

// An unknown key keeps its place in the order. The switch turns a card off as the number 0 as well
// as the text. When the only card is off, or the saved value does not parse, the default order
// takes over.
test.each([
  ['["total_work_time","other","rolls_abnormal_rate"]', '1', ['total_work_time', 'other', 'rolls_abnormal_rate']],
  ['["total_work_time","commute_lateness_count"]', 0, ['commute_lateness_count']],
  ['["total_work_time"]', '0', ['rolls_abnormal_rate']],
  ['{', '1', ['rolls_abnormal_rate']],
])('the order %s with work time switched to %j', (order, value, cards) => {
  const rows = [
    { env_id: 'STATISTICS_ROLLS_LIST', env_type: 'TEXT', value: order },
    { env_id: 'TOTAL_WORK_TIME_ENABLED', env_type: 'BOOLEAN', value },
  ];
  expect(cardOrderOf(rows)).toEqual(cards);
});

// The work hours have no maximum here, and the names are then those with the most and the least
// overtime. The lateness has a single line, for whoever comes late most often.
test('people are named for what they stand out in', () => {
  const statistics = [
    workHours({ long_time_worker: '한가람', short_time_worker: '이나래' }, 0, twoWeeks),
    missedChecks({ best_commuter: '한가람', abnormal_king: '이나래' }),
    lateness({ best_later: '이나래' }),
  ];
  const lines = statistics.flatMap(({ names }) => names.map(({ label, names: shown }) => `${label} ${shown}`));
  expect(lines).toEqual([
    '연장근무가 가장 많은 직원 한가람',
    '연장근무가 가장 적은 직원 이나래',
    '체크를 가장 잘 하는 직원 한가람',
    '체크를 가장 많이 깜빡하는 직원 이나래',
    '지각을 가장 많이 한 직원 이나래',
  ]);
});

// Both statistics are built from an empty reply, which shows that these row figures depend on the
// person alone and not on the totals of the store.
test("a person's missed checks and late arrivals stand against all of theirs", () => {
  const missed = { user_id: 1, rolls_abnormal_rate: 10, rolls_abnormal: 2, check_total: 20 };
  expect(missedChecks({}).figuresOf(missed)).toMatchObject({ valueString: '10%', subValueString: '2/20회' });
  const late = { user_id: 1, rolls_start_lately: 3, rolls_total: 30 };
  expect(lateness({}).figuresOf(late)).toMatchObject({ valueString: '3회', subValueString: '30회' });
});
