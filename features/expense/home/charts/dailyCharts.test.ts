/*
 * Runs the chart arithmetic on short lists of days and compares the outcome as compact text, so
 * that one table row holds a whole case. The months go through the axis functions first, since a
 * chart takes its base line and labels from the axis, and then into the chart and its spoken
 * sentence. Expected strings list points as x:y, with a dash for a gap, and axis labels from the
 * top down.
 */
import { amountChart, CashFlowSample, chartInWords, countChart, sampleMonths } from './dailyCharts';
import { comparisonText, dayLabel, splitAtBaseLine, type DayPoint } from './dailySeries';
import { ChartUnitCaption } from './unitCaption';
import { cardSalesAxis, cashFlowAxis, countLabels, keptApart, type AxisLabel } from './valueAxes';

/**
 * The fourth day that `days` makes. A fifth amount in a row therefore lies in the future and
 * becomes a gap.
 */
const today = '2024-07-04';
/**
 * Dates are padded for one digit, so a list may have nine days at most. The count repeats the
 * amount.
 */
const days = (...amounts: (number | null)[]) =>
  amounts.map((amount, index) => ({ date: `2024-07-0${index + 1}`, amount, count: amount }));
const written = (points: DayPoint[]) => points.map(({ x, y }) => `${x}:${y ?? '-'}`).join(' ');
const texts = (labels: AxisLabel[]) => labels.map(({ text }) => text).join(' ');
const range = (base: number, minValue: number, maxValue: number) => ({
  statisticsMedianValue: base,
  minValue,
  maxValue,
});

// Corners are cut to thousandths of a day. From 7 to 4 around 5 the share is 1000 * (5 - 7) / (4 -
// 7) = 666.6, so the corner is at 1 + 0.666. A gap does not reset the value before it: after 4, 0,
// null the 6 on day 4 still crosses from 4, and the corner is halfway through the last step, at
// 3.5.
test.each([
  ['no days', [], '', '', ''],
  ['one day', [7], '1:7', '1:7', '1:5'],
  ['a rise through it', [4, 6], '1:4 2:6', '1:5 1.5:5 2:6', '1:4 1.5:5'],
  ['a fall through it, cut to thousandths', [7, 4], '1:7 2:4', '1:7 1.666:5', '1:5 1.666:5 2:4'],
  ['a day on it', [4, 5, 6], '1:4 2:5 3:6', '1:5 2:5 3:6', '1:4 2:5 3:5'],
  ['gaps before a crossing', [4, 0, null, 6], '1:4 2:- 3:- 4:6', '1:5 2:- 3:- 3.5:5 4:6', '1:4 2:- 3:- 3.5:5'],
  ['an overdraft', [15, -5], '1:15 2:-5', '1:15 1.5:5', '1:5 1.5:5 2:-5'],
  ['a day to come', [0, 0, 0, 6, 9], '1:- 2:- 3:- 4:6 5:-', '1:- 2:- 3:- 4:6 5:-', '1:- 2:- 3:- 4:5 5:-'],
])('a base line of 5 splits %s', (_name, amounts, ...expected) => {
  const { line, above, below } = splitAtBaseLine(days(...amounts), 5, today);
  expect([line, above, below].map(written)).toEqual(expected);
});

// In the third row the reach is 225 million, to the lowest value. That gives 455 at the top, 342
// from 342.5 rounded down, and 230 - 112 = 118. In the fifth row 230.5 million would read 230 like
// the base line, so the unit drops to 100,000. A base line of 0 leaves an exponent of -2, which
// has no caption.
test.each([
  [230_000_000, 200_000_000, 300_000_000, '300 265 230 195 160', '단위: 백만원'],
  [230_000_000, 5_000_000, 1_500_000_000, '1500 865 230 -405 -1040', '단위: 백만원'],
  [230_000_000, 5_000_000, 300_000_000, '455 342 230 118 5', '단위: 백만원'],
  [12_345_678_901, 12_000_000_000, 13_000_000_000, '130 126 123 120 116', '단위: 일억원'],
  [230_000_000, 229_500_000, 230_400_000, '2305 2302 2300 2298 2295', '단위: 십만원'],
  [500, 0, 0, '1000 750 500 250 0', '단위: 원'],
  [0, 350_000, 3_533_420, '353 176 0 -176 -353', undefined],
])('cash around %d, from %d to %d', (base, lowest, highest, labels, caption) => {
  // The lowest value is in one month and the highest in the other, so an axis that looked at a
  // single month would fail. The base line comes from the first argument.
  const axis = cashFlowAxis(range(base, lowest, lowest), range(0, highest, highest));
  expect([texts(axis.labels), ChartUnitCaption(axis.exponent)]).toEqual([labels, caption]);
});

