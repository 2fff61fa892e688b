/** The phone's own dialog. Only one may be open at a time: `alert.ts` sees to that. */
import { Alert, AppState, Platform } from 'react-native';

export interface AlertButton {
  text: string;
  /** iOS gives such a button its own place and look. */
  style?: 'cancel';
  onPress?: () => void;
}

export interface AlertContent {
  title: string;
  message: string;
  buttons: AlertButton[];
}

let unanswered: AlertContent | undefined;

function draw(content: AlertContent): void {
  const buttons = content.buttons.map(({ onPress, ...look }) => ({
    ...look,
    onPress() {
      if (unanswered === content) unanswered = undefined;
      onPress?.();
    },
  }));
  Alert.alert(content.title, content.message, buttons, { cancelable: false });
}

// An Android dialog disappears with its activity, and cannot be shown while there is none. All later alerts would then
// wait for ever, so it is shown again when the app is back. One that is still there is replaced.
if (Platform.OS === 'android') {
  AppState.addEventListener('change', (state) => {
    if (state === 'active' && unanswered) draw(unanswered);
  });
}

export function openAlertDialog(content: AlertContent): void {
  unanswered = content;
  draw(content);
}

/** Phones let no app close a dialog: one that is on the screen stays, but does not come again. */
export function dropAlertDialog(): void {
  unanswered = undefined;
}
