/** For browsers, where letting go of what was dragged also clicks it: the click that follows at once is lost. */
export function loseNextClick(element: HTMLElement): void {
  const lose = (event: Event) => event.stopPropagation();
  element.addEventListener('click', lose, { capture: true, once: true });
  setTimeout(() => element.removeEventListener('click', lose, { capture: true }), 0);
}
