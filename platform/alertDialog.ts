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

// Android's dialog belongs to an activity. It goes with it, and is never shown while the host has finished the app's
// one; all later alerts would wait for it for ever. Where it did survive, the new one takes its place.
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
