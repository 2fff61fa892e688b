/*
 * Runs the paging hook without a real scroller and feeds it scroll events by hand, with fake
 * timers standing in for the wait until the strip is at rest.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { at, setClock } from '../../engine/testRecords';
import { useWeekPages } from './useWeekPages';

test('a strip that is out of sight by the end of a scroll reports no week, though it seems to stand at its start', () => {
  setClock();
  jest.useFakeTimers({ now: Date.now() });
  const onSwipe = jest.fn();
  const paging = { sunday: at('03-10'), isScrollable: true, onSwipe };
  const { result } = renderHook(() => useWeekPages({ current: null }, paging));
  const { onScroll, pageWidth } = result.current;
  const comeToRest = (x: number, width: number) =>
    act(() => {
      const nativeEvent = { contentOffset: { x }, layoutMeasurement: { width } };
      onScroll({ nativeEvent } as NativeSyntheticEvent<NativeScrollEvent>);
      // Well past the hook's rest time of 120 ms.
      jest.advanceTimersByTime(500);
    });

  // Read as a real position, offset 0 would be page 0, two weeks before the given Sunday.
  comeToRest(0, 0);
  expect(onSwipe).not.toHaveBeenCalled();
  // The pages start two weeks early, so page 2 is 10 March and page 3 is 17 March.
  comeToRest(3 * pageWidth, pageWidth);
  expect(onSwipe.mock.calls).toEqual([[at('03-17')]]);
});
