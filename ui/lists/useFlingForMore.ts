import { useRef } from 'react';
import { Platform } from 'react-native';
import { useShortList } from './useShortList';

// Browsers tell of no fling, so there any scrolling counts as one.
const flingEvent = Platform.OS === 'web' ? 'onScroll' : 'onMomentumScrollBegin';

/**
 * The properties of a list that fetches one further page for each fling. A list reports its end only once, and may do so
 * while the finger is still on it: that report waits for the fling. One that is too short to be flung fetches when the
 * user tries to move it, so `loadMore` must ignore calls while a page is under way.
 */
export function useFlingForMore(loadMore: () => unknown) {
  const seen = useRef({ fling: false, end: false });

  function askForPage() {
    seen.current = { fling: false, end: false };
    loadMore();
  }

  function notice(event: 'fling' | 'end') {
    seen.current[event] = true;
    if (seen.current.fling && seen.current.end) askForPage();
  }

  const shortList = useShortList(askForPage, () => {
    // An end that was reported before is that of the old rows. The list reports the new end by itself.
    seen.current.end = false;
  });
  return {
    ...shortList,
    [flingEvent]: () => notice('fling'),
    onEndReached: () => notice('end'),
    onEndReachedThreshold: 0.2,
  };
}
