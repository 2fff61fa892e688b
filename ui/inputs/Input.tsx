import { useImperativeHandle, useRef, type Ref } from 'react';
import {
  StyleSheet,
  View,
  type StyleProp,
  type TextInput as PlatformTextInput,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { fontFamily, Palette } from '#/ui/theme';
import { TextInput, type TextInputProps } from './TextInput';

/** What a screen that refers to an `Input` reaches: the platform's field inside. */
export interface InputHandle {
  textInput: PlatformTextInput | null;
}

interface InputProps extends Omit<TextInputProps, 'style'> {
  ref?: Ref<InputHandle>;
  /** The row around the field. */
  customStyle?: StyleProp<ViewStyle>;
  /** The field itself. */
  propStyle?: StyleProp<TextStyle>;
}

/** A bare one-line field, to stand in one of the section boxes. */
export function Input({ ref, customStyle, propStyle, placeholder = '', ...others }: InputProps) {
  const field = useRef<PlatformTextInput>(null);
  useImperativeHandle(ref, () => ({ textInput: field.current }));
  return (
    <View style={[styles.row, customStyle]}>
      <TextInput
        {...others}
        ref={field}
        placeholder={placeholder}
        accessibilityLabel={others.accessibilityLabel ?? placeholder}
        autoCapitalize="none"
        autoCorrect={false}
        underlineColorAndroid="transparent"
        style={[styles.field, propStyle]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, height: 40, justifyContent: 'center' },
  field: {
    flex: 1,
    paddingHorizontal: 5,
    paddingVertical: 0,
    fontFamily,
    fontSize: 15,
    lineHeight: 23,
    color: Palette.dark,
  },
});
