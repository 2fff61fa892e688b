import { createContext, useContext, useId, useLayoutEffect, useState } from 'react';

/** Entries that components anywhere in the app hand up to the root, in the order in which they first came. */
export interface Registry<Entry> {
  put(id: string, entry: Entry): void;
  remove(id: string): void;
}

export const createRegistryContext = <Entry>() => createContext<Registry<Entry> | undefined>(undefined);

export function useRegistry<Entry>(): [entries: ReadonlyMap<string, Entry>, registry: Registry<Entry>] {
  const [entries, setEntries] = useState<ReadonlyMap<string, Entry>>(new Map());
  const [registry] = useState<Registry<Entry>>(() => ({
    put: (id, entry) => setEntries((previous) => new Map(previous).set(id, entry)),
    remove: (id) => setEntries((previous) => new Map([...previous].filter(([other]) => other !== id))),
  }));
  return [entries, registry];
}

/** Hands the entry up for as long as there is one. False where no root takes it, as in a test of a single screen. */
export function useEntry<Entry>(
  context: React.Context<Registry<Entry> | undefined>,
  entry: Entry | undefined,
): boolean {
  const registry = useContext(context);
  const id = useId();
  const isGiven = entry !== undefined;
  useLayoutEffect(() => {
    if (entry !== undefined) registry?.put(id, entry);
  }, [registry, id, entry]);
  useLayoutEffect(() => {
    if (isGiven) return () => registry?.remove(id);
  }, [registry, id, isGiven]);
  return registry !== undefined;
}
