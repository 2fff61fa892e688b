/*
 * Checks the chart's layout by its numbers, without drawing anything. Months are built from three
 * counts and given to layOutFluctuation, and the tests read back the bars, labels and month names.
 * The segments of a month come in the order resigned, employed, joined, which the destructuring
 * and the expected labels rely on.
 */
import type { StaffFluctuationStat } from '#/api/clients/staff';
import { layOutFluctuation } from './fluctuationChart';

/**
 * The counts are unknown and the result is cast, so that a test can pass null or undefined as the
 * server might.
 */
const month = (staff_total_count: unknown, staff_join_count: unknown, staff_resign_count: unknown) =>
  ({ index_datename: '2026-03', staff_total_count, staff_join_count, staff_resign_count }) as StaffFluctuationStat;

const labelsOf = (...months: StaffFluctuationStat[]) =>
  layOutFluctuation(months).segments.map(({ label }) => label && [label.text, label.colour]);

const white = '#ffffff';
const black = '#000000';

test('the bars fill the plot, joined people on top of those employed, resigned ones below the zero line', () => {
  // The values run from -2 to 12, a range of 14 on a plot 140 high, so one person is 10 points.
  // Zero lies at 30 + 12 * 10 = 150; the employed reach up to 50 and the joined from there to 30.
  const { segments, months } = layOutFluctuation([month(10, 2, 2)]);
  const [resigned, employed, joined] = segments.map(({ y, height }) => [Math.round(y), Math.round(height)]);
  expect([joined, employed, resigned]).toEqual([
    [30, 20],
    [50, 100],
    [150, 20],
  ]);
  // The first of four months is 60 wide and has its middle at 10 + 30 = 40; a bar 30 wide then
  // starts at 25.
  expect(segments.map(({ x }) => x)).toEqual([25, 25, 25]);
  expect(months).toEqual([{ x: 40, name: 'Mar' }]);
});

// The limit is a share of 0.16 of the range. With 10, 1 and 2 the range is 13, and 2 / 13 is about
// 0.154, just small enough to go outside; with three fives each share is a third.
test.each([
  [
    'small changes are named in black beside their bars',
    [month(10, 1, 2)],
    [
      ['-2', black],
      ['10', white],
      ['1', black],
    ],
  ],
  [
    'large ones in white inside',
    [month(5, 5, 5)],
    [
      ['-5', white],
      ['5', white],
      ['5', white],
    ],
  ],
  [
    'nothing is said of 0, nor of what the server left out',
    [month(0, null, undefined)],
    [undefined, undefined, undefined],
  ],
])('%s', (_, months, labels) => {
  expect(labelsOf(...months)).toEqual(labels);
});

test('a label inside lies in the middle of its bar, one outside clear of it', () => {
  // The joined bar ends at 30 and its label's middle is 8 above, at 22; the resigned bar ends at
  // 170 with its label at 178.
  const { segments } = layOutFluctuation([month(10, 1, 2)]);
  const [resigned, employed, joined] = segments;
  expect(employed!.label!.middle).toBeCloseTo(employed!.y + employed!.height / 2);
  expect(joined!.label!.middle).toBeLessThan(joined!.y - 6);
  expect(resigned!.label!.middle).toBeGreaterThan(resigned!.y + resigned!.height + 6);
});

test('a month that cannot be read has no name', () => {
  const names = ['2026-12', '', 5, null].map((index_datename) => {
    return layOutFluctuation([{ ...month(1, 0, 0), index_datename } as StaffFluctuationStat]).months[0]!.name;
  });
  expect(names).toEqual(['Dec', '', '', '']);
});

test('figures of 0 give bars without height, and a fifth month has no place', () => {
  // With all counts 0 the range would be 0 too; the layout uses 1 instead, which keeps every y
  // finite.
  const { segments, months } = layOutFluctuation(Array.from({ length: 5 }, () => month(0, 0, 0)));
  expect(months).toHaveLength(4);
  expect(segments.every(({ y, height }) => Number.isFinite(y) && height === 0)).toBe(true);
});
