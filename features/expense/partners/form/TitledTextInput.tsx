import { Text, View, type KeyboardTypeOptions } from 'react-native';
import { lightImpact } from '#/platform/haptics';
import { TextInput } from '#/ui/inputs/TextInput';
import { formStyles } from './formStyles';

interface TitledTextInputProps {
  title: string;
  placeholder?: string;
  value: string;
  keyboardType?: KeyboardTypeOptions;
  multiline?: boolean;
  onChangeText: (text: string) => void;
}

/** A question with its underlined field. It checks, formats and limits nothing: the screen does. */
export function TitledTextInput({
  title,
  placeholder = '',
  value,
  keyboardType = 'default',
  multiline = false,
  onChangeText,
}: TitledTextInputProps) {
  const change = (text: string) => {
    lightImpact();
    onChangeText(text);
  };
  return (
    <View>
      <Text style={formStyles.title}>{title}</Text>
      <TextInput
        accessibilityLabel={title}
        value={value}
        onChangeText={change}
        placeholder={placeholder}
        keyboardType={keyboardType}
        multiline={multiline}
        autoCapitalize="none"
        autoCorrect={false}
        spellCheck={false}
        selectTextOnFocus={false}
        style={[formStyles.field, formStyles.underline]}
      />
    </View>
  );
}
