/** Uncaught script errors, and the way out after a fatal one. */
import { BackHandler, Platform } from 'react-native';

type ErrorListener = (error: unknown, isFatal: boolean) => void;

interface ErrorUtilities {
  getGlobalHandler(): (error: unknown, isFatal?: boolean) => void;
  setGlobalHandler(handler: (error: unknown, isFatal?: boolean) => void): void;
  reportFatalError(error: unknown): void;
}

const errorUtilities = (globalThis as unknown as { ErrorUtils: ErrorUtilities }).ErrorUtils;
const platformHandler = errorUtilities.getGlobalHandler();
let lastFatalError: unknown;

export function listenToErrors(listener: ErrorListener): void {
  errorUtilities.setGlobalHandler((error, isFatal = false) => {
    if (isFatal) lastFatalError = error;
    listener(error, isFatal);
  });
}

/** Passes an error that React has caught on to the listener. */
export const raiseFatalError = (error: unknown): void => errorUtilities.reportFatalError(error);

/** iOS lets no app end itself: there the platform's own handler ends the process, as it would have without us. */
export function exitApp(): void {
  if (Platform.OS === 'android') BackHandler.exitApp();
  else platformHandler(lastFatalError, true);
}
