/** In a browser its Back button takes the part of the phone's back key. */
import { isOnOwnEntry, leaveApp, putOwnEntry } from './browserHistory';

let handlers: (() => boolean)[] = [];
let isConnected = false;

/** An open dialog keeps the press to itself, as the phone's alerts do. */
const isDialogOpen = () => document.querySelector('dialog[open]') !== null;

function answerPress(): void {
  if (isOnOwnEntry()) return;
  const isHandled = isDialogOpen() || [...handlers].reverse().some((handler) => handler());
  // Returns to the entry instead of making one: browsers skip what a page adds while the user only presses Back.
  if (isHandled) return history.forward();
  leaveApp();
  // The page is still here when there was none before it to go back to.
  setTimeout(putOwnEntry, 1000);
}

export function listen(handler: () => boolean): () => void {
  if (!isConnected) {
    isConnected = true;
    putOwnEntry();
    window.addEventListener('popstate', answerPress);
  }
  // Wrapped, so that the same function can listen twice and stop once.
  const entry = () => handler();
  handlers.push(entry);
  return () => {
    handlers = handlers.filter((other) => other !== entry);
  };
}
