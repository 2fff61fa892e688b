/** What browsers let the space bar press, but react-native-web does not. */
const pressedBySpace = ['checkbox', 'combobox', 'menuitem', 'radio', 'switch', 'tab'];

/**
 * With react-native-web, Enter and the space bar press buttons, Enter alone presses other controls, and no key presses
 * a link. This adds what is missing, for the whole page.
 */
export function answerKeyPresses(): void {
  window.addEventListener('keydown', (event) => {
    const element = event.target;
    if (event.defaultPrevented || !(element instanceof HTMLElement)) return;
    if (element.matches('a[href], button, input, select, textarea')) return;
    const role = element.getAttribute('role') ?? '';
    const isPress = event.key === 'Enter' ? role === 'link' : event.key === ' ' && pressedBySpace.includes(role);
    if (!isPress) return;
    // The space bar would also scroll.
    event.preventDefault();
    if (!event.repeat) element.click();
  });
}
