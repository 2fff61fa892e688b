import type { TextInputChangeEvent } from 'react-native';

const figureSigns = /[\d.]/g;
const signsOf = (text: string) => text.match(figureSigns)?.join('') ?? '';

/** Between the same digits as before, right behind one: there the next deletion meets no comma or dash. */
function caretInFigure(before: string, behind: string, shown: string): number {
  const places = [...shown.matchAll(figureSigns)].map(({ index }) => index);
  // A field may cut what is too long from the end, or zeros from the start.
  const isStartKept = signsOf(shown).startsWith(signsOf(before));
  const count = isStartKept ? signsOf(before).length : places.length - signsOf(behind).length;
  const last = places[count - 1];
  return last === undefined ? (places[0] ?? shown.length) : last + 1;
}

/**
 * A browser puts the caret at the end of a field that the app rewrites while it is typed in, where the next digit would
 * make another amount or another number. This puts it back.
 */
export function keepCaret(event: TextInputChangeEvent): void {
  const field = event.target as unknown as HTMLInputElement;
  const { value: typed, selectionStart: caret } = field;
  // Fields for e-mail addresses have no caret to ask for.
  if (caret === null) return;
  queueMicrotask(() => {
    const shown = field.value;
    if (shown === typed) return;
    const isFigure = ['numeric', 'decimal', 'tel'].includes(field.inputMode) || !/\p{L}/u.test(typed);
    const place = isFigure
      ? caretInFigure(typed.slice(0, caret), typed.slice(caret), shown)
      : Math.max(0, shown.length - (typed.length - caret));
    field.setSelectionRange(place, place);
  });
}
