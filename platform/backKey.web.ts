/** In a browser its Back button takes the part of the phone's back key. */
let handlers: (() => boolean)[] = [];
let isConnected = false;

/** An entry of the page's own on top of its history: leaving it is what a press of Back looks like to the page. */
const catchNextPress = () => history.pushState(null, '');

function answerPress(): void {
  const isHandled = [...handlers].reverse().some((handler) => handler());
  if (isHandled) return catchNextPress();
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
