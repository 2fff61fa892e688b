import { lightImpact } from '#/platform/haptics';
import { TextInput, type TextInputProps } from '#/ui/inputs/TextInput';
import { formStyles } from './formStyles';

/** The field of the expense forms: it corrects nothing, and answers each key with a light tap. */
export function FormField({ onChangeText, placeholder = '', style, ...others }: TextInputProps) {
  const change = (text: string) => {
    lightImpact();
    onChangeText?.(text);
  };
  return (
    <TextInput
      autoCapitalize="none"
      autoCorrect={false}
      spellCheck={false}
      selectTextOnFocus={false}
      {...others}
      placeholder={placeholder}
      onChangeText={change}
      style={[formStyles.field, style]}
    />
  );
}
