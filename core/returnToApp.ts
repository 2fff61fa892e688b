/**
 * Tells when the app comes back to the front. There are three signs: a change of the app's state, a message of the host
 * (iOS changes no state when one screen of an app makes room for another), and a root that is mounted anew. Whichever
 * of them come, listeners hear of each return once.
 */
import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/** Comes before the listeners. With `false` the return is kept from them. */
type ReturnCheck = () => Promise<boolean>;

const listeners = new Set<() => void>();
let check: ReturnCheck | undefined;
let appState: { remove(): void } | undefined;
let isAway = false;

export function checkReturnsWith(returnCheck: ReturnCheck): void {
  check = returnCheck;
}

function tellListeners(): void {
  for (const listener of [...listeners]) listener();
}

/** For the signs other than the app's state. */
export function announceReturn(): void {
  isAway = false;
  if (check) void check().then((isTold) => isTold && tellListeners());
  else tellListeners();
}

function followAppState(state: string): void {
  if (state !== 'active') isAway = true;
  else if (isAway) announceReturn();
}

/** Calls back each time the app comes to the front again. Returns the way to stop. */
export function listenToReturn(onReturn: () => void): () => void {
  if (listeners.size === 0) appState = AppState.addEventListener('change', followAppState);
  // Wrapped, so that the same function can listen twice and stop once.
  const listener = () => onReturn();
  listeners.add(listener);
  return () => {
    if (listeners.delete(listener) && listeners.size === 0) appState?.remove();
  };
}

/** The same for as long as a screen is shown, at once or so many milliseconds later. */
export function useReturnToApp(onReturn: () => void, delay = 0): void {
  const hear = useEffectEvent(onReturn);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stop = listenToReturn(() => {
      clearTimeout(timer);
      if (delay > 0) timer = setTimeout(() => hear(), delay);
      else hear();
    });
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, [delay]);
}
