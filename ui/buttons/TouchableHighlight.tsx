import { TouchableHighlight as PlatformTouchable, type TouchableHighlightProps } from 'react-native';

const doNothing = () => {};

/** Shows its pressed colour also where the caller gives a press nothing to do. */
export function TouchableHighlight({ onPress = doNothing, ...others }: TouchableHighlightProps) {
  return <PlatformTouchable accessibilityRole="button" {...others} onPress={onPress} />;
}
