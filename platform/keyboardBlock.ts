/** On phones the loading veil takes all touches by itself. */
export function blockKeyboard(): () => void {
  return () => {};
}
