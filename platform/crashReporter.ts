/** The host build carries the crash reporter with its settings; the app starts it and reports what it caught. */
import { postToHost } from './host';

export function startCrashReporter(): void {
  postToHost({ name: 'crashReporter.start' });
}

export function reportError(error: unknown): void {
  postToHost({ name: 'crashReporter.report', message: error instanceof Error ? error.message : String(error) });
}
