import { View, type ViewProps } from 'react-native';

export interface DialogViewProps extends ViewProps {
  /** Without one, the content is the name. */
  accessibilityLabel?: string;
  /** The user asks to leave it: the scrub gesture of iOS, Escape in a browser. */
  onEscape?: () => void;
}

/** What screen readers take for a dialog: a place of its own, which they enter when it opens. */
export function DialogView({ onEscape, ...others }: DialogViewProps) {
  return <View {...others} role="dialog" accessibilityViewIsModal onAccessibilityEscape={onEscape} />;
}
