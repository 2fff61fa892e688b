import { ScrollView } from 'react-native';
import type { KeyboardAwareScrollViewProps } from './KeyboardAwareScrollView';

/** A browser brings the field that is typed in into view itself. */
export function KeyboardAwareScrollView({ bottomOffset: _bottomOffset, ...others }: KeyboardAwareScrollViewProps) {
  return <ScrollView keyboardShouldPersistTaps="handled" {...others} />;
}
