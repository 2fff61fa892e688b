import { useEffectEvent, useLayoutEffect, useState } from 'react';
import type { TextInput, TextInputChangeEvent, TextInputProps } from 'react-native';
import { keptCaret, type Edit } from './keptCaret';

/** The field reports it, but the library's types do not say so. */
type ReportedEdit = TextInputChangeEvent['nativeEvent'] & { selection?: { end: number } };

/**
 * Android moves the caret in proportion when the app rewrites a field while it is typed in: the next digit would make
 * another amount or another number. What this gives hears of each edit, and the caret is put back once that is drawn.
 */
export function useKeptCaret(
  { value, keyboardType }: TextInputProps,
  isAnswered: boolean,
): (event: TextInputChangeEvent) => void {
  const [edit, setEdit] = useState<Edit & { field: TextInput }>();
  const keepCaret = useEffectEvent(() => {
    if (!edit || value === undefined || value === edit.typed) return;
    const place = keptCaret(edit, value, keyboardType);
    edit.field.setSelection(place, place);
  });
  useLayoutEffect(() => {
    if (isAnswered) keepCaret();
  }, [edit, isAnswered]);

  return ({ target, nativeEvent }) => {
    const { text, selection }: ReportedEdit = nativeEvent;
    setEdit(selection && { typed: text, caret: selection.end, field: target as unknown as TextInput });
  };
}
