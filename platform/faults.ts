import { reportError } from './crashReporter';

/** Makes a programming error known without ending the app: to the crash reporter, and to whoever develops. */
export function reportFault(error: Error): void {
  console.error(error);
  reportError(error);
}
