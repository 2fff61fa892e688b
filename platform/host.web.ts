/*
 * Passes the app's calls to the host that `browserHost()` gives at that moment; without one,
 * nothing is sent and no event arrives.
 */
import { browserHost, type HostMessage } from './browserHost';

export function allowEdgeSwipe(_isAllowed: boolean): void {}

export function popToNative(_animated: boolean): void {
  browserHost()?.popToNative();
}

export function postToHost(message: HostMessage): void {
  browserHost()?.post(message);
}

type HostListener = (event: string, body: unknown) => void;

let listeners: HostListener[] = [];

/** The page has room for one listener: it passes the events on to all of them. */
export function listenToHost(listener: HostListener): () => void {
  const host = browserHost();
  if (host) host.onEvent = (event, body) => listeners.forEach((listen) => listen(event, body));
  // A new array each time, so a change during an event leaves the running `forEach` undisturbed.
  listeners = [...listeners, listener];
  return () => {
    // Compares by identity: a function added twice is removed entirely by one stop.
    listeners = listeners.filter((other) => other !== listener);
  };
}

export function showOpenScenesToHost(openScenes: () => string[]): void {
  const host = browserHost();
  if (host) host.openScenes = openScenes;
}
