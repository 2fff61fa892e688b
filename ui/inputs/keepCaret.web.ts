import type { TextInputChangeEvent } from 'react-native';

/**
 * A browser puts the caret at the end of a field that the app rewrites, where the next digit would make another amount.
 * This puts it back in front of the digits that it stood in front of.
 */
export function keepCaret(event: TextInputChangeEvent): void {
  const field = event.target as unknown as HTMLInputElement;
  const digitsBehind = field.value.slice(field.selectionStart ?? 0).replace(/\D/g, '').length;
  queueMicrotask(() => {
    const digits = [...field.value.matchAll(/\d/g)].map(({ index }) => index);
    const caret = digitsBehind > 0 ? (digits.at(-digitsBehind) ?? 0) : (digits.at(-1) ?? -1) + 1;
    field.setSelectionRange(caret, caret);
  });
}
