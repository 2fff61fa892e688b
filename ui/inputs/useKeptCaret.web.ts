import type { TextInputChangeEvent, TextInputProps } from 'react-native';
import { keptCaret } from './keptCaret';

/** The same for browsers, which move the caret to the end. */
export function useKeptCaret(
  { keyboardType }: TextInputProps,
  _isAnswered: boolean,
): (event: TextInputChangeEvent) => void {
  return (event) => {
    const field = event.target as unknown as HTMLInputElement;
    const { value: typed, selectionStart: caret } = field;
    // Fields for e-mail addresses have no caret to ask for.
    if (caret === null) return;
    // React puts back a text that the app has refused only after the effects.
    queueMicrotask(() => {
      if (field.value === typed) return;
      const place = keptCaret({ typed, caret }, field.value, keyboardType);
      field.setSelectionRange(place, place);
    });
  };
}
