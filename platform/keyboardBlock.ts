/** A veil over the screen takes all touches of a phone; there is nothing more to block. */
export function blockKeyboard(): () => void {
  return () => {};
}
