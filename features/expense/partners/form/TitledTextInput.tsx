/*
 * Joins a title to the shared form field, and is the plain building block of the company, manager
 * and payment forms. The title is also the accessible name of the field, so titles on one screen
 * should differ if a reader or a test is to find the right one.
 */
import { Text, View, type KeyboardTypeOptions } from 'react-native';
import { FormField } from './FormField';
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
  return (
    <View>
      <Text style={formStyles.title}>{title}</Text>
      <FormField
        accessibilityLabel={title}
        value={value}
        onChangeText={onChangeText}
        placeholder={placeholder}
        keyboardType={keyboardType}
        multiline={multiline}
        style={formStyles.underline}
      />
    </View>
  );
}
