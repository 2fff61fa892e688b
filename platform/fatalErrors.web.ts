import { postToHost } from './host';

export function listenToErrors(listener: (error: unknown, isFatal: boolean) => void): void {
  window.addEventListener('error', (event) => {
    // Notices without an error, such as a skipped resize round, are no failure of the app.
    if (event.error) listener(event.error, true);
  });
}

/** A page cannot end itself: the host takes it away. */
export function exitApp(): void {
  postToHost({ name: 'exit' });
}
