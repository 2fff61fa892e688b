import { startAfreshNextTime } from '#/core/freshStartDue';
import { AuthService } from '#/core/storage/AuthService';
import { strings } from '#/core/texts/strings';
import { showAlert } from '#/platform/alert';
import { exitApp } from '#/platform/fatalErrors';

let isEnding = false;

/** What the crash log keeps of an error: its message, as JSON when it is a record, nothing when it has none. */
function crashText(error: unknown): string {
  const message = (error as { message?: unknown } | null | undefined)?.message;
  if (typeof message === 'string') return message;
  return typeof message === 'object' ? JSON.stringify(message) : '';
}

/** After a fatal error the app says so, keeps the crash for the next start to report, and ends. */
export function answerFatalError(error: unknown, isFatal: boolean): void {
  // One fault often brings others: the first is the one to keep.
  if (!isFatal || isEnding) return;
  isEnding = true;
  const leave = async () => {
    const storage = AuthService.getInstance();
    await Promise.all([storage.setCrashHistoryFlag('1'), storage.setCrashLog(crashText(error))]);
    // On Android only the activity ends, and the scene that threw would be the first to be drawn again.
    startAfreshNextTime();
    isEnding = false;
    exitApp();
  };
  showAlert(strings.notice, strings.quitApp, [{ text: strings.confirm, onPress: () => void leave() }]);
}
