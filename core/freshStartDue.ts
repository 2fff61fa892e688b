/** Whether the app has to forget its scenes and data when it is in front again. `app/freshStart.ts` does it. */
let isDue = false;
/** Set while the host may be signing the user in anew. */
let expiredToken: string | undefined;

/** Not at once: the workplace list would start its work in an app that is about to end. */
export function startAfreshNextTime(): void {
  isDue = true;
}

/** A fresh start is due at the next return, and again once another token is stored. Until then the list does not load. */
export function awaitSignIn(expired: string | null): void {
  isDue = true;
  expiredToken = expired ?? '';
}

export const isSignInAwaited = () => expiredToken !== undefined;

/** For when the user has come back without a new sign-in and goes on. */
export function stopAwaitingSignIn(): void {
  expiredToken = undefined;
}

export function takeDueFreshStart(storedToken: string | null): boolean {
  const isSignedIn = isSignInAwaited() && Boolean(storedToken) && storedToken !== expiredToken;
  if (isSignedIn) stopAwaitingSignIn();
  const wasDue = isDue || isSignedIn;
  isDue = false;
  return wasDue;
}
