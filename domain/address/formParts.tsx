/** What the forms for a name and an address are made of. */
import { StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native';
import { FilledButton } from '#/ui/buttons/FilledButton';
import { Input } from '#/ui/inputs/Input';
import { FilledInputSection } from '#/ui/inputs/sections';
import type { TextInputProps } from '#/ui/inputs/TextInput';
import { fontFamily, fontWeight, Palette } from '#/ui/theme';

/**
 * The header role lets a screen reader announce the text as a heading.
 */
export function FormHeading({ text }: { text: string }) {
  return (
    <Text accessibilityRole="header" style={styles.heading}>
      {text}
    </Text>
  );
}

export function FormNote({ text }: { text: string }) {
  return <Text style={styles.note}>{text}</Text>;
}

/**
 * The caller's `style` goes to the section around the input, and every other prop goes to the
 * input itself. Those are spread after `selectTextOnFocus={false}`, so a caller that passes its
 * own value for it wins.
 */
export function BoxedInput({ style, ...field }: Omit<TextInputProps, 'style'> & { style?: StyleProp<ViewStyle> }) {
  return (
    <FilledInputSection style={style}>
      <Input selectTextOnFocus={false} {...field} />
    </FilledInputSection>
  );
}

interface SubmitButtonProps {
  text: string;
  isAllFormValid: boolean;
  onPress: () => void;
}

/**
 * The form decides whether it is valid; until then the button is grey and disabled.
 */
export function SubmitButton({ text, isAllFormValid, onPress }: SubmitButtonProps) {
  // Used for both the idle and the active background, so a press does not change the colour.
  const color = isAllFormValid ? Palette.deepSkyBlue : '#9ea5ad';
  return (
    <FilledButton
      buttonText={text}
      bgColor={color}
      activeBgColor={color}
      disable={!isAllFormValid}
      onPress={onPress}
      style={styles.submit}
    />
  );
}

/**
 * Of the width left after the gap of 10, `callingCode` takes one third and `number` two thirds: in
 * a row 310 wide, 100 and 200.
 */
export const formLayout = StyleSheet.create({
  form: { gap: 10, padding: 16, paddingBottom: 40 },
  phone: { flexDirection: 'row', gap: 10 },
  callingCode: { flex: 1 },
  number: { flex: 2 },
});

const styles = StyleSheet.create({
  heading: {
    marginTop: 14,
    fontFamily,
    fontSize: 15,
    lineHeight: 22,
    fontWeight: fontWeight('600'),
    color: Palette.dark,
  },
  note: { fontFamily, fontSize: 13, lineHeight: 19, color: Palette.metallicBlue },
  submit: { marginTop: 20, borderWidth: 0 },
});
