import { postToHost } from './host';

type ErrorListener = (error: unknown, isFatal: boolean) => void;

let current: ErrorListener | undefined;

function hearError(event: ErrorEvent): void {
  // Notices without an error, such as a skipped resize round, are no failure of the app.
  if (event.error) current?.(event.error, true);
}

/** Takes the place of the listener before. */
export function listenToErrors(listener: ErrorListener): void {
  current = listener;
  window.addEventListener('error', hearError);
}

/** Passes an error that React has caught on to the listener. */
export const raiseFatalError = (error: unknown): void => reportError(error);

/** A page cannot end itself: the host takes it away. */
export function exitApp(): void {
  postToHost({ name: 'exit' });
}
