import type { TextInputProps } from 'react-native';

/** The properties of a field whose text is selected when it gets the focus. */
export function selectOnFocus(onFocus: TextInputProps['onFocus']): TextInputProps {
  return { selectTextOnFocus: true, onFocus };
}
