import { useRef } from 'react';
import { Platform } from 'react-native';

// Browsers tell of no fling, so there any scrolling counts as one.
const flingEvent = Platform.OS === 'web' ? 'onScroll' : 'onMomentumScrollBegin';

/**
 * The properties of a list that fetches one further page for each fling. A list reports its end only once, and may do so
 * while the finger is still on it: that report waits for the fling.
 */
export function useFlingForMore(loadMore: () => unknown) {
  const seen = useRef({ fling: false, end: false });

  function notice(event: 'fling' | 'end') {
    seen.current[event] = true;
    if (!seen.current.fling || !seen.current.end) return;
    seen.current = { fling: false, end: false };
    loadMore();
  }

  return { [flingEvent]: () => notice('fling'), onEndReached: () => notice('end'), onEndReachedThreshold: 0.2 };
}
