import { useContext } from 'react';
import { View, type ViewProps } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useKeyboardHeight } from './keyboard';

/**
 * Keeps its children above the keyboard. It does not measure where it lies, as the library's view of this name does:
 * scenes and sheets are laid out while they still slide in, and would be measured out of view.
 */
export function KeyboardAvoidingView({ style, ...others }: ViewProps) {
  const safeInset = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
  // The view is taken to end at the safe inset, as inside a `Screen`.
  const covered = useKeyboardHeight() - safeInset;
  return <View {...others} style={[style, covered > 0 && { paddingBottom: covered }]} />;
}
