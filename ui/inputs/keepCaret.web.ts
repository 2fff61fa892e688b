import type { TextInputChangeEvent } from 'react-native';

/**
 * A browser puts the caret at the end of a field that the app rewrites, where the next digit would make another amount.
 * This puts it back between the digits where it stood, right behind one: there the next deletion meets no comma.
 */
export function keepCaret(event: TextInputChangeEvent): void {
  const field = event.target as unknown as HTMLInputElement;
  const digitsBehind = field.value.slice(field.selectionStart ?? 0).replace(/\D/g, '').length;
  queueMicrotask(() => {
    const digits = [...field.value.matchAll(/\d/g)].map(({ index }) => index);
    const digitBefore = digits[digits.length - digitsBehind - 1];
    const caret = digitBefore === undefined ? (digits[0] ?? 0) : digitBefore + 1;
    field.setSelectionRange(caret, caret);
  });
}
