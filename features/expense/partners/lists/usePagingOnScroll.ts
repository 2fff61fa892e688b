import { useRef } from 'react';

/**
 * Handlers for a list whose next page is asked for only once the user has scrolled: a short list reports its end at
 * once, and would chain requests. An end that was reported earlier is not reported again, so it is remembered.
 */
export function usePagingOnScroll(rowCount: number, loadMore: () => unknown) {
  const hasScrolled = useRef(false);
  const endReachedWith = useRef<number>(undefined);

  function pageIfDue() {
    if (!hasScrolled.current || endReachedWith.current !== rowCount) return;
    hasScrolled.current = false;
    loadMore();
  }
  function noteScroll() {
    hasScrolled.current = true;
    pageIfDue();
  }

  return {
    onEndReached() {
      endReachedWith.current = rowCount;
      pageIfDue();
    },
    onMomentumScrollBegin: noteScroll,
    // Browsers and slow fingers give no momentum, and a page that fits a tall screen does not move at all.
    onScroll: noteScroll,
    onTouchMove: noteScroll,
  };
}
