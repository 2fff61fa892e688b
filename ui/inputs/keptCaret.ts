import type { KeyboardTypeOptions } from 'react-native';

/** An edit as the field has reported it. */
export interface Edit {
  typed: string;
  caret: number;
}

const figureSigns = /[\d.]/g;
const signsOf = (text: string) => text.match(figureSigns)?.join('') ?? '';

/**
 * The caret stays between the same digits. It stands directly behind one, so that the next deletion meets no comma or
 * dash.
 */
function caretInFigure(before: string, behind: string, shown: string): number {
  const places = [...shown.matchAll(figureSigns)].map(({ index }) => index);
  // The app may have cut off the end of a text that is too long, or refused a character.
  const isStartKept = signsOf(shown).startsWith(signsOf(before));
  const count = isStartKept ? signsOf(before).length : places.length - signsOf(behind).length;
  const last = places[count - 1];
  return last === undefined ? (places[0] ?? shown.length) : last + 1;
}

/** Where the caret belongs in the text that the app shows in place of the typed one. */
export function keptCaret({ typed, caret }: Edit, shown: string, keyboardType: KeyboardTypeOptions = 'default') {
  const isFigure = /num|pad/.test(keyboardType) || !/\p{L}/u.test(typed);
  return isFigure
    ? caretInFigure(typed.slice(0, caret), typed.slice(caret), shown)
    : Math.max(0, shown.length - (typed.length - caret));
}
