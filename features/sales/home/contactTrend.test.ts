/*
 * Checks the wording of the daily change, the curve and its mark, with days and without.
 */
import { contactTrend } from './contactTrend';

const days = (...counts: number[]) => counts.map((count) => ({ count }));
/**
 * Has figures of its own, 15 and 50%, which must not show through when new days come.
 */
const earlier = contactTrend(days(10, 15));

// [4, 5] is drawn as 5 and 6, and 6 is not above 1.2 * 5, so it stays unmarked. [0, 7] has no
// text, because the change would be divided by 0.
it.each([
  [[10, 15], '전일 대비 50% 증가', true],
  [[15, 20], '전일 대비 33.33333333333333% 증가', true],
  [[4, 2], '전일 대비 -50% 감소', false],
  [[3, 3], '전일 대비 0% 감소', false],
  [[4, 5], '전일 대비 25% 증가', false],
  [[0, 7], '', true],
  [[7], '', false],
])('%j reads "%s", whatever stood there before', (counts, dayOverDay, isShowPoint) => {
  expect(contactTrend(days(...counts), earlier)).toMatchObject({ todayCount: counts.at(-1), dayOverDay, isShowPoint });
});

it('draws the curve one above the counts', () => {
  expect(contactTrend(days(0, 4)).points).toEqual([
    { x: 1, y: 1 },
    { x: 2, y: 5 },
  ]);
});

// The placeholder runs from 300 to 450, above 1.2 * 300 = 360, hence the mark.
it('keeps the figures over a marked placeholder curve when no days come', () => {
  const { points, ...figures } = contactTrend([], earlier);
  expect(points).toHaveLength(10);
  expect(figures).toEqual({ todayCount: 15, dayOverDay: '전일 대비 50% 증가', isShowPoint: true });
});
