import type { Ref } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';
import {
  KeyboardAwareScrollView as FollowingScrollView,
  type KeyboardAwareScrollViewRef,
} from 'react-native-keyboard-controller';

export interface KeyboardAwareScrollViewProps extends ScrollViewProps {
  /** Room to keep between the caret and the keyboard. The default clears a button that rides on the keyboard. */
  bottomOffset?: number;
  ref?: Ref<ScrollView>;
}

/** Scrolls the field that is typed in above the keyboard. Its buttons answer the first tap while the keyboard is up. */
export function KeyboardAwareScrollView({ bottomOffset = 96, ref, ...others }: KeyboardAwareScrollViewProps) {
  return (
    <FollowingScrollView
      keyboardShouldPersistTaps="handled"
      {...others}
      bottomOffset={bottomOffset}
      ref={ref as Ref<KeyboardAwareScrollViewRef>}
    />
  );
}
