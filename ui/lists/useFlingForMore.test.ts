import { renderHook } from '@testing-library/react-native';
import { useFlingForMore } from './useFlingForMore';

const calls: Record<string, [handler: string, ...values: unknown[]]> = {
  end: ['onEndReached'],
  fling: ['onMomentumScrollBegin'],
  drag: ['onTouchMove'],
  short: ['onContentSizeChange', 390, 500],
  long: ['onContentSizeChange', 390, 2000],
};

test.each([
  ['long end end', 0],
  ['long fling end end', 1],
  ['long end fling', 1],
  ['long fling end fling', 1],
  ['long fling end fling end', 2],
  ['long end drag', 0],
  ['short end', 0],
  ['short end drag', 1],
  ['short end drag long drag', 1],
  ['short end long fling', 0],
])('%s asks for %i pages', (events, pages) => {
  const loadMore = jest.fn();
  const { result } = renderHook(() => useFlingForMore(loadMore));
  const list = result.current as unknown as Record<string, (...values: unknown[]) => void>;
  list.onLayout!({ nativeEvent: { layout: { height: 800 } } });
  for (const event of events.split(' ')) {
    const [handler, ...values] = calls[event]!;
    list[handler]!(...values);
  }
  expect(loadMore).toHaveBeenCalledTimes(pages);
});
