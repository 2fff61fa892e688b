import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState, type RefObject } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { storeTime } from '#/core/time';
import { useMouseDrag } from '#/ui/carousel/useMouseDrag';
import { DEVICE_WINDOW } from '#/ui/deviceSize';
import { nameWidth, panelWidth } from './ScheduleEditorStyles';

export interface WeekPaging {
  /** The first instant of the Sunday in view. The strip goes there whenever it changes. */
  sunday: number;
  /** The strip holds these weeks only; otherwise it has no first and no last one. */
  onlyWeeks?: readonly number[];
  isScrollable: boolean;
  /** The strip has come to rest on another week. */
  onSwipe: (sunday: number) => void;
}

/** After so many milliseconds without movement the strip counts as at rest: browsers do not tell. */
const restTime = 120;
const noScroller = { current: null };

export const weeksFrom = (sunday: number, steps: readonly number[]) =>
  steps.map((step) => storeTime(sunday).add(step, 'week').startOf('day').valueOf());

function withNeighbours(weeks: readonly number[], sunday: number): readonly number[] {
  if (sunday === weeks[0]) return [...weeksFrom(sunday, [-2, -1]), ...weeks];
  return sunday === weeks.at(-1) ? [...weeks, ...weeksFrom(sunday, [1, 2])] : weeks;
}

/** The pages of the date strip: a week each, and two more whenever an end comes into view. */
export function useWeekPages(
  scroller: RefObject<ScrollView | null>,
  { sunday, onlyWeeks, isScrollable, onSwipe }: WeekPaging,
) {
  const [weeks, setWeeks] = useState(() => onlyWeeks ?? weeksFrom(sunday, [-2, -1, 0, 1, 2]));
  const [pageWidth, setPageWidth] = useState(DEVICE_WINDOW.LANDSCAPE.width - nameWidth - panelWidth);
  const restTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const x = weeks.indexOf(sunday) * pageWidth;
  useMouseDrag(isScrollable ? scroller : noScroller, pageWidth);

  function align(): void {
    clearTimeout(restTimer.current);
    scroller.current?.scrollTo({ x, animated: false });
  }
  const alignNow = useEffectEvent(align);
  useLayoutEffect(() => alignNow(), [x, isScrollable]);
  useEffect(() => () => clearTimeout(restTimer.current), []);

  function comeToRest(offset: number): void {
    const page = Math.round(offset / pageWidth);
    const inView = weeks[page];
    const isHeldBetweenPages = Math.abs(offset / pageWidth - page) > 0.02;
    if (inView === undefined || inView === sunday || isHeldBetweenPages) return;
    // The keyboard's focus moves even a strip that is locked.
    if (!isScrollable) return align();
    if (!onlyWeeks) setWeeks(withNeighbours(weeks, inView));
    onSwipe(inView);
  }

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>): void {
    // On the web the end of a scroll is told late. A strip that is closed or covered by then seems to stand at its start.
    if (nativeEvent.layoutMeasurement.width === 0) return;
    const offset = nativeEvent.contentOffset.x;
    clearTimeout(restTimer.current);
    restTimer.current = setTimeout(() => comeToRest(offset), restTime);
  }

  function onLayout({ nativeEvent: { layout } }: LayoutChangeEvent): void {
    if (layout.width > 0) setPageWidth(layout.width);
  }

  return { weeks, pageWidth, onScroll, onLayout, align };
}
