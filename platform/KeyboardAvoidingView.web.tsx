import { View } from 'react-native';
import type { KeyboardAvoidingViewProps } from './KeyboardAvoidingView';

/** The page asks the browser to shrink it for the keyboard. */
export function KeyboardAvoidingView({ spaceBelow: _spaceBelow, ...others }: KeyboardAvoidingViewProps) {
  return <View {...others} />;
}
