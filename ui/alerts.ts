/** What the user is told and asked in the platform's alert, which stays until a button is pressed. */
import { strings } from '#/core/texts/strings';
import { showAlert } from '#/platform/alert';

/** Settles once the message has been read. */
export function tell(message: string, title = ''): Promise<void> {
  return new Promise((resolve) => showAlert(title, message, [{ text: strings.confirm, onPress: resolve }], resolve));
}

/** Whether the user confirms it. */
export function ask(question: string, title = ''): Promise<boolean> {
  return new Promise((resolve) => {
    const refuse = () => resolve(false);
    const buttons = [
      { text: strings.cancel, onPress: refuse },
      { text: strings.confirm, onPress: () => resolve(true) },
    ];
    showAlert(title, question, buttons, refuse);
  });
}
