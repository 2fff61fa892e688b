/*
 * Lays the look of a form line over the app's text input, which still decides about the hint and
 * the selection on focus.
 */
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { buttonRadius, fontFamily, normalText, Palette } from '#/ui/theme';
import { TextInput, type FieldProps } from './TextInput';

/** A bordered one-line field. */
export function InputText({ customStyle, ...field }: FieldProps & { customStyle?: StyleProp<TextStyle> }) {
  // `customStyle` comes last, so a caller can replace single values, such as the bottom margin,
  // and keep the rest.
  return <TextInput {...field} style={[styles.field, customStyle]} />;
}

const styles = StyleSheet.create({
  field: {
    height: 50,
    borderWidth: 1,
    borderColor: Palette.gray3,
    borderRadius: buttonRadius,
    padding: 10,
    marginBottom: 10,
    fontFamily,
    fontSize: normalText,
  },
});
