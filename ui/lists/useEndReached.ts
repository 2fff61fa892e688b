import { useShortList } from './useShortList';

/**
 * The properties of a list that loads its next page when its end comes near, and at once when the rows do not fill it:
 * how many come is up to the server. After a failure it waits for the user, who would else be told of it again and again.
 */
export function useEndReached(
  { loadMore, hasFailed }: { loadMore: () => unknown; hasFailed: boolean },
  onEndReachedThreshold = 0.2,
) {
  const askForMore = () => void loadMore();
  const shortList = useShortList(askForMore, (isShort) => {
    if (isShort && !hasFailed) askForMore();
  });
  return { ...shortList, onEndReached: askForMore, onEndReachedThreshold };
}
