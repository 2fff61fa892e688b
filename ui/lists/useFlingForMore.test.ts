import { renderHook } from '@testing-library/react-native';
import { useFlingForMore } from './useFlingForMore';

test.each([
  ['end end', 0],
  ['fling end end', 1],
  ['end fling', 1],
  ['fling end fling', 1],
  ['fling end fling end', 2],
])('%s asks for %i pages', (events, pages) => {
  const loadMore = jest.fn();
  const list = renderHook(() => useFlingForMore(loadMore)).result.current as unknown as Record<string, () => void>;
  for (const event of events.split(' ')) list[event === 'end' ? 'onEndReached' : 'onMomentumScrollBegin']!();
  expect(loadMore).toHaveBeenCalledTimes(pages);
});
