/** The bridge to the native app that embeds this one. */
import { addMessageListener, popToNative as pop, sendMessage } from 'expo-brownfield';
import type { HostMessage } from './browserHost';

/** Gives control back to the host, which acts on the hand-off record in the shared store. */
export function popToNative(animated: boolean): void {
  pop(animated);
}

/** Sends the host a notification. */
export function postToHost(message: HostMessage): void {
  sendMessage(message);
}

/** Listens to the host's events, which come as messages `{event, body}`. Returns the way to stop. */
export function listenToHost(listener: (event: string, body: unknown) => void): () => void {
  const subscription = addMessageListener((message) => {
    if (typeof message.event === 'string') listener(message.event, message.body);
  });
  return () => subscription.remove();
}

/** Only the host of a browser page can ask for the open scenes. */
export function showOpenScenesToHost(_openScenes: () => string[]): void {}
