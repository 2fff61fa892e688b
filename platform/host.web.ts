import { browserHost, type HostMessage } from './browserHost';

export function popToNative(_animated: boolean): void {
  browserHost()?.popToNative();
}

export function postToHost(message: HostMessage): void {
  browserHost()?.post(message);
}

export function listenToHost(listener: (event: string, body: unknown) => void): () => void {
  const host = browserHost();
  if (!host) return () => {};
  host.onEvent = listener;
  return () => {
    if (host.onEvent === listener) host.onEvent = undefined;
  };
}

export function showOpenScenesToHost(openScenes: () => string[]): void {
  const host = browserHost();
  if (host) host.openScenes = openScenes;
}
