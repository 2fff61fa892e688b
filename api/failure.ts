/** The one alert for failed calls, and the end of a sign-in that has run out. */
import { awaitSignIn, isSignInAwaited } from '#/core/freshStartDue';
import { handOff } from '#/core/handOff';
import { AuthService } from '#/core/storage/AuthService';
import { strings } from '#/core/texts/strings';
import { showAlert } from '#/platform/alert';
import { leaveGoogle } from '#/platform/googleSignIn';

const storage = AuthService.getInstance();

async function expireToken(): Promise<void> {
  if ((await storage.getAuthType()) === 'google') {
    try {
      await leaveGoogle();
    } catch {
      // The sign-in ends here whatever Google says.
    }
  }
  setTimeout(() => void handOff('expiredToken', 'splash'), 0);
}

export const Handler = { expireToken };

/** The host may have stored a new sign-in while the alert was waiting: that one must not end. */
async function endSignIn(failedToken: Promise<string | null>): Promise<void> {
  const [failed, stored] = await Promise.all([failedToken, storage.getToken()]);
  if (stored && stored !== failed) return;
  // The same user may sign in again, and would find the screens of a sign-in whose every call has failed.
  awaitSignIn(failed);
  await Handler.expireToken();
}

let ending: Promise<void> | undefined;

/**
 * Tells the user why a call failed. The promise rejects with the text once the alert's button is pressed, so the
 * screen keeps its state under the alert; an expired sign-in starts to end at the same press.
 */
export function failWithAlert(message: string): Promise<never> {
  const text = message || strings.invalidAttempt;
  const isExpired = text === strings.invalidToken;
  // Screens go on after a failed call. Their alerts would lie over the host's sign-in, and ask for another.
  if (isExpired && isSignInAwaited()) return Promise.reject(text);
  const failedToken = isExpired ? storage.getToken() : undefined;
  return new Promise((_resolve, reject) => {
    const onPress = () => {
      // One press answers every call that failed with this text, but the sign-in must end only once.
      if (failedToken) ending ??= endSignIn(failedToken).finally(() => (ending = undefined));
      reject(text);
    };
    // A forgotten alert is one of a sign-in that has ended: it must not end the next one.
    showAlert('', text, [{ text: strings.confirm, onPress }], () => reject(text));
  });
}

export function messageOf(error: unknown): string {
  if (error instanceof Error) return error.message;
  return typeof error === 'string' ? error : '';
}
