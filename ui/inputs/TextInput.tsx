import { Platform, StyleSheet, TextInput as PlatformTextInput, type TextInputProps } from 'react-native';
import { fontFamily } from '#/ui/theme';

export type { TextInputProps };

/**
 * The text input of the whole app: one that is given no hint shows "placeholder", and focus selects the text it holds.
 * Give an empty `placeholder` for none, and `selectTextOnFocus={false}` where the caret should stay.
 */
export function TextInput({
  placeholder = 'placeholder',
  selectTextOnFocus = true,
  style,
  ...others
}: TextInputProps & { ref?: React.Ref<PlatformTextInput> }) {
  return (
    <PlatformTextInput
      {...others}
      placeholder={placeholder}
      selectTextOnFocus={selectTextOnFocus}
      style={[styles.text, style]}
    />
  );
}

// The caret shows the focus; the browser would add a frame that phones do not have.
const noBrowserFrame = Platform.select({ web: { outlineWidth: 0 }, default: {} });

const styles = StyleSheet.create({ text: { fontFamily, ...noBrowserFrame } });
