import { useRef } from 'react';
import { useShortList } from './useShortList';

/**
 * The properties of a list that loads its next page when its end comes near, and at once when the rows do not fill it:
 * how many come is up to the server. After a failure it asks again only when the user scrolls, or the same alert would
 * come without end.
 */
export function useEndReached(
  { loadMore, hasFailed }: { loadMore: () => unknown; hasFailed: boolean },
  onEndReachedThreshold = 0.2,
) {
  const isResizedSinceScroll = useRef(false);
  const askForMore = () => void loadMore();
  const shortList = useShortList(askForMore, (isShort) => {
    isResizedSinceScroll.current = true;
    if (isShort && !hasFailed) askForMore();
  });
  return {
    ...shortList,
    onScroll() {
      isResizedSinceScroll.current = false;
    },
    onEndReached() {
      // A list reports its end again when its height changes, for example when the spinner below its rows goes away.
      if (!hasFailed || !isResizedSinceScroll.current) askForMore();
    },
    onEndReachedThreshold,
  };
}
