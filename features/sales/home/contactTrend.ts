/** What the contacts of the last days come to. */
import { numberOf } from '#/core/serverValues';
import type { ChartPoint } from '#/ui/charts/SmoothAreaChart';
import type { SalesTrendPoint } from '../service/records';

export interface ContactTrend {
  todayCount: number;
  /** Empty when there is no day before to compare with. */
  dayOverDay: string;
  points: ChartPoint[];
  /** The last point is marked: it lies well above the first. */
  isShowPoint: boolean;
}

export const noTrend: ContactTrend = { todayCount: 0, dayOverDay: '', points: [], isShowPoint: false };

const placeholderHeights = [300, 200, 400, 300, 245, 400, 100, 430, 350, 450];

function dayOverDayText(today: number, previous: number | undefined): string {
  if (!previous) return '';
  return `전일 대비 ${((today - previous) / previous) * 100}% ${today > previous ? '증가' : '감소'}`;
}

function curveOf(heights: number[]): Pick<ContactTrend, 'points' | 'isShowPoint'> {
  return {
    points: heights.map((y, index) => ({ x: index + 1, y })),
    isShowPoint: heights.length > 1 && heights.at(-1)! > 1.2 * heights[0]!,
  };
}

/** Without days the figures stay as they were, over a curve that only fills the space. */
export function contactTrend(days: readonly SalesTrendPoint[], before = noTrend): ContactTrend {
  const counts = days.map(({ count }) => numberOf(count));
  const todayCount = counts.at(-1);
  if (todayCount === undefined) return { ...before, ...curveOf(placeholderHeights) };
  // One above the count, so that a day without contacts still has a line.
  const curve = curveOf(counts.map((count) => count + 1));
  return { todayCount, dayOverDay: dayOverDayText(todayCount, counts.at(-2)), ...curve };
}
