/**
 * The platform's alert. It stays until one of its buttons is pressed. Alerts wait their turn: on Android a new dialog
 * would dismiss the one before, and whoever waits for that one's answer would never get it.
 */
import { dropAlertDialog, openAlertDialog, type AlertButton, type AlertContent } from './alertDialog';

export type { AlertButton };

/** The first is on the screen. */
let alerts: AlertContent[] = [];

function showFirst(): void {
  const [alert] = alerts;
  if (!alert) return;
  const answerWith = (button: AlertButton) => () => {
    if (alerts[0] !== alert) return;
    alerts = alerts.slice(1);
    showFirst();
    button.onPress?.();
  };
  openAlertDialog({ ...alert, buttons: alert.buttons.map((button) => ({ ...button, onPress: answerWith(button) })) });
}

/** Android has room for three buttons. Exactly one of them is called back, once. */
export function showAlert(title: string, message: string, buttons: AlertButton[]): void {
  alerts = [...alerts, { title, message, buttons }];
  if (alerts.length === 1) showFirst();
}

/** Drops all alerts unanswered, for when the scenes that asked are gone. */
export function forgetAlerts(): void {
  alerts = [];
  dropAlertDialog();
}
