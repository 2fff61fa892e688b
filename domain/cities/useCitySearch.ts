import { useEffect, useRef, useState } from 'react';
import { searchCities, type City } from '#/api/clients/cities';

const shortestText = 2;

/** Searches with every letter. Only the answer to the newest search reaches the list. */
export function useCitySearch(firstCities?: City[]) {
  const [text, setText] = useState('');
  const [cities, setCities] = useState(firstCities);
  const waiting = useRef<AbortController>(undefined);

  useEffect(() => () => waiting.current?.abort(), []);

  const search = async (name: string) => {
    const { signal } = (waiting.current = new AbortController());
    const found = await searchCities(name, signal).catch(() => undefined);
    if (found && !signal.aborted) setCities(found);
  };

  return {
    /** Nothing until there is a list and enough text to search with. */
    cities: text.length >= shortestText ? cities : undefined,
    changeText(newText: string) {
      waiting.current?.abort();
      setText(newText);
      if (newText.length >= shortestText) void search(newText.trim());
    },
  };
}
