/**
 * In a browser its Back button takes the part of the phone's back key. The page keeps an entry of its own on top of its
 * history: leaving that one is what a press of Back looks like to the page. The address never changes.
 */
const ownEntry = 'app';
let handlers: (() => boolean)[] = [];
let isConnected = false;

function catchNextPress(): void {
  if (history.state !== ownEntry) history.pushState(ownEntry, '');
}

/** An open dialog keeps the press to itself, as the phone's alerts do. */
const isDialogOpen = () => document.querySelector('dialog[open]') !== null;

function answerPress(): void {
  if (history.state === ownEntry) return;
  const isHandled = isDialogOpen() || [...handlers].reverse().some((handler) => handler());
  // Returns to the entry instead of making one: browsers skip what a page adds while the user only presses Back.
  if (isHandled) return history.forward();
  history.back();
  // Still here when there was no page before this one.
  setTimeout(catchNextPress, 1000);
}

export function listen(handler: () => boolean): () => void {
  if (!isConnected) {
    isConnected = true;
    catchNextPress();
    window.addEventListener('popstate', answerPress);
  }
  // Wrapped, so that the same function can listen twice and stop once.
  const entry = () => handler();
  handlers.push(entry);
  return () => {
    handlers = handlers.filter((other) => other !== entry);
  };
}
