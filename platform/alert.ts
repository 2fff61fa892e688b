/**
 * The platform's alert. It stays until one of its buttons is pressed. Alerts wait their turn: on Android a new dialog
 * would dismiss the one before, and whoever waits for that one's answer would never get it.
 */
import { dropAlertDialog, openAlertDialog, type AlertButton, type AlertContent } from './alertDialog';

export type { AlertButton };

interface WaitingAlert extends AlertContent {
  /** The buttons of later calls that showed the same alert while this one was waiting. */
  joined: AlertButton[];
  /** Whoever must not wait for ever when the alert is dropped. */
  waiting: (() => void)[];
}

/** The first is on the screen. */
let alerts: WaitingAlert[] = [];

function showFirst(): void {
  const [alert] = alerts;
  if (!alert) return;
  const answerWith = (button: AlertButton) => () => {
    if (alerts[0] !== alert) return;
    alerts = alerts.slice(1);
    showFirst();
    for (const { onPress } of [button, ...alert.joined]) onPress?.();
  };
  openAlertDialog({ ...alert, buttons: alert.buttons.map((button) => ({ ...button, onPress: answerWith(button) })) });
}

/**
 * Android has room for three buttons. Exactly one of them is called back, once, or `onForgotten` when the alert is dropped
 * unanswered. An alert with a single button is shown once for all who show the same words before it is answered: without a
 * network every call fails with the same ones.
 */
export function showAlert(title: string, message: string, buttons: AlertButton[], onForgotten = () => {}): void {
  const [button] = buttons;
  const isSame = (one: AlertContent) => one.title === title && one.message === message && one.buttons.length === 1;
  const same = button && buttons.length === 1 && alerts.find(isSame);
  if (same) {
    same.joined.push(button);
    same.waiting.push(onForgotten);
    return;
  }
  alerts = [...alerts, { title, message, buttons, joined: [], waiting: [onForgotten] }];
  if (alerts.length === 1) showFirst();
}

/** Drops all alerts unanswered, for when the scenes that asked are gone. */
export function forgetAlerts(): void {
  const dropped = alerts;
  alerts = [];
  dropAlertDialog();
  for (const { waiting } of dropped) for (const goOn of waiting) goOn();
}
