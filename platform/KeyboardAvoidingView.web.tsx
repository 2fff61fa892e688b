import { View, type ViewProps } from 'react-native';

/** The page asks the browser to shrink it for the keyboard. */
export function KeyboardAvoidingView(properties: ViewProps) {
  return <View {...properties} />;
}
