/**
 * A browser makes room for its keyboard itself. A field that a popup covers loses the focus, and with it the keyboard.
 */
export const useKeyboardHeight = (): number => 0;
export const sendKeyboardAway = (): void => {};
export const afterKeyboard = (action: () => void): void => action();

/** The browser's bars come and go too, but take less of the page than a keyboard. */
const smallestKeyboard = 120;

/** A browser tells only that less of the page is in view. On a computer nothing ever comes. */
export function listenToKeyboard(listener: (height: number) => void): () => void {
  const view = window.visualViewport;
  if (!view) return () => {};
  let known = 0;
  const measure = () => {
    const hidden = window.innerHeight - view.height * view.scale;
    const height = hidden >= smallestKeyboard ? Math.round(hidden) : 0;
    if (height === known) return;
    known = height;
    listener(height);
  };
  view.addEventListener('resize', measure);
  return () => view.removeEventListener('resize', measure);
}
