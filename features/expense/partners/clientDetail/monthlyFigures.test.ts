import type { MonthlyOperatingStat } from '../../frame/service/home';
import { comparisonLine, monthsOf, scaleOf } from './monthlyFigures';

const month = (revenue: number, purchase = 0) => ({ label: '7월', revenue, purchase, uncollected: 0 });

test.each([
  [3_456_000, [0, 1_000_000, 2_000_000, 3_000_000], '단위: 백만원'],
  [98_000, [0, 30_000, 60_000, 90_000], '단위: 만원'],
  [1_200, [0, 1_000], '단위: 천원'],
  [0, [0], '단위: 원'],
  [-500, [0], '단위: 원'],
  [200_000_000_000, [0, 100_000_000_000, 200_000_000_000], ''],
])('the scale up to %d', (largest, values, unitLine) => {
  const scale = scaleOf([month(largest), month(0)]);
  expect(scale.ticks).toEqual(values.map((value) => ({ value, label: String(value)[0] })));
  expect(scale.unitLine).toBe(unitLine);
});

test.each([
  [month(1_000_000), month(1_500_000, 250_000), '7월 영업이익 : 전월대비 25% 증가'],
  [month(1_000_000), month(750_000), '7월 영업이익 : 전월대비 25% 감소'],
  [month(1_000_000), month(1_000_000), '7월 영업이익 : 전월대비 0% 증가'],
  [month(0, 100_000), month(50_000), '7월 영업이익 : 전월대비 150% 증가'],
  [month(500, 500), month(50_000), ''],
])('the comparison with the month before: %#', (before, selected, line) => {
  expect(comparisonLine(selected, before)).toBe(line);
});

test('the chart takes the last five months, and needs them all', () => {
  const stats = ['2025-10', '2025-11', '2025-12', '2026-01', '2026-02', '2026-03-01'].map(
    (yearMonth) => ({ yearMonth }) as MonthlyOperatingStat,
  );
  expect(monthsOf(stats)?.map(({ label }) => label)).toEqual(['11월', '12월', '1월', '2월', '3월']);
  expect(monthsOf(stats.slice(2))).toBeUndefined();
});