// Card sales start from one digit of the base line. In the third row 1.3 and 1.2 million both read
// 1, and with two digits 12.5 still reads 12 like the base line, so the labels end up with three.
test.each([
  [5_300_000, 900_000, 8_200_000, '9 7 5 3 0', '단위: 백만원'],
  [5_000_000, 100_000, 20_000_000, '20 12 5 -2 -10', '단위: 백만원'],
  [1_200_000, 1_100_000, 1_300_000, '130 125 120 115 110', '단위: 만원'],
  [0, 350_000, 3_533_420, '3533420 1766710 0 -1766710 -3533420', '단위: 원'],
])('card sales around %d, from %d to %d', (base, lowest, highest, labels, caption) => {
  const axis = cardSalesAxis(range(base, highest, highest), range(0, lowest, lowest));
  expect([texts(axis.labels), ChartUnitCaption(axis.exponent)]).toEqual([labels, caption]);
});

// A quarter of 3 is 0.75, which rounds down to 0 and would repeat the bottom label. Its blank text
// shows up as the double space in the expected string.
test('quarters of the largest count are blank where they come to 0', () => {
  expect([3, 85, 0].map((largest) => texts(countLabels(largest)))).toEqual(['3 2 1  0', '85 63 42 21 0', '0    0']);
});

// Equal days read as a fall of 0%, because a rise needs a strictly larger value. For 199 after 200
// the -0.5 rounds to negative zero, which prints without its sign.
test.each([
  [112, 100, '전월 동일 대비 12% 증가'],
  [100, 100, '전월 동일 대비 0% 감소'],
  [null, 50_000, '전월 동일 대비 -100% 감소'],
  [199, 200, '전월 동일 대비 0% 감소'],
  [5, 0, ''],
  [0, undefined, ''],
])('%p after %p reads "%s"', (now, before, text) => {
  expect(comparisonText(now, before)).toBe(text);
});

// Every fifth day counts by position and not by date: the sample begins on 2/21, so positions 1, 6
// and 11 are 2/21, 2/26 and 3/2. Of the places, 45 and the second 50 lie within 12 of the first 50
// and drop out.
test('today and every fifth day have a label, and labels keep clear of the earlier ones', () => {
  const { line } = countChart(sampleMonths(today));
  expect(line.map((point) => dayLabel(point, '2024-02-23')).filter(Boolean)).toEqual(['2/21', '오늘', '2/26', '3/2']);
  expect(keptApart([50, 0, 45, 50, 70], (place) => place, 12)).toEqual([50, 0, 70]);
});

// With one digit 1950 and 1000 would both read 1, so the unit becomes 100 and the top label 1900.
// The bottom label is 0, which is 1000 from the base line and further than the 950 of the highest
// day, so the plot runs from 0 to 2000.
test('a day above the top label stays in the plot, around the base line, and is read out', () => {
  const current = { ...range(1000, 300, 1950), dailyStats: days(300, null, 1950) };
  const previous = { ...range(1000, 800, 900), dailyStats: days(900, 800) };
  const chart = amountChart({ current, previous, today }, cardSalesAxis(current, previous));
  expect(chart.labels[0]?.value).toBe(1900);
  expect(chart.domain).toEqual([0, 2000]);
  expect(chartInWords(chart, '원')).toBe(
    '기준액 1,000원. 이번달 7/1 300원, 7/3 1,950원. 지난달 최저 800원, 최고 900원',
  );
});

// From 900 the lowest label is 900, so the 0 turns into a gap and the plot keeps its reach of 100.
// From 0 the bottom label is itself 0, and the day stays as a point.
test.each([
  [900, '1:- 2:950', [900, 1100]],
  [0, '1:0 2:950', [0, 2000]],
])('a day of the last month without an amount does not stretch a plot from %d', (lowest, line, domain) => {
  const current = { ...range(1000, lowest, 1100), dailyStats: days(1100) };
  const previous = { ...range(1000, lowest, 1100), dailyStats: days(0, 950) };
  const chart = amountChart({ current, previous, today }, cashFlowAxis(current, previous));
  expect([written(chart.previous), chart.domain]).toEqual([line, domain]);
});

// The sample has dates but no amounts, and its base line is 0, so neither the base line nor the
// last month gets a sentence.
test('nothing of the sample is read out', () => {
  const chart = amountChart(sampleMonths(today), cashFlowAxis(CashFlowSample, CashFlowSample));
  expect(chartInWords(chart, '원')).toBe('이번달 내역 없음');
});
