import { useEffect, useEffectEvent, useRef, useState } from 'react';

export interface Load<Value> {
  /** The last that came, kept while a newer one is under way and when that fails. */
  value: Value | undefined;
  isLoading: boolean;
  /** The newest load has succeeded: only now may anything that rests on the value be saved, sent or paid. */
  isLoaded: boolean;
  hasFailed: boolean;
  /** Loads again. Settles with the value, or with nothing when the load failed or a newer one was begun. */
  reload(): Promise<Value | undefined>;
  /** Lays what the user has changed over what was loaded. */
  setValue(value: Value): void;
}

/**
 * What a screen loads when it opens, and again whenever the key changes. Only the reply to the newest request counts.
 * The access layer has already told the user of a failure; here it is only remembered.
 */
export function useLoad<Value>(request: () => Promise<Value>, key?: unknown): Load<Value> {
  const [value, setValue] = useState<Value>();
  const [status, setStatus] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const [shownKey, setShownKey] = useState(key);
  const newest = useRef(0);
  if (key !== shownKey) {
    setShownKey(key);
    setStatus('loading');
  }

  function load(): Promise<Value | undefined> {
    newest.current += 1;
    const turn = newest.current;
    return request().then(
      (loaded) => {
        if (turn !== newest.current) return undefined;
        setValue(loaded);
        setStatus('loaded');
        return loaded;
      },
      () => {
        if (turn === newest.current) setStatus('failed');
        return undefined;
      },
    );
  }

  const loadForKey = useEffectEvent(() => void load());
  useEffect(() => loadForKey(), [key]);

  function reload(): Promise<Value | undefined> {
    setStatus('loading');
    return load();
  }

  return {
    value,
    isLoading: status === 'loading',
    isLoaded: status === 'loaded',
    hasFailed: status === 'failed',
    reload,
    setValue,
  };
}
