import { renderHook } from '@testing-library/react-native';
import { useEndReached } from './useEndReached';

type Step = 'end' | 'move' | 'scroll' | 'fails' | number;

test.each<[string, Step[], number]>([
  ['rows that do not fill the list are followed by more, until they do', [200, 600, 1400], 2],
  ['the end of a long list', [1400, 'move', 'end'], 1],
  ['a failure is not repeated by a change of height, but by the user', [200, 'fails', 280, 200, 'move'], 2],
  ['nor by the end that the list then reports', [1400, 'end', 1480, 'fails', 1600, 'end'], 1],
  ['after a failure the user can scroll to the end again', [1400, 'end', 'fails', 1600, 'end', 'scroll', 'end'], 2],
  ['a list that was hidden meanwhile', [1400, 0, 1400], 0],
])('%s', (_case, steps, pages) => {
  const loadMore = jest.fn();
  const { result, rerender } = renderHook((hasFailed: boolean) => useEndReached({ loadMore, hasFailed }), {
    initialProps: false,
  });
  result.current.onLayout({ nativeEvent: { layout: { height: 800 } } } as never);
  for (const step of steps) {
    if (step === 'fails') rerender(true);
    else if (step === 'end') result.current.onEndReached();
    else if (step === 'scroll') result.current.onScroll();
    else if (step === 'move') result.current.onTouchMove();
    else result.current.onContentSizeChange(390, step);
  }
  expect(loadMore).toHaveBeenCalledTimes(pages);
});
