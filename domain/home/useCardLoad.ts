/** A module's home is a page of cards, each of which loads by itself. A pull tells them all to load again. */
import { useEffect, useEffectEvent, useState } from 'react';
import { useLoad, type Load } from '#/ui/loading/useLoad';

export interface CardProps {
  refreshing: boolean;
}

/** The page's side: `refreshing` is true only until the cards have seen it. They show their own loading. */
export function useRefreshSignal() {
  const [refreshing, setRefreshing] = useState(false);
  useEffect(() => {
    if (!refreshing) return undefined;
    const timer = setTimeout(() => setRefreshing(false), 0);
    return () => clearTimeout(timer);
  }, [refreshing]);
  return { refreshing, onRefresh: () => setRefreshing(true) };
}

/** A card's side: loads when it is first shown, and each time `refreshing` turns true. */
export function useCardLoad<Value>(request: () => Promise<Value>, refreshing: boolean): Load<Value> {
  const load = useLoad(request);
  const loadAgain = useEffectEvent(() => void load.reload());
  useEffect(() => {
    if (refreshing) loadAgain();
  }, [refreshing]);
  return load;
}
