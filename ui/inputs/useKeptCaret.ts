import { useEffectEvent, useLayoutEffect, useState } from 'react';
import type { TextInput, TextInputChangeEvent, TextInputProps } from 'react-native';
import { keptCaret, type Edit } from './keptCaret';

/** The field reports it, but the library's types do not say so. */
type ReportedEdit = TextInputChangeEvent['nativeEvent'] & { selection?: { end: number } };

/**
 * When the app changes the text of a field while it is typed in, Android moves the caret in proportion to the new
 * length. The next digit would then make another number. Call the returned function with each edit: it puts the caret
 * back once the new text is drawn.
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
