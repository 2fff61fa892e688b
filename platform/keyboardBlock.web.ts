/**
 * The loading veil takes the mouse, but keys still reach the element that has the focus. Until the returned function is
 * called they are lost, except those for an alert, which lies above the veil. The focus stays where it is, so nobody
 * loses their place in a form.
 */
export function blockKeyboard(): () => void {
  const block = (event: Event) => {
    if (event.target instanceof Element && event.target.closest('dialog')) return;
    event.preventDefault();
    // react-native-web follows each press from mousedown to mouseup, so it must hear both. A press on the veil does
    // nothing.
    if (event.type !== 'mousedown') event.stopPropagation();
  };
  const events = ['keydown', 'mousedown', 'click'];
  for (const name of events) window.addEventListener(name, block, true);
  return () => {
    for (const name of events) window.removeEventListener(name, block, true);
  };
}
