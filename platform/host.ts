/** The bridge to the native app that embeds this one. */
import { addMessageListener, popToNative as pop, sendMessage, setNativeBackEnabled } from 'expo-brownfield';
import { Platform } from 'react-native';
import type { HostMessage } from './browserHost';

/** The swipe from the edge of the host's navigation on iOS. On Android the same switch stands for the back key. */
export function allowEdgeSwipe(isAllowed: boolean): void {
  if (Platform.OS === 'ios') setNativeBackEnabled(isAllowed);
}

/** Gives control back to the host, which acts on the hand-off record in the shared store. */
export function popToNative(animated: boolean): void {
  allowEdgeSwipe(true);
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
