import { Platform, StyleSheet, TextInput as PlatformTextInput, type TextInputProps } from 'react-native';
import { useTypedText } from '#/ui/layers/useTypedText';
import { fontFamily } from '#/ui/theme';
import { selectOnFocus } from './selectOnFocus';
import { useKeptCaret } from './useKeptCaret';

export type { TextInputProps };

/** What the bordered fields of the kit hand on. */
export type FieldProps = Pick<
  TextInputProps,
  | 'autoFocus'
  | 'keyboardType'
  | 'maxLength'
  | 'onBlur'
  | 'onChangeText'
  | 'onFocus'
  | 'onSubmitEditing'
  | 'placeholder'
  | 'secureTextEntry'
  | 'selectTextOnFocus'
  | 'value'
>;

/**
 * The text input of the whole app: one that is given no hint shows "placeholder", and focus selects the text it holds.
 * Give an empty `placeholder` for none, and `selectTextOnFocus={false}` where the caret should stay.
 */
export function TextInput({
  placeholder = 'placeholder',
  selectTextOnFocus = true,
  placeholderTextColor = browserHintColor,
  style,
  onChange,
  ...others
}: TextInputProps & { ref?: React.Ref<PlatformTextInput> }) {
  const { shown, isAnswered, noteTyped } = useTypedText(others.value);
  const keepCaret = useKeptCaret(others, isAnswered);
  return (
    <PlatformTextInput
      {...others}
      value={shown}
      placeholder={placeholder}
      {...(selectTextOnFocus && selectOnFocus(others.onFocus))}
      placeholderTextColor={placeholderTextColor}
      onChange={(event) => {
        noteTyped(event.nativeEvent.text);
        keepCaret(event);
        onChange?.(event);
      }}
      style={[styles.text, style]}
    />
  );
}

// Phones have a colour of their own for hints.
const browserHintColor = Platform.select({ web: '#a9b0b9', default: undefined });
// The caret shows the focus; the browser would add a frame that phones do not have.
const noBrowserFrame = Platform.select({ web: { outlineStyle: 'none' as 'solid' }, default: {} });

const styles = StyleSheet.create({ text: { fontFamily, ...noBrowserFrame } });
