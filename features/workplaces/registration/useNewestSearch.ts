import { useState } from 'react';
import { useLoad } from '#/ui/loading/useLoad';

/** What the search that was started last has found. After one that fails, what was found before stays. */
export function useNewestSearch<Found>() {
  const [asked, setAsked] = useState<{ turn: number; find?: () => Promise<Found> }>({ turn: 0 });
  const [before, setBefore] = useState<Found>();
  const { value, isLoading } = useLoad(async () => asked.find?.(), asked.turn);
  const found = value ?? before;

  const start = (find?: () => Promise<Found>) => {
    setBefore(find && found);
    setAsked(({ turn }) => ({ turn: turn + 1, find }));
  };
  return { found, isSearching: isLoading && asked.find !== undefined, search: start, forget: () => start() };
}
