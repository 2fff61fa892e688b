import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ignoreFailure } from '#/core/failures';

export interface Load<Value> {
  /** The last that came for this key, kept while it is loaded again and when that fails. */
  value: Value | undefined;
  isLoading: boolean;
  /** Loading, because the user has pulled the screen down. */
  isRefreshing: boolean;
  /** The newest load has succeeded: only now may anything that rests on the value be saved, sent or paid. */
  isLoaded: boolean;
  hasFailed: boolean;
  /** What the newest load was rejected with. */
  reason: unknown;
  /** Loads again. Settles with the value, or with nothing when the load failed or a newer one was begun. */
  reload(): Promise<Value | undefined>;
  /** The same for a pull. */
  refresh(): void;
  /** Lays what the user has changed over what was loaded; a reply that is still under way is then too old to count. */
  setValue(change: Value | ((value: Value) => Value)): void;
  /** Acts on the value when it is loaded. After a failure it loads again instead, and the user presses once more. */
  whenLoaded<Result>(action: (value: Value) => Result): Result | undefined;
}

interface Loaded<Value> {
  key: string | undefined;
  value?: Value;
  /** How the last load that ended did so. */
  outcome?: 'loaded' | 'failed';
  reason?: unknown;
  running?: 'load' | 'refresh';
}

/**
 * What a screen loads when it opens, and again whenever the key changes; a list or record as key counts by what it
 * holds. Only the reply to the newest request counts, and nothing of one key is shown under another. The access layer
 * has already told the user of a failure; here it is only remembered.
 */
export function useLoad<Value>(request: () => Promise<Value>, keyValues?: unknown): Load<Value> {
  const key = JSON.stringify(keyValues);
  const [kept, setKept] = useState<Loaded<Value>>({ key, running: 'load' });
  const loaded: Loaded<Value> = kept.key === key ? kept : { key, running: 'load' };
  if (loaded !== kept) setKept(loaded);

  const newest = useRef(0);
  const hasValue = useRef(false);
  // A `reload` that another scene was given long ago still asks for what is on the screen now.
  const newestRequest = useRef(request);
  useEffect(() => {
    newestRequest.current = request;
  });

  function load(): Promise<Value | undefined> {
    newest.current += 1;
    const turn = newest.current;
    return new Promise<Value>((resolve) => resolve(newestRequest.current())).then(
      (value) => {
        if (turn !== newest.current) return undefined;
        hasValue.current = true;
        setKept((before) => ({ key: before.key, value, outcome: 'loaded' }));
        return value;
      },
      (reason: unknown) => {
        if (turn === newest.current)
          setKept((before) => ({ ...before, outcome: 'failed', reason, running: undefined }));
        return ignoreFailure(reason);
      },
    );
  }

  const loadForKey = useEffectEvent(() => {
    hasValue.current = false;
    void load();
  });
  useEffect(() => loadForKey(), [key]);

  function loadAgain(running: 'load' | 'refresh'): Promise<Value | undefined> {
    setKept((before) => ({ ...before, running }));
    return load();
  }

  function setValue(change: Value | ((value: Value) => Value)): void {
    if (!hasValue.current) return;
    newest.current += 1;
    const changed = (value: Value) =>
      typeof change === 'function' ? (change as (old: Value) => Value)(value) : change;
    setKept((before) => ({ ...before, value: changed(before.value as Value), running: undefined }));
  }

  const outcome = loaded.running ? undefined : loaded.outcome;
  return {
    value: loaded.value,
    isLoading: loaded.running !== undefined,
    isRefreshing: loaded.running === 'refresh',
    isLoaded: outcome === 'loaded',
    hasFailed: outcome === 'failed',
    reason: outcome === 'failed' ? loaded.reason : undefined,
    reload: () => loadAgain('load'),
    refresh: () => void loadAgain('refresh'),
    setValue,
    whenLoaded(action) {
      if (outcome === 'loaded') return action(loaded.value as Value);
      if (outcome === 'failed') void loadAgain('load');
      return undefined;
    },
  };
}
