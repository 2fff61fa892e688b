import type { ComponentProps } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { TextInput } from './TextInput';

/** A field of several lines that is as high as its text. Focus leaves the caret where the user has put it. */
export function GrowingTextInput({ placeholder = '', style, ...others }: ComponentProps<typeof TextInput>) {
  return (
    <TextInput
      multiline
      numberOfLines={Platform.select({ web: 1 })}
      selectTextOnFocus={false}
      placeholder={placeholder}
      {...others}
      style={[styles.field, style]}
    />
  );
}

// Phones do this by themselves.
const growsInBrowser = Platform.select<object>({ web: { fieldSizing: 'content' } });

const styles = StyleSheet.create({ field: { textAlignVertical: 'top', ...growsInBrowser } });
