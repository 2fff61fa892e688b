import { useContext } from 'react';
import { View, type ViewProps } from 'react-native';
import { useKeyboardState } from 'react-native-keyboard-controller';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

export interface KeyboardAvoidingViewProps extends ViewProps {
  /** How far the view ends above the screen's lower edge. By default the safe inset, as inside a `Screen`. */
  spaceBelow?: number;
}

/**
 * Keeps its children above the keyboard. It does not measure where it lies, as the library's view of this name does:
 * scenes and sheets are laid out while they still slide in, and would be measured out of view.
 */
export function KeyboardAvoidingView({ spaceBelow, style, ...others }: KeyboardAvoidingViewProps) {
  const safeInset = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
  const keyboardHeight = useKeyboardState(({ isVisible, height }) => (isVisible ? height : 0));
  const covered = keyboardHeight - (spaceBelow ?? safeInset);
  return <View {...others} style={[style, covered > 0 && { paddingBottom: covered }]} />;
}
